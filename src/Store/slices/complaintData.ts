import {record, slice, type Recorded} from '../slice';

type ComplaintDataState = {
  StudentComplaintList: Recorded<unknown[]>;
  teacherComplaintList: Recorded<unknown[]>;
  loading: boolean;
};

const initial: ComplaintDataState = {
  StudentComplaintList: {},
  teacherComplaintList: {},
  loading: false,
};

export const complaintData = slice('remarks', initial, {
  setStudentComplaint: record('StudentComplaintList'),
  setTeacherComplaint: record('teacherComplaintList'),
});
