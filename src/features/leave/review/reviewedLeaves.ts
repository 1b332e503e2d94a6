import type {ChipColours} from '@/components/lists/StatusChip';
import type {ClassLeaveRecord, StaffLeaveRecord} from '@/contract/leave';
import {getNoOfDaysTwoDates} from '@/lib/dates';
import {chipColours} from '@/styling/statusColours';

import type {LeaveShown} from '../LeaveCard';

/** A request on which somebody decides, whether a student's or a colleague's. */
export type ReviewedLeave = LeaveShown & {
  reason?: string;
  /** a date and a time */
  createdOn?: string;
  remark?: string;
};

const studentColours: Record<string, ChipColours> = {
  New: chipColours.waiting,
  Approved: chipColours.good,
  Rejected: chipColours.bad,
  Pending: chipColours.open,
};

const staffColours: Record<string, ChipColours> = {
  1: chipColours.waiting,
  2: chipColours.good,
  3: chipColours.bad,
  4: chipColours.open,
};

/** Students' requests are coloured by one name and show another. */
export const ofStudent = (leave: ClassLeaveRecord): ReviewedLeave => ({
  name: leave.studentname,
  photo: leave.student_image,
  idLine: `Enrollment no: ${leave.enrollmentno ?? ''}`,
  statusname: leave.statusname,
  colours: studentColours[leave.status ?? ''],
  title: leave.leave_title,
  length: getNoOfDaysTwoDates(leave.todate, leave.fromdate),
  fromdate: leave.fromdate,
  todate: leave.todate,
  dateLabel: 'Leave date',
  reason: leave.reason,
  createdOn: leave.createdon,
  remark: leave.approve_reject_remarks,
});

export const ofColleague = (leave: StaffLeaveRecord, idLabel = 'Emp Id.: '): ReviewedLeave => ({
  name: leave.employeename,
  photo: leave.imagefilepath,
  idLine: `${idLabel}${leave.code ?? ''}`,
  statusname: leave.statusname,
  colours: staffColours[leave.statusid ?? ''],
  title: leave.applyleavetype,
  length: getNoOfDaysTwoDates(leave.todate, leave.fromdate, 'YYYY-MM-DD'),
  fromdate: leave.fromdate,
  todate: leave.todate,
  dateLabel: 'Leave date',
  reason: leave.reason,
  createdOn: leave.creationdatetime,
  remark: leave.Leave_Cancel_Reason,
});

export const isUndecided = ({statusname = ''}: {statusname?: string}) =>
  statusname.toLowerCase() === 'new';
