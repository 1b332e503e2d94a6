import type {ReactNode, Ref} from 'react';
import {
  TextInput,
  View,
  type StyleProp,
  type TextInputChangeEvent,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';

import {plainDigits} from '@/lib/digits';

import {box, FieldFrame, placeholderColor, useFieldNames, type FieldState} from './FieldFrame';

/** What every labelled text takes. What it does not know itself goes to the platform's text field. */
export type InputProps = TextInputProps &
  FieldState & {
    name?: string;
    handleChange?: (event: TextInputChangeEvent) => void;
    codeInputContainerStyle?: StyleProp<ViewStyle>;
    ref?: Ref<TextInput>;
  };

type Props = InputProps & {
  ownStyle: TextInputProps['style'];
  isTight?: boolean;
  labelSpacing?: number;
  /** what lies over the box */
  children?: ReactNode;
};

const isNumeric = /^(numeric|number-pad|decimal-pad|phone-pad)$/;

/** The core of the labelled text inputs: the platform's text field in its frame. */
export const TextInputFrame = ({
  label,
  isError,
  errorText,
  isRequired,
  handleChange,
  codeInputContainerStyle,
  ownStyle,
  isTight,
  labelSpacing,
  style,
  children,
  ...input
}: Props) => {
  const state = {label, isError, errorText, isRequired};
  // Some keyboards write numbers in the digits of their own script.
  const inPlainDigits = isNumeric.test(input.keyboardType ?? '') && {
    onChange: (event: TextInputChangeEvent) => {
      const nativeEvent = {...event.nativeEvent, text: plainDigits(event.nativeEvent.text)};
      handleChange?.({...event, nativeEvent});
    },
    onChangeText: (text: string) => input.onChangeText?.(plainDigits(text)),
  };
  const {errorId, names} = useFieldNames({...state, placeholder: input.placeholder});
  return (
    <FieldFrame {...state} errorId={errorId} isTight={isTight} labelSpacing={labelSpacing}>
      <View style={codeInputContainerStyle}>
        <TextInput
          placeholderTextColor={placeholderColor}
          onChange={handleChange}
          {...names}
          {...input}
          {...inPlainDigits}
          style={[box.plain, ownStyle, isError && box.refused, input.readOnly && box.locked, style]}
        />
        {children}
      </View>
    </FieldFrame>
  );
};
