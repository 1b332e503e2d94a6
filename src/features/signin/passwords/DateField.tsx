import {Image, Pressable, StyleSheet, Text} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import {
  box,
  FieldFrame,
  placeholderColor,
  useFieldNames,
  type FieldState,
} from '@/components/forms/FieldFrame';
import {Colors} from '@/styling/variables';

type Props = FieldState & {value: string; onPress: () => void};

/** A day that a calendar fills in. */
export const DateField = ({value, onPress, ...field}: Props) => {
  const {errorId, names} = useFieldNames(field);
  return (
    <FieldFrame {...field} errorId={errorId}>
      <Pressable
        role="button"
        {...names}
        accessibilityLabel={[field.label, value].filter(Boolean).join(' ')}
        onPress={onPress}
        style={[box.plain, box.line, styles.line, field.isError && box.refused]}
      >
        <Text style={[styles.text, !value && {color: placeholderColor}]}>
          {value || field.placeholder}
        </Text>
        <Image source={calendarIcon} style={styles.icon} />
      </Pressable>
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  icon: {width: 20, height: 20},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  text: {fontFamily: box.plain.fontFamily, fontSize: box.plain.fontSize, color: Colors.text},
});
