import {StyleSheet, Text, View} from 'react-native';

import noData from '@/Assets/Images/CommonIcon/no_syllabus_found.png';
import {DayStrip} from '@/components/lists/DayStrip';
import {MonthHead} from '@/components/popups/MonthHead';
import {ListBody} from '@/components/states/ListBody';
import {EmptyStateView} from '@/components/states/SearchNotFoundView';
import {monthOf} from '@/lib/stripDays';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {SubjectPeriodCard} from './SubjectPeriodCard';
import type {useSubjectDays} from './useSubjectDays';

/** A day's periods with the student's attendance in each. */
export const SubjectWise = ({days}: {days: ReturnType<typeof useSubjectDays>}) => (
  <View style={styles.page}>
    <View style={styles.month}>
      <MonthHead onStep={days.step}>
        <Text accessibilityRole="header" style={texts.heading}>
          {days.shown.format('MMMM YYYY')}
        </Text>
      </MonthHead>
    </View>
    <DayStrip days={monthOf(days.shown)} chosen={days.chosen} onChoose={days.choose} />
    {days.chosen ? (
      <>
        <Text accessibilityRole="header" style={styles.label}>
          {days.label}
        </Text>
        <ListBody
          {...days.load}
          key={days.label}
          rows={days.periods}
          renderRow={period => <SubjectPeriodCard period={period} />}
          empty={{
            imgSource: noData,
            heading: 'No Data Found',
            subheading: 'What are you looking for that has not added yet, So Check back soon.',
            searchNotFoundPageStyle: styles.empty,
          }}
        />
      </>
    ) : (
      <EmptyStateView
        imgSource={noData}
        heading="Choose a day"
        searchNotFoundPageStyle={styles.empty}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1},
  month: {borderBottomWidth: 1, borderColor: Colors.line},
  label: {...texts.heading, marginHorizontal: 16},
  empty: {flexGrow: 1, minHeight: 0, paddingVertical: 30},
});
