import {amount, id, list, record, reply, text, type Of} from './kinds';

/** A class-section with the number of its pupils. */
export const sectionCountEntry = record({
  classsectionname: text,
  classteachername: text,
  studentcount: amount,
  sectionid: id,
  classid: id,
});
export interface SectionCountEntry extends Of<typeof sectionCountEntry> {}

export const sectionCountReply = reply(
  record({
    sectioncountarray: list(sectionCountEntry),
    totalsectioncount: amount,
    totalstudentcount: amount,
  }),
);

/** A pupil as the staff see one; dates stand in the form in which they are shown. */
export const directoryStudentRecord = record({
  studentid: id,
  studentprofileid: id,
  academicyearid: id,
  name: text,
  /** '' without a photo */
  image_path: text,
  enrollmentno: text,
  classname: text,
  studentrollno: id,
  bloodgroupname: text,
  housename: text,
  doa: text,
  dob: text,
  fathername: text,
  mothername: text,
  fatherphoneno: text,
  motherphoneno: text,
  father_emailid: text,
  mother_emailid: text,
  city: text,
  state: text,
  pincode: text,
  address: text,
  corrs_addr_udf: text,
});
export interface DirectoryStudentRecord extends Of<typeof directoryStudentRecord> {}

export const directoryStudentsReply = reply(record({student_array: list(directoryStudentRecord)}));
