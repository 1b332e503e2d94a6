import {set, slice} from '../slice';

type MyleavesState = {
  teamLeave: unknown[];
  leaveHistory: unknown[];
  leaveType: unknown[];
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
