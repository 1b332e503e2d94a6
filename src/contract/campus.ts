import {choice, type ApiReply, type Id, type Switch} from './common';
import {list, record, reply, type Of} from './kinds';

const choices = list(choice);
/** The choice lists of homework, leave and library; a list may be missing. */
export const masterData = record({
  student_subject_array: choices,
  student_leave_titlelist: choices,
  booktypelist: choices,
  student_library_array: choices,
  student_shelfrack_array: choices,
});
export interface MasterData extends Of<typeof masterData> {}
export const masterDataReply = reply(masterData);
export interface MasterDataReply extends Of<typeof masterDataReply> {}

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

export type IssuedBooksReply = ApiReply<{bookarray?: LibraryIssueRecord[]}>;
export type FoundBooksReply = ApiReply<{book_array?: LibraryBookRecord[]}>;

/** One figure of the whole library: "Lost Books", 12. */
export type LibraryCountRow = {label?: string; count?: string | number};

/** Only the first entry counts. */
export type LibraryCountsReply = ApiReply<{library_data?: LibraryCountRow[]}[]>;

/** A meal of the day: breakfast, lunch. */
export type MealFrequencyRecord = {id?: Id; name?: string};

/** A dish of one meal, with the menu as a file. */
export type MealMenuRecord = {
  frequency_id?: Id;
  menuname?: string;
  file_name?: string;
  menu_image?: string;
};

export type MealsReply = ApiReply<{
  meal_menu_array?: MealMenuRecord[];
  menu_frequency_array?: MealFrequencyRecord[];
}>;

/** Somebody who may fetch the student from school. */
export type AttenderRecord = {
  name?: string;
  relationtypename?: string;
  mobileno?: string;
  emailid?: string;
  imagepath?: string;
};

export type AttendersReply = ApiReply<{studentdataarray?: AttenderRecord[]}>;

export type InfirmaryVisitRecord = {
  reason?: string;
  /** DD-MM-YYYY */
  date?: string;
  medicine?: string;
  /** the prescription */
  medicine_name?: string;
  checked_by?: string;
};

export type InfirmaryReply = ApiReply<{infirmary_visit_array?: InfirmaryVisitRecord[]}>;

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

/** How an employee travels, with a crew for each way. */
export type StaffTransportRecord = Omit<
  TransportRecord,
  'drop_first_incharge_contactno' | `${string}tracking_url` | `${string}vehicleno`
> & {
  driver_name?: string;
  driver_contactno?: string;
  driver_imageurl?: string;
  conductor_name?: string;
  conductor_contactno?: string;
  conductor_imageurl?: string;
  /** of the incharge on the way home */
  second_incharge_contactno?: string;
};

export type StaffTransportReply = ApiReply<{transport_data?: StaffTransportRecord}>;

/** Where a bus is. Without any field it sends nothing more; `null` fields are not known just now. */
export type VehiclePositionRecord = {
  /** in decimal degrees */
  current_latitude?: string | number | null;
  current_longitude?: string | number | null;
  registrationno?: string | null;
  update_address?: string | null;
  /** off: the app draws the position; on: the school's tracking page shows it; missing: neither */
  is_tacking_url?: Switch | null;
};

export type VehiclePositionReply = ApiReply<{
  student_vehicle_data?: VehiclePositionRecord | null;
}>;
