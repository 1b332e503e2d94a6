import type {TimetableData} from '@/contract/attendance';

import {data, raise, slice} from '../slice';

type StudentTimeTableState = {
  /** a record once the first reply is there */
  studentTimeTable: TimetableData | [];
  loading: boolean;
};

const initial: StudentTimeTableState = {
  studentTimeTable: [],
  loading: true,
};

export const studentTimeTable = slice('studentTimeTable', initial, {
  setStudentTimeTable: data('studentTimeTable', 'loading'),
  studentTimeTableLoading: raise('loading'),
});
