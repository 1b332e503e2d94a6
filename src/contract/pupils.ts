import {amount, id, list, number, record, reply, text, type Of} from './kinds';

/** Where a pupil lives, as the staff's list of a class tells it. The server sends more fields. */
export const studentLocationEntry = record({
  studentprofileid: id,
  name: text,
  classname: text,
  enrollmentno: text,
  image_url: text,
  /** decimal degrees; 0 is none */
  latitude: number,
  longitude: number,
});
export interface StudentLocationEntry extends Of<typeof studentLocationEntry> {}

export const studentLocationsReply = reply(record({studentarray: list(studentLocationEntry)}));

/** A pupil of the own class; a field of the transport may be missing altogether. */
export const myStudentRecord = record({
  id,
  studentprofileid: id,
  name: text,
  enrollmentno: text,
  classname: text,
  roll_no: id,
  image_url: text,
  mobile: text,
  pickupbusroutename: text,
  pickupbusstop: text,
  dropbusroutename: text,
  dropbusstop: text,
});
export interface MyStudentRecord extends Of<typeof myStudentRecord> {}

export const myStudentsReply = reply(
  record({studentarray: list(myStudentRecord), total_girls: amount, total_boys: amount}),
);
