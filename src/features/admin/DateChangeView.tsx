import {useState} from 'react';
import {ActivityIndicator, Image, Pressable, StyleSheet, Text} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-grid.png';
import downIcon from '@/Assets/Images/CommonIcon/down_icon.png';
import {CalendarPickerView} from '@/components/popups/CalendarPickerView';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  /** the day or days that are shown */
  label: string;
  /** this day, or the last one of the week */
  day: string;
  width?: number;
  /** others are under way */
  busy?: boolean;
  onPick: (day: string) => void;
};

/** The day of a report, or its week. A tap opens a calendar for another one, or the last day of another week. */
export const DateChangeView = ({label, day, width = 182, busy, onPick}: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Change date: ${label}`}
        aria-busy={busy}
        hitSlop={6}
        onPress={() => setIsOpen(true)}
        style={({pressed}) => [styles.box, {minWidth: width}, pressed && styles.pressed]}
      >
        <Image source={calendarIcon} style={styles.icon} />
        <Text maxFontSizeMultiplier={mostGrowth} style={styles.label}>
          {label}
        </Text>
        {busy ? (
          <ActivityIndicator size="small" color={Colors.primary} />
        ) : (
          <Image source={downIcon} resizeMode="contain" style={styles.arrow} />
        )}
      </Pressable>
      {isOpen && (
        <CalendarPickerView
          date={day}
          onClose={close}
          selectedDate={picked => {
            close();
            onPick(picked);
          }}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  pressed: {backgroundColor: Colors.tint},
  icon: {width: 18, height: 18},
  label: {...texts.fact, flex: 1},
  arrow: {width: 16, height: 16},
});
