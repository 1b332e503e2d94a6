import {useState} from 'react';
import {Platform, StyleSheet, TextInput, View, type TextInputProps} from 'react-native';

import eyeOffIcon from '@/Assets/Images/eye-off.png';
import eyeIcon from '@/Assets/Images/eye.png';

import {box, FieldFrame, placeholderColor, useFieldNames} from './FieldFrame';
import {PictureButton} from './PictureButton';
import type {TextFieldProps} from './TextField';

type Props = Omit<
  TextFieldProps,
  'leftIcon' | 'leftIconText' | 'rightIcon' | 'isRightIconActive' | 'secureTextEntry' | 'onBlur'
> & {handleBlur?: TextInputProps['onBlur']};

/** A labelled password with an eye that shows and hides it. */
export const PasswordField = ({
  label,
  isError,
  errorText,
  handleChange,
  handleBlur,
  codeInputContainerStyle,
  style,
  ref,
  ...input
}: Props) => {
  const [isHidden, setIsHidden] = useState(true);
  const {errorId, names} = useFieldNames({
    label,
    placeholder: input.placeholder,
    isError,
    errorText,
  });
  return (
    <FieldFrame
      label={label}
      isError={isError}
      errorText={errorText}
      errorId={errorId}
      labelSpacing={-0.42}
    >
      <View style={codeInputContainerStyle}>
        <TextInput
          ref={ref}
          autoCapitalize="none"
          autoCorrect={false}
          placeholderTextColor={placeholderColor}
          onChange={handleChange}
          onBlur={handleBlur}
          {...names}
          {...input}
          secureTextEntry={isHidden}
          style={[box.plain, box.line, styles.input, isError && box.refused, style]}
        />
        <PictureButton
          name={isHidden ? 'Show password' : 'Hide password'}
          source={isHidden ? eyeOffIcon : eyeIcon}
          size={20}
          onPress={() => setIsHidden(!isHidden)}
          style={styles.eye}
        />
      </View>
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  input: {paddingRight: 55, fontWeight: Platform.OS === 'ios' ? '500' : '600'},
  eye: {position: 'absolute', top: 15, right: 20},
});
