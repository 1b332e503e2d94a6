import {choice, storedFiles, type Id} from './common';
import {id, list, nonZero, record, reply, text, type Of} from './kinds';

/** What a colleague's lesson or work looked like to somebody. */
export const staffInspection = record({
  inspectiontype: text,
  remarks: text,
  /** DD-MM-YYYY */
  creationdate: text,
  inspectedby: text,
  image_path: text,
});
export interface StaffInspection extends Of<typeof staffInspection> {}

export const inspectionsReply = reply(
  record({observation_data: list(staffInspection), inspection_type_list: list(choice)}),
);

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
export const complaintRegister = record({
  id,
  complaintno: text,
  complainttype: text,
  complainttypeid: id,
  complainttypecategoryid: id,
  severityid: id,
  /** YYYY-MM-DD */
  complaintdate: text,
  description: text,
  remarks: text,
  complaintby: text,
  complaintby_image: text,
  /** not empty when a file is stored; `filepath` is that file as JSON text */
  univeral_file_path: nonZero,
  filepath: storedFiles,
  isresolved: nonZero,
  school_block_id: id,
  school_floor_id: id,
  school_room_id: id,
});
export interface ComplaintRegister extends Of<typeof complaintRegister> {}

export const complaintsReply = reply(record({complaint_register_array: list(complaintRegister)}));

/** What a complaint can be chosen from. Its category is sent as `complainttypeid`. */
export const complaintOptions = reply(
  record({
    complaint_type_array: list(choice),
    complaint_type_category_array: list(choice),
    severity_array: list(choice),
  }),
);
export interface ComplaintOptions extends Of<typeof complaintOptions> {}

export const schoolFloor = record({blockid: id}, choice.always);
export const schoolRoom = record({floorid: id}, {id, roomno: text});

export const buildingLayout = reply(
  record({
    block_array: list(choice),
    floor_array: list(schoolFloor),
    room_array: list(schoolRoom),
  }),
);
export interface BuildingLayout extends Of<typeof buildingLayout> {}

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
