import type {Dayjs} from 'dayjs';
import {useState} from 'react';

import {useLoad} from '@/components/states/useLoad';
import {serverDay} from '@/components/text/dates';
import {useToday} from '@/components/text/useToday';
import type {SubjectAttendance} from '@/contract/attendance';

import type {Whose} from './attendanceMonth';
import {
  fetchStudentSubjectAttendance,
  fetchStudentSubjectAttendanceStudent,
} from './attendanceService';

/** The periods of one day. The chosen day decides what the strip, the label and the list show. */
export const useSubjectDays = ({academicyearid, studentid}: Whose) => {
  const today = useToday();
  /** any day of the month that the strip shows */
  const [shown, setShown] = useState(today);
  const [chosen, setChosen] = useState<Dayjs | undefined>(today);
  const [days, setDays] = useState<SubjectAttendance>({});
  const load = useLoad(
    () =>
      studentid === undefined
        ? fetchStudentSubjectAttendance(academicyearid, serverDay(shown))
        : fetchStudentSubjectAttendanceStudent(academicyearid, serverDay(shown), studentid),
    [shown.format('YYYY-MM'), academicyearid, studentid, serverDay(today)],
    reply => setDays(before => ({...before, ...reply.data?.attendance_data})),
  );
  const show = (day: Dayjs) => {
    setShown(day);
    setChosen(day.isSame(today, 'month') ? today : undefined);
  };
  return {
    load,
    shown,
    chosen,
    choose: setChosen,
    step: (by: 1 | -1) => show(shown.add(by, 'month')),
    openToday: () => show(today),
    periods: chosen && days[chosen.format('YYYY-MM-DD')],
    label: chosen && (chosen.isSame(today, 'day') ? 'Today Attendance' : serverDay(chosen)),
  };
};
