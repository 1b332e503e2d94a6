import {Pressable, Text, View} from 'react-native';

import {Colors, FontFamily, FontSize} from '@/styling/variables';

/** Shown where a screen's own code could not be fetched, so it draws with nothing that loads. */
export const LoadFailed = ({onRetry}: {onRetry: () => void}) => (
  <View
    style={{
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: 30,
      gap: 20,
      backgroundColor: Colors.white,
    }}
  >
    <Text style={{fontFamily: FontFamily.pfBold, fontSize: FontSize.xLarge, color: Colors.text}}>
      Whoops!!
    </Text>
    <Text
      style={{fontSize: FontSize.xRegular, color: Colors.text, opacity: 0.7, textAlign: 'center'}}
    >
      Slow or no internet connection. Please check your internet settings
    </Text>
    <Pressable
      accessibilityRole="button"
      onPress={onRetry}
      style={{
        backgroundColor: Colors.primary,
        borderRadius: 6,
        paddingVertical: 14,
        paddingHorizontal: 30,
      }}
    >
      <Text style={{fontFamily: FontFamily.pfBold, color: Colors.white}}>TRY AGAIN</Text>
    </Pressable>
  </View>
);
