import type {StaffAttendanceViewRow} from '@/contract/staffAttendance';

import {data, raise, slice} from '../slice';

type AttendenceAccessState = {
  attendenceAccessData: StaffAttendanceViewRow[];
  loading: boolean;
};

const initial: AttendenceAccessState = {
  attendenceAccessData: [],
  loading: false,
};

export const attendenceAccess = slice('attendenceAccess', initial, {
  setattendenceAccessData: data('attendenceAccessData', 'loading'),
  setAttendenceAccessLoading: raise('loading'),
});
