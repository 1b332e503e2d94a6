import {Image, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import eyeOffIcon from '@/Assets/Images/eye-off.png';
import {texts} from '@/styling/texts';

import {box} from './FieldFrame';
import {TextInputFrame, type InputProps} from './TextInputFrame';

type TextFieldProps = InputProps & {
  leftIcon?: ImageSourcePropType;
  /** a prefix such as "+91"; the icon then shrinks to a small mark after it */
  leftIconText?: string;
  /** leaves room at the right */
  rightIcon?: boolean;
  isRightIconActive?: boolean;
};

/** A labelled line of text. */
export const TextField = ({
  leftIcon,
  leftIconText,
  rightIcon,
  isRightIconActive,
  ...input
}: TextFieldProps) => (
  <TextInputFrame
    {...input}
    ownStyle={[box.line, leftIcon ? styles.afterIcon : null, rightIcon && styles.beforeIcon]}
  >
    {leftIcon && (
      <View style={styles.left}>
        {leftIconText && <Text style={texts.fact}>{leftIconText}</Text>}
        <Image
          source={leftIcon}
          resizeMode="contain"
          style={leftIconText ? styles.mark : styles.icon}
        />
      </View>
    )}
    {isRightIconActive && (
      <Image source={eyeOffIcon} resizeMode="contain" style={[styles.icon, styles.right]} />
    )}
  </TextInputFrame>
);

const styles = StyleSheet.create({
  afterIcon: {paddingLeft: 70},
  beforeIcon: {paddingRight: 40},
  left: {position: 'absolute', top: 15, left: 15, flexDirection: 'row', pointerEvents: 'none'},
  icon: {width: 20, height: 20},
  mark: {width: 10, height: 4, marginTop: 8, marginLeft: 4},
  right: {position: 'absolute', top: 15, right: 20},
});
