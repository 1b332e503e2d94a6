import {nonZeroText} from './common';
import {
  amount,
  anything,
  id,
  list,
  map,
  nonZero,
  orNull,
  record,
  reply,
  text,
  type Kind,
  type Of,
  type Sent,
} from './kinds';

/** A meal of the day: breakfast, lunch. */
export const mealFrequencyRecord = record({id, name: text});
export interface MealFrequencyRecord extends Of<typeof mealFrequencyRecord> {}

/** A dish of one meal, with the menu as a file. */
export const mealMenuRecord = record({
  frequency_id: id,
  menuname: text,
  file_name: text,
  menu_image: nonZeroText,
});
export interface MealMenuRecord extends Of<typeof mealMenuRecord> {}

export const mealsReply = reply(
  record({meal_menu_array: list(mealMenuRecord), menu_frequency_array: list(mealFrequencyRecord)}),
);
export interface MealsReply extends Of<typeof mealsReply> {}

/** Somebody who may fetch the student from school. */
export const attenderRecord = record({
  name: text,
  relationtypename: text,
  mobileno: text,
  emailid: text,
  imagepath: text,
});
export interface AttenderRecord extends Of<typeof attenderRecord> {}

export const attendersReply = reply(record({studentdataarray: list(attenderRecord)}));
export interface AttendersReply extends Of<typeof attendersReply> {}

export const infirmaryVisitRecord = record({
  reason: text,
  /** DD-MM-YYYY */
  date: text,
  medicine: text,
  /** the prescription */
  medicine_name: text,
  checked_by: text,
});
export interface InfirmaryVisitRecord extends Of<typeof infirmaryVisitRecord> {}

export const infirmaryReply = reply(record({infirmary_visit_array: list(infirmaryVisitRecord)}));
export interface InfirmaryReply extends Of<typeof infirmaryReply> {}

/** An employee's ways have these fields, too. */
const bothWays = {
  pickup_route: text,
  pickup_stop: text,
  pickup_time: text,
  first_incharge_name: text,
  first_incharge_contactno: text,
  firstincharge_imageurl: text,
  drop_route: text,
  drop_stop: text,
  drop_time: text,
  drop_first_incharge_name: text,
  drop_firstincharge_imageurl: text,
  drop_driver_name: text,
  drop_driver_contactno: text,
  drop_driver_imageurl: text,
  drop_conductor_name: text,
  drop_conductor_contactno: text,
  drop_conductor_imageurl: text,
};

/** How a student travels; without transport it has no field. */
export const transportRecord = record({
  ...bothWays,
  vehicleno: text,
  pickup_tracking_url: nonZeroText,
  drop_vehicleno: text,
  drop_tracking_url: nonZeroText,
  drop_first_incharge_contactno: text,
});
export interface TransportRecord extends Of<typeof transportRecord> {}

/** Without transport some servers send an empty list in place of the record, or `null` in every field. */
const withoutNulls = <K extends Kind<unknown, unknown>>(kind: K) =>
  (value => kind(map(anything)(value))) as Kind<Of<K>, Sent<K>>;

export const transportReply = reply(record({transport_data: withoutNulls(transportRecord)}));
export interface TransportReply extends Of<typeof transportReply> {}

/** How an employee travels, with a crew for each way. */
export const staffTransportRecord = record({
  ...bothWays,
  driver_name: text,
  driver_contactno: text,
  driver_imageurl: text,
  conductor_name: text,
  conductor_contactno: text,
  conductor_imageurl: text,
  /** of the incharge on the way home */
  second_incharge_contactno: text,
});
export interface StaffTransportRecord extends Of<typeof staffTransportRecord> {}

export const staffTransportReply = reply(
  record({transport_data: withoutNulls(staffTransportRecord)}),
);
export interface StaffTransportReply extends Of<typeof staffTransportReply> {}

/** Where a bus is. Without any field it sends nothing more; `null` fields are not known just now. */
export const vehiclePositionRecord = record({
  /** in decimal degrees */
  current_latitude: orNull(amount),
  current_longitude: orNull(amount),
  registrationno: orNull(text),
  update_address: orNull(text),
  /** off: the app shows the position; on: the school's tracking page does; missing: neither */
  is_tacking_url: orNull(nonZero),
});
export interface VehiclePositionRecord extends Of<typeof vehiclePositionRecord> {}

export const vehiclePositionReply = reply(record({student_vehicle_data: vehiclePositionRecord}));
