import {data, raise, slice} from '../slice';

type StudentTimeTableState = {
  studentTimeTable: unknown[];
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
