import type {ApiReply, Choice, Switch} from './common';

/** The choice lists of homework, leave and library; a list may be missing. */
export type MasterData = {
  student_subject_array?: Choice[];
  student_leave_titlelist?: Choice[];
  booktypelist?: Choice[];
  student_library_array?: Choice[];
  student_shelfrack_array?: Choice[];
};

export type MasterDataReply = ApiReply<MasterData>;

/** A book lent to a student; `returndate` is empty while it is out. */
export type LibraryIssueRecord = {
  bookname?: string;
  accessionno?: string;
  /** DD-MM-YYYY */
  duedate?: string;
  returndate?: string;
};

/** A book that a search of the libraries found. */
export type LibraryBookRecord = {booktitle?: string; accession?: string; status?: string};

/** How a student travels; without transport it has no field. Every value is shown as sent. */
export type TransportRecord = {
  pickup_route?: string;
  pickup_stop?: string;
  pickup_time?: string;
  vehicleno?: string;
  pickup_tracking_url?: string;
  first_incharge_name?: string;
  first_incharge_contactno?: string;
  firstincharge_imageurl?: string;
  drop_route?: string;
  drop_stop?: string;
  drop_time?: string;
  drop_vehicleno?: string;
  drop_tracking_url?: string;
  drop_first_incharge_name?: string;
  drop_first_incharge_contactno?: string;
  drop_firstincharge_imageurl?: string;
  drop_driver_name?: string;
  drop_driver_contactno?: string;
  drop_driver_imageurl?: string;
  drop_conductor_name?: string;
  drop_conductor_contactno?: string;
  drop_conductor_imageurl?: string;
};

/** Without transport some servers send an empty list in place of the record. */
export type TransportReply = ApiReply<{transport_data?: TransportRecord}>;

/** Where a bus is; without a field when that is not known. */
export type VehiclePositionRecord = {
  /** in decimal degrees */
  current_latitude?: string | number;
  current_longitude?: string | number;
  registrationno?: string;
  update_address?: string;
  /** off: the app draws the position; on: the school's tracking page shows it; missing: neither */
  is_tacking_url?: Switch;
};

export type VehiclePositionReply = ApiReply<{student_vehicle_data?: VehiclePositionRecord}>;
