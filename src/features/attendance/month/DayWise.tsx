/*
 * Shows a month of attendance from what the store holds and refreshes it by a request. A reply is
 * stored under student and month, and the page reads that same entry back, so a month seen before
 * shows at once and stays when a request fails. The failure is then a line above it; with nothing
 * stored, the load's state takes the place of the figures.
 */
import type {Dayjs} from 'dayjs';
import {useState} from 'react';
import {ScrollView} from 'react-native';
import {useStore} from 'react-redux';

import noData from '@/Assets/Images/CommonIcon/no_syllabus_found.png';
import {FailureLine, refreshOf, StateOnPage} from '@/components/states/BodyState';
import {useLoad} from '@/components/states/useLoad';
import {useReloadIfOld} from '@/components/states/useReloadIfOld';
import {useToday} from '@/components/text/useToday';
import {serverDay} from '@/lib/dates';
import {useAppSelector} from '@/Store/hooks';
import type {RootState} from '@/Store/reducer';
import {leaves} from '@/Store/slices/leaves';

import {AttendanceCalendar} from './AttendanceCalendar';
import {marksOf, type Whose} from './attendanceMonth';
import {getAttendance, getAttendanceStudent} from './attendanceService';
import {AttendanceSummaryCards, AttendanceYear} from './AttendanceSummaryCards';

/** A month of days with their marks, what they come to, and the year so far. */
export const DayWise = ({whose}: {whose: Whose}) => {
  const today = useToday();
  const {dispatch, getState} = useStore<RootState>();
  const [chosen, setChosen] = useState<Dayjs>();
  const month = chosen ?? today.startOf('month');
  const {academicyearid, studentid} = whose;
  // The brackets make 01 literal, so any day of March 2024 gives "01-3-2024".
  const first = month.format('[01]-M-YYYY');
  // For student 7 this is "7 01-3-2024". The id keeps one student's month from showing under
  // another.
  const entry = `${studentid ?? ''} ${first}`;
  const seen = useAppSelector(state => state.leaves.attendance[entry]);
  // The current day is in the key too, so a new day asks again even if the month stays.
  const load = useLoad(
    () =>
      studentid === undefined
        ? getAttendance(academicyearid, first)
        : getAttendanceStudent(academicyearid, first, studentid),
    [first, academicyearid, studentid, serverDay(today)],
    reply => {
      // Read when the reply arrives, not at render: setAttendace gets the whole record, and an
      // older copy would drop months stored in the meantime.
      const months = getState().leaves.attendance;
      dispatch(leaves.actions.setAttendace({...months, [entry]: reply.data ?? {}}));
    },
  );
  useReloadIfOld(load.reload);
  return (
    <ScrollView refreshControl={refreshOf(load)} showsVerticalScrollIndicator={false}>
      {seen && <FailureLine failure={load.failure} />}
      <AttendanceCalendar month={month} marks={marksOf(seen)} onMonth={setChosen} />
      {seen ? (
        <>
          <AttendanceSummaryCards summary={seen.summary_data} />
          <AttendanceYear summary={seen.summary_data} />
        </>
      ) : (
        <StateOnPage {...load} empty={{imgSource: noData, heading: 'No Data Found'}} />
      )}
    </ScrollView>
  );
};
