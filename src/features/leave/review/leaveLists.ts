import type {useStoredList} from '@/components/states/useStoredList';
import type {Id} from '@/contract/common';
import type {
  ClassLeaveRecord,
  ClassLeavesReply,
  StaffLeaveRecord,
  StaffLeavesReply,
} from '@/contract/leave';
import {useAppDispatch} from '@/Store/hooks';
import {useEmployee} from '@/Store/people';
import {myleaves} from '@/Store/slices/myleaves';
import {studentLeave} from '@/Store/slices/studentLeave';

import {getStaffTeamLeaves} from '../staffLeaveService';
import {leaveWindow} from '../staffLeaves';
import {getStudentLeaves} from '../student/studentLeaveService';

/** A request for leave on which somebody decides, as a slice keeps it. */
export type DecidedLeave = {id: Id; statusname?: string};
/** The list that has it, for `useStoredList`. */
export type LeaveList<Leave, Reply> = Parameters<typeof useStoredList<Leave, Reply>>[0];

const {setLeaveArrayIntoDB, setStatusArrayIntoDB, setMessageIntoDB} = studentLeave.actions;

/** The requests of the students whose class teacher the employee is. */
export const useClassLeaves = (): LeaveList<ClassLeaveRecord, ClassLeavesReply> => {
  const {employeeId, currentacademicyearid} = useEmployee();
  const dispatch = useAppDispatch();
  return {
    request: () =>
      getStudentLeaves({employeeid: employeeId, academicyearid: currentacademicyearid}),
    rowsOf: reply => reply.data?.student_leave_array ?? [],
    stored: state => state.studentLeave.student_leave_array,
    store: setLeaveArrayIntoDB,
    onReply: reply => {
      dispatch(setStatusArrayIntoDB(reply.data?.status_array ?? []));
      dispatch(setMessageIntoDB(reply.message ?? ''));
    },
  };
};

/** The requests of the colleagues on whose leave the employee decides. */
export const useTeamLeaves = (): LeaveList<StaffLeaveRecord, StaffLeavesReply> => {
  const employee = useEmployee();
  return {
    request: () => getStaffTeamLeaves(leaveWindow(employee)),
    rowsOf: ({data}) => data && (data.leave_list ?? []),
    stored: state => state.myleaves.teamLeave,
    store: myleaves.actions.setTeamLeave,
  };
};
