import {useId, type ReactNode} from 'react';
import {Platform, StyleSheet, Text, View} from 'react-native';

import {LiveText} from '@/components/text/LiveText';
import {lineColours, groundColours} from '@/styling/colours';
import {mostGrowth} from '@/styling/responsive';
import {Colors, FontFamily} from '@/styling/variables';

import {useRefusedField} from './LongForm';

/** What every labelled input takes from its screen, which keeps value and error. */
export type FieldState = {
  label?: string;
  placeholder?: string;
  isError?: boolean;
  errorText?: string;
  /** a red star after the label */
  isRequired?: boolean;
};

/** Ties a field to its label and to its error, for screen readers on the phone and in the browser. */
export const useFieldNames = ({label, placeholder, isError, errorText}: FieldState) => {
  const errorId = useId();
  const error = isError && errorText ? errorText : undefined;
  return {
    errorId,
    names: {
      accessibilityLabel: label || placeholder,
      accessibilityHint: error,
      'aria-invalid': Boolean(isError),
      'aria-describedby': error && errorId,
    },
  };
};

type Props = FieldState & {
  errorId: string;
  /** the tighter label of text areas and lists */
  isTight?: boolean;
  labelSpacing?: number;
  children: ReactNode;
};

/**
 * A label set into the top border of the box, and the error line under it. Screen readers hear the
 * label as the field's own name.
 */
export const FieldFrame = ({
  label,
  isError,
  errorText,
  isRequired,
  errorId,
  isTight,
  labelSpacing,
  children,
}: Props) => {
  const face = {fontFamily: isTight ? FontFamily.sfSemiBold : FontFamily.sfMedium};
  return (
    <View ref={useRefusedField(Boolean(isError))}>
      {children}
      {label ? (
        <Text
          aria-hidden
          maxFontSizeMultiplier={mostGrowth}
          style={[
            styles.label,
            face,
            {left: isTight ? 10 : 12, letterSpacing: labelSpacing},
            isError && styles.refused,
          ]}
        >
          {label}
          {isRequired && <Text style={styles.refused}> *</Text>}
        </Text>
      ) : null}
      {isError && errorText ? (
        <LiveText id={errorId} style={[styles.error, face]}>
          {errorText}
        </LiveText>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: Platform.OS === 'ios' ? -5 : -10,
    paddingHorizontal: 4,
    pointerEvents: 'none',
    fontSize: 13,
    color: Colors.primaryText,
    backgroundColor: Colors.white,
  },
  error: {marginTop: 3, fontSize: 14, color: Colors.errorText},
  refused: {color: Colors.errorText},
});

export const box = StyleSheet.create({
  plain: {
    width: '100%',
    borderWidth: 1,
    borderColor: lineColours.field,
    borderRadius: 6,
    fontFamily: FontFamily.sfRegular,
    fontSize: 15,
    color: Colors.text,
    backgroundColor: Colors.white,
  },
  line: {minHeight: 48, paddingVertical: 8, paddingHorizontal: 16},
  refused: {borderColor: Colors.error},
  locked: {color: Colors.quietText, backgroundColor: groundColours.grey},
});

export const placeholderColor = lineColours.open;
