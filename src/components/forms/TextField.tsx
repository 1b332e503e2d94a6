import type {Ref} from 'react';
import {
  Image,
  StyleSheet,
  Text,
  TextInput,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextInputChangeEvent,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';

import eyeOffIcon from '@/Assets/Images/eye-off.png';
import {Colors} from '@/styling/variables';

import {box, FieldFrame, placeholderColor, useFieldNames, type FieldState} from './FieldFrame';

export type TextFieldProps = TextInputProps &
  FieldState & {
    name?: string;
    handleChange?: (event: TextInputChangeEvent) => void;
    codeInputContainerStyle?: StyleProp<ViewStyle>;
    leftIcon?: ImageSourcePropType;
    /** a prefix such as "+91"; the icon then shrinks to a small mark after it */
    leftIconText?: string;
    /** leaves room at the right */
    rightIcon?: boolean;
    isRightIconActive?: boolean;
    ref?: Ref<TextInput>;
  };

/** A labelled line of text. What it does not know itself goes to the platform's text field. */
export const TextField = ({
  label,
  isError,
  errorText,
  handleChange,
  codeInputContainerStyle,
  leftIcon,
  leftIconText,
  rightIcon,
  isRightIconActive,
  style,
  ref,
  ...input
}: TextFieldProps) => {
  const {errorId, names} = useFieldNames({
    label,
    placeholder: input.placeholder,
    isError,
    errorText,
  });
  return (
    <FieldFrame label={label} isError={isError} errorText={errorText} errorId={errorId}>
      <View style={codeInputContainerStyle}>
        <TextInput
          ref={ref}
          placeholderTextColor={placeholderColor}
          onChange={handleChange}
          {...names}
          {...input}
          style={[
            box.plain,
            box.line,
            leftIcon ? styles.afterIcon : null,
            rightIcon && styles.beforeIcon,
            isError && box.refused,
            style,
          ]}
        />
        {leftIcon && (
          <View style={styles.left}>
            {leftIconText && <Text style={styles.prefix}>{leftIconText}</Text>}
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
      </View>
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  afterIcon: {paddingLeft: 70},
  beforeIcon: {paddingRight: 40},
  left: {position: 'absolute', top: 15, left: 15, flexDirection: 'row', pointerEvents: 'none'},
  prefix: {fontSize: 14, color: Colors.text},
  icon: {width: 20, height: 20},
  mark: {width: 10, height: 4, marginTop: 8, marginLeft: 4},
  right: {position: 'absolute', top: 15, right: 20},
});
