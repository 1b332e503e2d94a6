import type {ApiReply, Choice, Id} from './common';

/** A teacher's remark about a student; `remarktype` is "Positive" or "Negative". */
export type RemarkRecord = {
  remarktype?: string;
  category?: string;
  remarks?: string;
  createdby?: string;
  image_path?: string;
  remarksdate?: string;
};

export type StudentRemarksReply = ApiReply<{studentdailyremarks?: RemarkRecord[]}>;
export type TeacherRemarksReply = ApiReply<{teacherdailyremarks?: RemarkRecord[]}>;

/** `report` is a path of the school's server, with or without its first slash. */
export type ResultRecord = {reportname?: string; report?: string; publishdate?: string};
export type ResultReply = ApiReply<{resultdata?: ResultRecord[]}>;

/** One subject of the result analysis; the first of `marksgrade` counts. */
export type PerformanceRecord = {
  subjectname?: string;
  grade?: string;
  termname?: string;
  marksgrade?: ({data?: string | number; activityid?: Id} | null)[];
};

/** A subject's values lie in two lists, at the same place in both. */
export type PerformanceReply = ApiReply<{
  analysis_data?: {
    subactivityshow?: boolean | number | string;
    detaildata?: (PerformanceRecord | null)[];
  };
  analysis_performence_data?: (PerformanceRecord | null)[];
}>;

export type SubjectPerformanceRecord = {
  subject?: string;
  termname?: string;
  maxmarks?: number | string;
  marks?: number | string;
  grade?: string;
};
export type SubjectPerformanceReply = ApiReply<{subjectsMarks?: SubjectPerformanceRecord[]}>;

export type SubActivityRow = {
  activity?: string;
  max_marks?: number | string;
  marks?: number | string;
};
export type SubActivityReply = ApiReply<{modalboxdata?: SubActivityRow[]}>;

export type AchievementGroup = {
  activity_group_name?: string;
  activitygroupid: Id;
  activitycount?: number | string;
};
export type AchievementGroupsReply = ApiReply<{activity_group_list?: AchievementGroup[]}>;

export type AchievementRecord = {
  only_activity_name?: string;
  level?: string;
  position_no?: string;
  activity_date?: string;
  description?: string;
};
export type AchievementsReply = ApiReply<{activity_array?: AchievementRecord[]}>;

/** An achievement as the staff's server lists it; `image_file_path` is a file of the phone. */
export type StaffAchievementRecord = {
  student_name?: string;
  class_name?: string;
  group?: string;
  activity_date?: string;
  activity_group?: string;
  activity?: string;
  level?: string;
  position_no?: string;
  description?: string;
  image_file_path?: string;
};

/** A member of the family who came to a meeting. */
export type PtmAttendee = {id: Id; name?: string};

export type StudentPtmRecord = {
  teacher_remark?: string;
  parent_remark?: string;
  recommendation?: string;
  /** the `id` of a `PtmAttendee` */
  ptmattendby?: Id;
};
export type StudentPtmReply = ApiReply<{
  ptm_details_list?: StudentPtmRecord[];
  ptmattendbylist?: PtmAttendee[];
}>;

/** A class, subject and term in which the teacher enters marks. */
export type MarkEntrySubject = {
  classid: Id;
  sectionid: Id;
  subjectid: Id;
  termid: Id;
  /** with its section */
  classname?: string;
  subjectname?: string;
  termname?: string;
};

/** `old_marks` are those that the school holds; without any there is no `studentResultId` either. */
export type MarkEntryStudent = {
  studentid: Id;
  name?: string;
  enrollmentno?: string;
  imagepath?: string;
  old_marks?: string | number;
  activityid?: Id;
  remarks?: string;
  studentResultId?: Id;
};

/** The lists of mark entry stand outside `data`. */
export type MarkEntrySubjectsReply = ApiReply & {exam_activity_array?: MarkEntrySubject[]};
export type MarkEntryTermsReply = ApiReply & {termList?: Choice[]};
export type MarkEntryStudentsReply = ApiReply & {student_list?: MarkEntryStudent[]};

/** One mark on its way to the school: all five fields, `null` where it had none. */
export type MarkEntryRow = {
  studentid: Id;
  activityId: Id | null;
  marks: string;
  remarks: string | null;
  /** without it the school adds a result */
  studentResultId: Id | null;
};

/** A meeting with the parents of a section. */
export type PtmRecord = {
  id: Id;
  ptmdate?: string;
  ptmvenue?: string;
  sectionid?: Id;
  classsection?: string;
  employeename?: string;
  imagefilepath?: string;
};
export type PtmListReply = ApiReply<{ptmlist?: PtmRecord[]}>;

/** A pupil of a meeting; `status` is "Pending", "Completed" or a word of the school's own. */
export type PtmStudentRecord = {
  studentid: Id;
  name?: string;
  enrollmentno?: string;
  imageurl?: string;
  status?: string;
  teacher_remarks?: string;
  parent_remarks?: string;
  recommendation?: string;
  /** the `id` of a `PtmAttendee` */
  attendedby?: Id;
};
export type PtmStudentsReply = ApiReply<{
  student_array?: PtmStudentRecord[];
  ptmattendbylist?: PtmAttendee[];
}>;
