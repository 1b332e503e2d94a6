import type {LeaveBalance, StaffLeaveRecord} from '@/contract/leave';

import {set, slice} from '../slice';

type MyleavesState = {
  teamLeave: StaffLeaveRecord[];
  leaveHistory: StaffLeaveRecord[];
  leaveType: LeaveBalance[];
};

const initial: MyleavesState = {
  teamLeave: [],
  leaveHistory: [],
  leaveType: [],
};

export const myleaves = slice('myleaves', initial, {
  setTeamLeave: set('teamLeave'),
  setleaveHistory: set('leaveHistory'),
  setleaveType: set('leaveType'),
});
