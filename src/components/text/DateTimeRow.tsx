import {Image, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import clockIcon from '@/Assets/Images/clock-theme-icon.png';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

const Fact = ({icon, text}: {icon: ImageSourcePropType; text: string}) => (
  <View style={styles.row}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/** A date beside a calendar and a time beside a clock, shown as they come. */
export const DateTimeRow = ({date, time}: {date: string; time?: string}) => (
  <View style={[styles.row, styles.whole]}>
    <Fact icon={calendarIcon} text={date} />
    {time ? <Fact icon={clockIcon} text={time} /> : null}
  </View>
);

const styles = StyleSheet.create({
  whole: {height: 30, gap: 20},
  row: {flexDirection: 'row', alignItems: 'center', gap: 7},
  icon: {width: 16, height: 16},
  text: {...texts.fact, color: Colors.quietText},
});
