import {
  Image,
  Platform,
  StyleSheet,
  TextInput,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import {veilColours} from '@/styling/colours';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

type Props = {
  placeholder?: string;
  inputKey?: string;
  onChange?: (text: string) => void;
  autoFocus?: boolean;
  isRightIconActive?: boolean;
  rightIconSource?: ImageSourcePropType;
  codeInputContStyle?: StyleProp<ViewStyle>;
  codeInputStyle?: StyleProp<TextStyle>;
  rightIconStyle?: StyleProp<ImageStyle>;
};

/** iOS dims it itself and gives it to the cursor; on Android white letters must be seen on it. */
const selectionColor = Platform.OS === 'ios' ? Colors.white : '#FFFFFF55';

/** The translucent search field of dark bars. */
export const HeaderSearchInput = ({
  placeholder,
  inputKey,
  onChange,
  autoFocus,
  ...props
}: Props) => (
  <View style={[styles.row, props.codeInputContStyle]}>
    <TextInput
      role="searchbox"
      accessibilityLabel={placeholder}
      autoFocus={autoFocus}
      returnKeyType="search"
      placeholder={placeholder}
      placeholderTextColor={Colors.white}
      cursorColor={Colors.white}
      selectionColor={selectionColor}
      value={inputKey}
      onChangeText={onChange}
      style={[styles.input, props.codeInputStyle]}
    />
    {props.isRightIconActive && props.rightIconSource && (
      <View style={styles.iconBox}>
        <Image
          source={props.rightIconSource}
          resizeMode="contain"
          style={[styles.icon, props.rightIconStyle]}
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {flex: 1, marginHorizontal: 20},
  input: {
    height: 48,
    paddingVertical: 0,
    paddingLeft: 20,
    paddingRight: 45,
    borderRadius: 6,
    fontFamily: FontFamily.sfRegular,
    fontSize: FontSize.xRegular,
    color: Colors.white,
    opacity: 0.9,
    backgroundColor: veilColours.header,
  },
  iconBox: {
    position: 'absolute',
    right: 0,
    width: 45,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  icon: {width: 20, height: 20},
});
