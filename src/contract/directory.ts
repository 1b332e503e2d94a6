import type {ApiReply, Id} from './common';

/** A class-section with the number of its pupils. */
export type SectionCountEntry = {
  classsectionname?: string;
  classteachername?: string;
  studentcount?: Id;
  sectionid?: Id;
  classid?: Id;
};

export type SectionCountReply = ApiReply<{
  sectioncountarray?: SectionCountEntry[];
  totalsectioncount?: Id;
  totalstudentcount?: Id;
}>;

/** A pupil as the staff see one; dates stand in the form in which they are shown. */
export type DirectoryStudentRecord = {
  studentid?: Id;
  studentprofileid?: Id;
  academicyearid?: Id;
  name?: string;
  /** '' without a photo */
  image_path?: string;
  enrollmentno?: string;
  classname?: string;
  studentrollno?: Id;
  bloodgroupname?: string;
  housename?: string;
  doa?: string;
  dob?: string;
  fathername?: string;
  mothername?: string;
  fatherphoneno?: string;
  motherphoneno?: string;
  father_emailid?: string;
  mother_emailid?: string;
  city?: string;
  state?: string;
  pincode?: string;
  address?: string;
  corrs_addr_udf?: string;
};

export type DirectoryStudentsReply = ApiReply<{
  student_array?: DirectoryStudentRecord[];
}>;
