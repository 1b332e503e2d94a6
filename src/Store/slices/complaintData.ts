import type {ComplaintRegister} from '@/contract/stafftools';

import {record, slice, type Recorded} from '../slice';

type ComplaintDataState = {
  StudentComplaintList: Recorded<ComplaintRegister[]>;
  teacherComplaintList: Recorded<ComplaintRegister[]>;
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
