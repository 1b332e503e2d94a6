import type {Dayjs} from 'dayjs';

import type {DashboardData} from '@/contract/home';
import {serverDay} from '@/lib/dates';

type Student = Pick<DashboardData, 'enrollmentno' | 'studentname' | 'studentprofileid'>;

/**
 * What the gate scans: who the student is, and for which day the code holds. The school reads Base64
 * over UTF-8, with the members in this order and of the types that the record has.
 */
export const attenderCode = (student: Student, today: Dayjs) => {
  const {enrollmentno = '', studentname = '', studentprofileid = ''} = student;
  const text = JSON.stringify({
    enrollmentno,
    studentname,
    studentprofileid,
    date: serverDay(today),
  });
  return btoa(String.fromCharCode(...new TextEncoder().encode(text)));
};
