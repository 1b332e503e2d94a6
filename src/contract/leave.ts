import type {ApiReply, Choice, Id, ServerAttachment} from './common';

/** A student's request for leave. */
export type StudentLeaveRecord = {
  id: Id;
  reason?: string;
  /** "New" until the school has looked at it, which may then say "Pending", "Approved" or "Rejected" */
  statusname?: string;
  /** both days, for the eye */
  from_date_to_date?: string;
  attachment?: {student_photo?: ServerAttachment};
  title?: string;
  fromdate?: string;
  todate?: string;
  days?: number;
  createdon?: string;
};

export type StudentLeaveReply = {
  student_leave_array?: (StudentLeaveRecord | null)[];
  total_leaves?: number;
  total_pending_leaves?: number;
  total_approved_leaves?: number;
  total_rejected_leaves?: number;
};
export type StudentLeavesReply = ApiReply<StudentLeaveReply>;

/** The JSON text of the form's part "leave_data", its fields in this order; days as "DD-MM-YYYY". */
export type StudentLeaveApplication = {
  fromdate: string;
  todate: string;
  reason: string;
  oldfilepath: '';
  leave_title_id: Id;
};

/** The requests of a teacher's class, and the statuses that they can get. */
export type ClassLeavesReply = ApiReply<{
  student_leave_array?: (StudentLeaveRecord | null)[];
  status_array?: (Choice | null)[];
}>;
export type LeaveDecision = {employeeid: Id; remarks: string; statusid: Id; id: Id};
