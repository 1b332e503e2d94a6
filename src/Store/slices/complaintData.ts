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

/** Readers take the value from the stored operation record. */
export const selectStudentComplaintList = (state: {complaintData: ComplaintDataState}) =>
  state.complaintData.StudentComplaintList.payload;
export const selectTeacherComplaintList = (state: {complaintData: ComplaintDataState}) =>
  state.complaintData.teacherComplaintList.payload;
