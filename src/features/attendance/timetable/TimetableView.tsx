import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import noTimeTable from '@/Assets/Images/TimeTableImages/noTimeTable.png';
import {DayStrip} from '@/components/lists/DayStrip';
import type {BodyStateProps} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import {useToday} from '@/components/text/useToday';
import type {TimetableData} from '@/contract/attendance';
import {weekOf} from '@/lib/stripDays';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {PeriodCard} from './PeriodCard';
import {cardsOf, variants} from './timetableCards';

type Props = BodyStateProps & {
  timetable: TimetableData | [] | undefined;
  variant: keyof typeof variants;
};

/** A week of lessons, one weekday at a time: today's, also after midnight, until another one is tapped. */
export const TimetableView = ({timetable, variant, ...state}: Props) => {
  const today = useToday();
  const week = weekOf(today);
  const [tapped, setTapped] = useState<number>();
  const chosen = tapped ?? (today.day() + 6) % 7;
  const day = week[chosen]!;
  const {hasTeacherIcon, thursday} = {hasTeacherIcon: false, ...variants[variant]};
  const name = day.day() === 4 ? thursday : day.format('dddd');
  return (
    <View style={styles.page}>
      <DayStrip
        days={week}
        chosen={day}
        onChoose={(each, index) => setTapped(each.isSame(today, 'day') ? undefined : index)}
        isWeekly
      />
      <View style={styles.line} />
      <Text accessibilityRole="header" style={styles.heading}>
        {day.isSame(today, 'day') ? 'Today' : name}
      </Text>
      <ListBody
        {...state}
        sought={String(chosen)}
        rows={cardsOf(timetable, chosen + 1, variants[variant])}
        isWhole={!!timetable && 'period_array' in timetable}
        renderRow={card => <PeriodCard card={card} hasTeacherIcon={hasTeacherIcon} />}
        empty={{
          imgSource: noTimeTable,
          heading: 'Time Table Not Found!',
          subheading: 'What you are looking for has not been added yet, so check back soon',
          searchNotFoundPageStyle: styles.empty,
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  line: {height: 1, marginHorizontal: 16, backgroundColor: '#e1e2e3'},
  heading: {...texts.name, marginTop: 12, marginHorizontal: 16},
  empty: {flexGrow: 1, minHeight: 0},
});
