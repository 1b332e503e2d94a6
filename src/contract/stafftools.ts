import type {Id, Switch} from './common';

/** A complaint about the school's buildings and services, as its register lists it. */
export type ComplaintRegister = {
  id?: Id;
  complaintno?: string;
  complainttype?: string;
  complainttypeid?: Id;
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
