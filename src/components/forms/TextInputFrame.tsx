import type {ReactNode, Ref} from 'react';
import {
  TextInput,
  View,
  type StyleProp,
  type TextInputChangeEvent,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';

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
  const {errorId, names} = useFieldNames({...state, placeholder: input.placeholder});
  return (
    <FieldFrame {...state} errorId={errorId} isTight={isTight} labelSpacing={labelSpacing}>
      <View style={codeInputContainerStyle}>
        <TextInput
          placeholderTextColor={placeholderColor}
          onChange={handleChange}
          {...names}
          {...input}
          style={[box.plain, ownStyle, isError && box.refused, input.readOnly && box.locked, style]}
        />
        {children}
      </View>
    </FieldFrame>
  );
};
