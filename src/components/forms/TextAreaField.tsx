import {Platform, StyleSheet, TextInput} from 'react-native';

import {box, FieldFrame, placeholderColor, useFieldNames} from './FieldFrame';
import type {TextFieldProps} from './TextField';

type Props = Omit<
  TextFieldProps,
  'leftIcon' | 'leftIconText' | 'rightIcon' | 'isRightIconActive' | 'codeInputContainerStyle'
>;

/** A labelled text of eight rows; longer ones scroll inside. */
export const TextAreaField = ({
  label,
  isError,
  errorText,
  handleChange,
  style,
  ...input
}: Props) => {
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
      isTight
      labelSpacing={-0.42}
    >
      <TextInput
        multiline
        numberOfLines={8}
        placeholderTextColor={placeholderColor}
        onChange={handleChange}
        {...names}
        {...input}
        style={[box.plain, styles.area, isError && box.refused, style]}
      />
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  area: {
    height: 8 * 20 + 30,
    paddingTop: Platform.OS === 'ios' ? 15 : 20,
    paddingBottom: 10,
    paddingHorizontal: 20,
    lineHeight: 20,
    textAlignVertical: 'top',
  },
});
