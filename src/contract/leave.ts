import {choice, fileText, nonZeroText, storedFiles, type Id} from './common';
import {id, json, list, map, number, record, reply, text, type Of} from './kinds';

/** A student's request for leave. */
export const studentLeaveRecord = record(
  {
    reason: text,
    /** "New" until the school has looked at it, which may then say "Pending", "Approved" or "Rejected" */
    statusname: text,
    /** both days, for the eye */
    from_date_to_date: text,
    attachment: record({student_photo: storedFiles}),
    title: text,
    fromdate: text,
    todate: text,
    days: number,
    createdon: text,
  },
  {id},
);
export interface StudentLeaveRecord extends Of<typeof studentLeaveRecord> {}

export const studentLeaveReply = record({
  student_leave_array: list(studentLeaveRecord),
  total_leaves: number,
  total_pending_leaves: number,
  total_approved_leaves: number,
  total_rejected_leaves: number,
});
export interface StudentLeaveReply extends Of<typeof studentLeaveReply> {}
export const studentLeavesReply = reply(studentLeaveReply);

/** The JSON text of the form's part "leave_data", its fields in this order; days as "DD-MM-YYYY". */
export type StudentLeaveApplication = {
  fromdate: string;
  todate: string;
  reason: string;
  oldfilepath: '';
  leave_title_id: Id;
};

/** The same request as its class teacher gets it. */
export const classLeaveRecord = record(
  {
    studentname: text,
    enrollmentno: text,
    student_image: text,
    /** one of the reply's statuses, by name */
    status: text,
    /** for the eye; in any letter case "new" is still to be decided */
    statusname: text,
    leave_title: text,
    /** "DD-MM-YYYY" */
    fromdate: text,
    todate: text,
    reason: text,
    /** "DD-MM-YYYY", a blank and a time */
    createdon: text,
    approve_reject_remarks: text,
  },
  {id},
);
export interface ClassLeaveRecord extends Of<typeof classLeaveRecord> {}

/** The requests of a teacher's class, and the statuses that they can get; `message` is their heading. */
export const classLeavesReply = reply(
  record({student_leave_array: list(classLeaveRecord), status_array: list(choice)}),
);
export interface ClassLeavesReply extends Of<typeof classLeavesReply> {}

/** "2" approves, "3" rejects: students' requests and colleagues' alike. */
export type DecisionId = '2' | '3';
export type LeaveDecision = {employeeid: Id; remarks: string; statusid: DecisionId; id: Id};

// The staff's own leaves

/** A request of one of the staff. */
export const staffLeaveRecord = record(
  {
    employeeid: id,
    employeename: text,
    code: id,
    imagefilepath: text,
    /** the name of the type */
    applyleavetype: text,
    /** "YYYY-MM-DD" */
    fromdate: text,
    todate: text,
    reason: text,
    /** 1 new, 2 approved, 3 rejected; 4 is named by `statusname` alone */
    statusid: id,
    statusname: text,
    /** a row for each day; `leavefor` 3 is a whole one, anything else a half */
    leave_details: list(record({leavefor: id})),
    /** JSON text; its `staff_photo` is a stored file */
    attachment: fileText,
    /** the type under which it is approved */
    approveleavetypeid: id,
    /** what an approver has written */
    Leave_Cancel_Reason: text,
    /** "YYYY-MM-DD", a blank and a time */
    creationdatetime: text,
  },
  {id},
);
export interface StaffLeaveRecord extends Of<typeof staffLeaveRecord> {}
export const staffLeavesReply = reply(record({leave_list: list(staffLeaveRecord)}));
export interface StaffLeavesReply extends Of<typeof staffLeavesReply> {}

/** Both days as "DD-MM-YYYY"; empty without a current school year. */
export type LeaveWindow = {fromdate: string; todate: string};

export const leaveTypeRecord = record({shortname: text}, choice.always);
export interface LeaveTypeRecord extends Of<typeof leaveTypeRecord> {}
/** A type with the days that are left and the days taken. */
export const leaveBalance = record(leaveTypeRecord.fields, {
  ...leaveTypeRecord.always,
  balance_leave: id,
  taken_leave: id,
});
export interface LeaveBalance extends Of<typeof leaveBalance> {}

/** The types, and by a type's id the days that are left and the days taken. */
export const leaveBalances = record({
  leaveTypeArray: json(list(leaveTypeRecord)),
  employee_closing_balance_Obj: json(map(id)),
  employee_leave_type_taken_Obj: json(map(id)),
});
export interface LeaveBalances extends Of<typeof leaveBalances> {}
export const leaveBalanceReply = reply(leaveBalances);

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
export const leaveRecordEntry = record({
  employee_name: text,
  employee_code: text,
  departmentid: id,
  /** "New", "Approved", "Rejected", "Hold", "Pending" */
  status: text,
  fromdate: text,
  todate: text,
  reason: text,
  /** both "DD-MM-YYYY" with a time */
  creation_date_time: text,
  approvalDate: text,
  approval_name: text,
  approve_reject_remarks: text,
  /** the name of the attached file; empty without one */
  leave_img_universalurl: nonZeroText,
  servingUrl: text,
  content_type: text,
  filename: text,
});
export interface LeaveRecordEntry extends Of<typeof leaveRecordEntry> {}
/** Each status is a record of its own: its id as the name of the one field, its name as the value. */
export const leaveRecordsReply = reply(
  record({leaves: list(leaveRecordEntry), leave_status: list(map(text))}),
);
export interface LeaveRecordsReply extends Of<typeof leaveRecordsReply> {}
