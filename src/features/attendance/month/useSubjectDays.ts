import type {Dayjs} from 'dayjs';
import {useState} from 'react';

import {useLoad} from '@/components/states/useLoad';
import {useReloadIfOld} from '@/components/states/useReloadIfOld';
import {useToday} from '@/components/text/useToday';
import type {SubjectAttendance} from '@/contract/attendance';
import {serverDay} from '@/lib/dates';

import type {Whose} from './attendanceMonth';
import {
  fetchStudentSubjectAttendance,
  fetchStudentSubjectAttendanceStudent,
} from './attendanceService';

/** The periods of one day. The chosen day decides what the strip, the label and the list show. */
export const useSubjectDays = ({academicyearid, studentid}: Whose) => {
  const today = useToday();
  /** a day of the month that the strip shows, and the one that is listed: today's until another is chosen */
  const [picked, setPicked] = useState<{shown: Dayjs; chosen?: Dayjs}>();
  const {shown, chosen} = picked ?? {shown: today, chosen: today};
  const [days, setDays] = useState<SubjectAttendance>({});
  const load = useLoad(
    () =>
      studentid === undefined
        ? fetchStudentSubjectAttendance(academicyearid, serverDay(shown))
        : fetchStudentSubjectAttendanceStudent(academicyearid, serverDay(shown), studentid),
    [shown.format('YYYY-MM'), academicyearid, studentid, serverDay(today)],
    reply => setDays(before => ({...before, ...reply.data?.attendance_data})),
  );
  useReloadIfOld(load.reload); // also while no day is chosen and no list shown
  return {
    load,
    shown,
    chosen,
    choose: (day: Dayjs) => setPicked(day.isSame(today, 'day') ? undefined : {shown, chosen: day}),
    step: (by: 1 | -1) => {
      const next = shown.add(by, 'month');
      setPicked(next.isSame(today, 'month') ? undefined : {shown: next});
    },
    openToday: () => setPicked(undefined),
    periods: chosen && days[chosen.format('YYYY-MM-DD')],
    label: chosen && (chosen.isSame(today, 'day') ? 'Today Attendance' : serverDay(chosen)),
  };
};
