import type {Choice} from '@/contract/common';
import type {ClassLeaveRecord} from '@/contract/leave';

import {set, slice} from '../slice';

type StudentLeaveState = {
  student_leave_array: ClassLeaveRecord[];
  status_array: Choice[];
  message: string;
};

const initial: StudentLeaveState = {
  student_leave_array: [],
  status_array: [],
  message: '',
};

export const studentLeave = slice('studentLeave', initial, {
  setLeaveArrayIntoDB: set('student_leave_array'),
  setStatusArrayIntoDB: set('status_array'),
  setMessageIntoDB: set('message'),
});
