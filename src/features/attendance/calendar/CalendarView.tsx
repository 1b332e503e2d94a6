/*
 * Shows a student the events of one month, starting at the current one. The chosen month drives
 * useLoad; a reply goes into the store and also feeds the entries directly, while the stored
 * events stand in when no reply is at hand. EventCalendar draws grid and list from those entries
 * and from the search text that useBarSearch shares with the header.
 */
import type {Dayjs} from 'dayjs';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {ActionHeader} from '@/components/headers/ActionHeader';
import {useBarSearch} from '@/components/headers/useBarSearch';
import {MonthHead} from '@/components/popups/MonthHead';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import {useToday} from '@/components/text/useToday';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {events} from '@/Store/slices/events';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {studentEntry} from './calendarEntries';
import {EventCalendar} from './EventCalendar';
import {fetchStudentEvents} from './eventService';

const april = 3;
/**
 * Months count from 0 in dayjs. In April a step back is closed and in March a step forward, which
 * keeps the steps within one school year.
 */
const march = 2;

/** The school's calendar from April to March, also without a connection. */
export default function CalendarView({navigation}: ScreenProps<'CalendarView'>) {
  const dispatch = useAppDispatch();
  const {classid, academicyearid} = useStudent();
  const today = useToday();
  const [picked, setMonth] = useState<Dayjs>();
  const month = picked ?? today;
  const {search, bar} = useBarSearch();
  const date = month.format('D-M-YYYY');
  // The key holds the month and not the day, so a new day within the same month is no new request,
  // although date changes with it.
  const {data, ...load} = useLoad(
    () => fetchStudentEvents(classid, academicyearid, date),
    [month.format('YYYY-MM'), classid, academicyearid],
    reply => dispatch(events.actions.setEvents(reply.data?.event_calender_array ?? [])),
  );
  // Mapped outside the selector: a new array made inside it would look like a change at every
  // dispatch and render the page again.
  const stored = useAppSelector(state => state.events.events).map(studentEntry);
  // While a month loads, its stored events show; without a connection all stored ones do.
  const entries = data
    ? (data.data?.event_calender_array ?? []).map(studentEntry)
    : stored.filter(({first}) => load.failure || first?.isSame(month, 'month'));
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={useFeatureTitle('event_calender')} navigation={navigation} {...bar} />
      <EventCalendar {...load} month={month} entries={entries} search={search} followsSearch>
        <View style={styles.month}>
          <MonthHead
            onStep={by => setMonth(month.add(by, 'month'))}
            isOut={by => month.month() === (by < 0 ? april : march)}
          >
            <Text accessibilityRole="header" style={texts.heading}>
              {month.format('MMMM, YYYY')}
            </Text>
          </MonthHead>
        </View>
      </EventCalendar>
    </View>
  );
}

const styles = StyleSheet.create({month: {marginHorizontal: 10}});
