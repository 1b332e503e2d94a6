import type {ApiReply, Choice, Id, Switch} from './common';

/** What a colleague's lesson or work looked like to somebody. */
export type StaffInspection = {
  inspectiontype?: string;
  remarks?: string;
  /** DD-MM-YYYY */
  creationdate?: string;
  inspectedby?: string;
  image_path?: string;
};

export type InspectionsReply = ApiReply<{
  observation_data?: StaffInspection[];
  inspection_type_list?: Choice[];
}>;

/** The fields of a new inspection, in the order in which they travel. */
export type InspectionForm = {
  id: Id;
  /** DD-MM-YYYY */
  inspectiondate: string;
  inspectionby: Id;
  inspectiontypeid: Id;
  /** the ids of the inspected, joined by ", " */
  teacherid: string;
  remarks: string;
};

/** A complaint about the school's buildings and services, as its register lists it. */
export type ComplaintRegister = {
  id?: Id;
  complaintno?: string;
  complainttype?: string;
  complainttypeid?: Id;
  complainttypecategoryid?: Id;
  severityid?: Id;
  /** YYYY-MM-DD */
  complaintdate?: string;
  description?: string;
  remarks?: string;
  complaintby?: string;
  complaintby_image?: string;
  /** not empty when a file is stored; `filepath` is that file as JSON text */
  univeral_file_path?: string;
  filepath?: string;
  isresolved?: Switch;
  school_block_id?: Id;
  school_floor_id?: Id;
  school_room_id?: Id;
};

export type ComplaintsReply = ApiReply<{complaint_register_array?: ComplaintRegister[]}>;

/** What a complaint can be chosen from. Its category is sent as `complainttypeid`. */
export type ComplaintOptions = ApiReply<{
  complaint_type_array?: Choice[];
  complaint_type_category_array?: Choice[];
  severity_array?: Choice[];
}>;

export type SchoolFloor = Choice & {blockid?: Id};
export type SchoolRoom = {id: Id; roomno: string; floorid?: Id};

export type BuildingLayout = ApiReply<{
  block_array?: Choice[];
  floor_array?: SchoolFloor[];
  room_array?: SchoolRoom[];
}>;

/** A complaint as it is sent, its members in this order; '' stands for everything unknown. */
export type ComplaintForm = {
  description: string;
  complaintgivenbyid: number;
  studentid: Id;
  sectionid: Id;
  classid: Id;
  severityid: Id;
  staffid: Id;
  createdby: Id;
  complainttypeid: Id;
  complainttypecategoryid: Id;
  amount: string;
  dateofresolution: string;
  resolvedbyid: Id;
  school_roomid: Id;
  school_blockid: Id;
  school_floorid: Id;
  attach_data: string;
  isbyte: string;
  remarks: string;
  filename: string;
  contenttype: string;
  id: Id;
};

/** Somebody's wish for goods or works, to be approved. */
export type ApprovalRequisition = {
  id: Id;
  requistionno?: string;
  requistiontype?: string;
  requistionbyname?: string;
  /** a date, a blank, a time */
  date?: string;
  requireddate?: string;
  priorityname?: string;
  storeid?: Id;
  statusid?: Id;
};

export type RequisitionsReply = ApiReply<{
  inventory_approval_requisitions?: ApprovalRequisition[];
  store_array?: Choice[];
  status_array?: Choice[];
}>;

export type RequisitionItem = {
  requisitionitemid: Id;
  itemtype?: string;
  itemcode?: string;
  quantity?: Id | null;
  approval_quantity?: Id | null;
  initiatepo?: Switch;
  remarks?: string;
};

export type RequisitionItemsReply = ApiReply<{item_array?: RequisitionItem[]}>;

/** A changed item, its members in this order; a value that the school never gave goes back as `null`. */
export type ItemUpdate = {
  requisitionitemid: Id;
  initiatepo: Switch;
  quantity: Id | null;
  /** a text as it was typed, a number after an arrow */
  approval_quantity: Id | null;
};
