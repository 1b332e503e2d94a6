import {data, raise, slice} from '../slice';

type StudentTimeTableState = {
  /** a record once the first reply is there */
  studentTimeTable: unknown[] | Record<string, unknown>;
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
