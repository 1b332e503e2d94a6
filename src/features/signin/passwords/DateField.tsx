import {Pressable, StyleSheet, Text} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import {
  box,
  FieldFrame,
  placeholderColor,
  useFieldNames,
  type FieldState,
} from '@/components/forms/FieldFrame';
import {PictureButton} from '@/components/forms/PictureButton';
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
        accessibilityValue={{text: value}}
        onPress={onPress}
        style={[box.plain, box.line, styles.line, field.isError && box.refused]}
      >
        <Text style={[styles.text, !value && {color: placeholderColor}]}>
          {value || field.placeholder}
        </Text>
        <PictureButton name="Open calendar" source={calendarIcon} size={20} onPress={onPress} />
      </Pressable>
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  text: {fontFamily: box.plain.fontFamily, fontSize: box.plain.fontSize, color: Colors.text},
});
