import type {ApiReply, Id} from './common';

/** Where a pupil lives, as the staff's list of a class tells it. The server sends more fields. */
export type StudentLocationEntry = {
  studentprofileid?: Id;
  name?: string;
  classname?: string;
  enrollmentno?: string;
  image_url?: string;
  /** decimal degrees, as numbers or texts; 0 is none */
  latitude?: number | string;
  longitude?: number | string;
};

export type StudentLocationsReply = ApiReply<{studentarray?: StudentLocationEntry[]}>;

/** A pupil of the own class; a field of the transport may be missing altogether. */
export type MyStudentRecord = {
  id?: Id;
  studentprofileid?: Id;
  name?: string;
  enrollmentno?: string;
  classname?: string;
  roll_no?: number | string;
  image_url?: string;
  mobile?: string;
  pickupbusroutename?: string;
  pickupbusstop?: string;
  dropbusroutename?: string;
  dropbusstop?: string;
};

export type MyStudentsReply = ApiReply<{
  studentarray?: MyStudentRecord[];
  total_girls?: number | string;
  total_boys?: number | string;
}>;
