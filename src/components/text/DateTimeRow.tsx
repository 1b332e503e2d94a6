import {StyleSheet, View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import clockIcon from '@/Assets/Images/clock-theme-icon.png';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {IconText} from './IconText';

/** A date beside a calendar and a time beside a clock, shown as they come. */
export const DateTimeRow = ({date, time}: {date: string; time?: string}) => (
  <View style={styles.row}>
    <IconText icon={calendarIcon} textStyle={styles.text}>
      {date}
    </IconText>
    {time ? (
      <IconText icon={clockIcon} textStyle={styles.text}>
        {time}
      </IconText>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    // in a row that wraps it would grow out of the card
    maxWidth: '100%',
    minHeight: 30,
    columnGap: 20,
  },
  text: {...texts.fact, color: Colors.quietText},
});
