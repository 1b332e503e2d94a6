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
  student_leave_array?: StudentLeaveRecord[];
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

/** The same request as its class teacher gets it. */
export type ClassLeaveRecord = {
  id: Id;
  studentname?: string;
  enrollmentno?: string;
  student_image?: string;
  /** one of the reply's statuses, by name */
  status?: string;
  /** for the eye; in any letter case "new" is still to be decided */
  statusname?: string;
  leave_title?: string;
  /** "DD-MM-YYYY" */
  fromdate?: string;
  todate?: string;
  reason?: string;
  /** "DD-MM-YYYY", a blank and a time */
  createdon?: string;
  approve_reject_remarks?: string;
};

/** The requests of a teacher's class, and the statuses that they can get; `message` is their heading. */
export type ClassLeavesReply = ApiReply<{
  student_leave_array?: ClassLeaveRecord[];
  status_array?: Choice[];
}>;

/** "2" approves, "3" rejects: students' requests and colleagues' alike. */
export type DecisionId = '2' | '3';
export type LeaveDecision = {employeeid: Id; remarks: string; statusid: DecisionId; id: Id};

// The staff's own leaves

/** A request of one of the staff. */
export type StaffLeaveRecord = {
  id: Id;
  employeeid?: Id;
  employeename?: string;
  code?: Id;
  imagefilepath?: string;
  /** the name of the type */
  applyleavetype?: string;
  /** "YYYY-MM-DD" */
  fromdate?: string;
  todate?: string;
  reason?: string;
  /** 1 new, 2 approved, 3 rejected; 4 is named by `statusname` alone */
  statusid?: Id;
  statusname?: string;
  /** a row for each day; `leavefor` 3 is a whole one, anything else a half */
  leave_details?: {leavefor?: Id}[];
  /** JSON text; its `staff_photo` is a stored file */
  attachment?: string;
  /** the type under which it is approved */
  approveleavetypeid?: Id;
  /** what an approver has written */
  Leave_Cancel_Reason?: string;
  /** "YYYY-MM-DD", a blank and a time */
  creationdatetime?: string;
};
export type StaffLeavesReply = ApiReply<{leave_list?: StaffLeaveRecord[]}>;

/** Both days as "DD-MM-YYYY"; empty without a current school year. */
export type LeaveWindow = {fromdate: string; todate: string};

export type LeaveTypeRecord = Choice & {shortname?: string};
/** A type with the days that are left and the days taken. */
export type LeaveBalance = LeaveTypeRecord & {balance_leave: Id; taken_leave: Id};

/** Three JSON texts: the types, and by a type's id the days that are left and the days taken. */
export type LeaveBalanceReply = ApiReply<{
  leaveTypeArray?: string;
  employee_closing_balance_Obj?: string;
  employee_leave_type_taken_Obj?: string;
}>;

/** The text parts of the form, in this order. 1 is the first half of a day, 2 the second, 3 all of it. */
export type StaffLeaveApplication = {
  reason: string;
  fromdate: string;
  todate: string;
  fromdayid: Id;
  todayid: Id;
  leavetypeid: Id;
};

/** Travels in the address, in this order. */
export type StaffLeaveApproval = {
  id: Id;
  approvalleavetypeid: Id;
  statusid: DecisionId;
  remarks: string;
  employeeid: Id;
};

/** A leave of one of the staff as the administrator sees it. */
export type LeaveRecordEntry = {
  employee_name?: string;
  employee_code?: string;
  departmentid?: Id;
  /** "New", "Approved", "Rejected", "Hold", "Pending" */
  status?: string;
  fromdate?: string;
  todate?: string;
  reason?: string;
  /** both "DD-MM-YYYY" with a time */
  creation_date_time?: string;
  approvalDate?: string;
  approval_name?: string;
  approve_reject_remarks?: string;
  /** the name of the attached file; empty without one */
  leave_img_universalurl?: string;
  servingUrl?: string;
  content_type?: string;
  filename?: string;
};
/** Each status is a record of its own: its id as the name of the one field, its name as the value. */
export type LeaveRecordsReply = ApiReply<{
  leaves?: LeaveRecordEntry[];
  leave_status?: Record<string, string>[];
}>;
