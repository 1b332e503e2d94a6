import {Pressable, Text, View} from 'react-native';

import {Colors, FontFamily, FontSize} from '@/styling/variables';

import type {ScreenProps} from './params';

/** Stands for every screen that is still to be written. */
export const ToComePage = ({navigation, route}: ScreenProps) => (
  <View
    style={{
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: 30,
      gap: 16,
      backgroundColor: Colors.white,
    }}
  >
    <Text style={{fontFamily: FontFamily.pfBold, fontSize: FontSize.xLarge, color: Colors.text}}>
      Coming soon
    </Text>
    <Text
      style={{fontSize: FontSize.xRegular, color: Colors.text, opacity: 0.7, textAlign: 'center'}}
    >
      This page ({route.name}) is still being built.
    </Text>
    {navigation.canGoBack() && (
      <Pressable
        accessibilityRole="button"
        onPress={() => navigation.goBack()}
        style={{padding: 12}}
      >
        <Text style={{fontFamily: FontFamily.pfBold, color: Colors.primary}}>Go back</Text>
      </Pressable>
    )}
  </View>
);
