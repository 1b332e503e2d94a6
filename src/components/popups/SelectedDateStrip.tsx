import {Image, StyleSheet, Text, View} from 'react-native';

import calendar from '@/Assets/Images/calendar-theme-icon.png';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/** A date as the heading of a group of rows. */
export const SelectedDateStrip = ({selectedDate}: {selectedDate?: string}) => (
  <View style={styles.strip}>
    <Text accessibilityRole="header" style={styles.date}>
      {selectedDate}
    </Text>
    <Image source={calendar} style={styles.icon} />
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 5,
    paddingVertical: 8,
    paddingLeft: 12,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: `${Colors.primary}80`,
    backgroundColor: `${Colors.primaryLight}66`,
  },
  date: {...texts.body, flexShrink: 1},
  icon: {width: 25, height: 25, marginRight: 4},
});
