import {choice, fileText, storedFiles} from './common';
import {amount, id, list, map, record, reply, text, type Of} from './kinds';

/** One visit to a lead. It runs until somebody ends it. */
export const leadTravelRecord = record(
  {
    /** 1 is a meeting, 2 a travel */
    travel_type_id: id,
    leadid: id,
    lead_name: text,
    contact_person_name: text,
    contact_mobile_no: text,
    purpose: text,
    destination: text,
    expense_amt: amount,
    meeting_remarks: text,
    /** YYYY-MM-DD HH:mm:ss, or the text "null" */
    starttime: text,
    /** the same; "null" while the visit runs */
    end_time: text,
  },
  {id},
);
export interface LeadTravelRecord extends Of<typeof leadTravelRecord> {}

export const leadTravelsReply = reply(record({lead_travels: list(leadTravelRecord)}));
export const leadsReply = reply(record({leads: list(choice)}));

export const adhocTaskComment = record({
  commentedbyname: text,
  /** DD-MM-YYYY and a time */
  commentdatetime: text,
  comments: text,
  /** the file that came with it, as JSON text */
  filepath: storedFiles,
});
export interface AdhocTaskComment extends Of<typeof adhocTaskComment> {}

/** Work that one employee gave another. */
export const adhocTask = record(
  {
    taskno: id,
    taskname: text,
    description: text,
    priorityid: id,
    statusid: id,
    status: text,
    /** DD-MM-YYYY and a time */
    assigndate: text,
    creationdatetime: text,
    expected_completiondate: text,
    assignedby: id,
    assignedbyname: text,
    assignedbyimage: text,
    assignedto: id,
    assignedtoname: text,
    assignedtoimage: text,
    /** its file as JSON text; "{}" is none */
    attachment: fileText,
    comment_array: list(adhocTaskComment),
  },
  {taskid: id},
);
export interface AdhocTask extends Of<typeof adhocTask> {}

export const adhocTasksReply = reply(
  record({task_array: list(adhocTask), task_status_array: list(choice)}),
);
export interface AdhocTasksReply extends Of<typeof adhocTasksReply> {}

export const salarySlip = record({
  monthid: id,
  yearid: id,
  totalpaidsalary: amount,
  totalpaidmonthlysalary: amount,
  totalearningsalarymonthly: amount,
  totaldeductiblemonthly: amount,
  /** amounts by the names of their heads, one or several in each object */
  earning_details: list(map(amount)),
  deduction_details: list(map(amount)),
  /** a path on the school's server */
  salaryslipdownload: text,
});
export interface SalarySlip extends Of<typeof salarySlip> {}

export const salarySlipsReply = reply(record({salary_slip_data: list(salarySlip)}));
