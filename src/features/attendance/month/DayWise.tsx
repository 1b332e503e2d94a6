import {useState} from 'react';
import {ScrollView} from 'react-native';

import noData from '@/Assets/Images/CommonIcon/no_syllabus_found.png';
import {FailureLine, refreshOf, StateOnPage} from '@/components/states/BodyState';
import {useLoad} from '@/components/states/useLoad';
import {useToday} from '@/components/text/useToday';

import {AttendanceCalendar} from './AttendanceCalendar';
import {marksOf, type Whose} from './attendanceMonth';
import {getAttendance, getAttendanceStudent} from './attendanceService';
import {AttendanceSummaryCards, AttendanceYear} from './AttendanceSummaryCards';

/** A month of days with their marks, what they come to, and the year so far. */
export const DayWise = ({whose}: {whose: Whose}) => {
  const today = useToday();
  const [month, setMonth] = useState(() => today.startOf('month'));
  const {academicyearid, studentid} = whose;
  const first = month.format('[01]-M-YYYY');
  const load = useLoad(
    () =>
      studentid === undefined
        ? getAttendance(academicyearid, first)
        : getAttendanceStudent(academicyearid, first, studentid),
    [first, academicyearid, studentid],
  );
  const attendance = load.data && (load.data.data ?? {});
  return (
    <ScrollView refreshControl={refreshOf(load)} showsVerticalScrollIndicator={false}>
      {attendance && <FailureLine failure={load.failure} />}
      <AttendanceCalendar month={month} marks={marksOf(attendance)} onMonth={setMonth} />
      {attendance ? (
        <>
          <AttendanceSummaryCards summary={attendance.summary_data} />
          <AttendanceYear summary={attendance.summary_data} />
        </>
      ) : (
        <StateOnPage {...load} empty={{imgSource: noData, heading: 'No Data Found'}} />
      )}
    </ScrollView>
  );
};
