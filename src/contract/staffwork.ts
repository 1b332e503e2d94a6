import type {ApiReply, Choice, Id} from './common';

/** One visit to a lead. It runs until somebody ends it. */
export type LeadTravelRecord = {
  id: Id;
  /** 1 is a meeting, 2 a travel */
  travel_type_id?: Id;
  leadid?: Id;
  lead_name?: string;
  contact_person_name?: string;
  contact_mobile_no?: Id;
  purpose?: string;
  destination?: string;
  expense_amt?: Id;
  meeting_remarks?: string;
  /** YYYY-MM-DD HH:mm:ss, or the text "null" */
  starttime?: string;
  /** the same; "null" while the visit runs */
  end_time?: string;
};

export type LeadTravelsReply = ApiReply<{lead_travels?: LeadTravelRecord[]}>;
export type LeadsReply = ApiReply<{leads?: Choice[]}>;

export type AdhocTaskComment = {
  commentedbyname?: string;
  /** DD-MM-YYYY and a time */
  commentdatetime?: string;
  comments?: string;
  /** the file that came with it, as JSON text */
  filepath?: string;
};

/** Work that one employee gave another. */
export type AdhocTask = {
  taskid: Id;
  taskno?: Id;
  taskname?: string;
  description?: string;
  priorityid?: Id;
  statusid?: Id;
  status?: string;
  /** DD-MM-YYYY and a time */
  assigndate?: string;
  creationdatetime?: string;
  expected_completiondate?: string;
  assignedby?: Id;
  assignedbyname?: string;
  assignedbyimage?: string;
  assignedto?: Id;
  assignedtoname?: string;
  assignedtoimage?: string;
  /** its file as JSON text; "{}" is none */
  attachment?: string;
  comment_array?: AdhocTaskComment[];
};

export type AdhocTasksReply = ApiReply<{task_array?: AdhocTask[]; task_status_array?: Choice[]}>;

export type SalarySlip = {
  monthid?: Id;
  yearid?: Id;
  totalpaidsalary?: Id;
  totalpaidmonthlysalary?: Id;
  totalearningsalarymonthly?: Id;
  totaldeductiblemonthly?: Id;
  /** amounts by the names of their heads, one or several in each object */
  earning_details?: Record<string, Id>[];
  deduction_details?: Record<string, Id>[];
  /** a path on the school's server */
  salaryslipdownload?: string;
};

export type SalarySlipsReply = ApiReply<{salary_slip_data?: SalarySlip[]}>;
