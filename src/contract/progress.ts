import {choice, type Id} from './common';
import {
  amount,
  anything,
  asSent,
  id,
  list,
  places,
  record,
  reply,
  text,
  truthy,
  type Of,
} from './kinds';

/** A teacher's remark about a student; `remarktype` is "Positive" or "Negative". */
export const remarkRecord = record({
  remarktype: text,
  category: text,
  remarks: text,
  createdby: text,
  image_path: text,
  remarksdate: text,
});
export interface RemarkRecord extends Of<typeof remarkRecord> {}

const remarks = list(remarkRecord);
export const studentRemarksReply = reply(record({studentdailyremarks: remarks}));
export const teacherRemarksReply = reply(record({teacherdailyremarks: remarks}));

/** `report` is a path of the school's server, with or without its first slash. */
export const resultRecord = record({reportname: text, report: text, publishdate: text});
export interface ResultRecord extends Of<typeof resultRecord> {}
export const resultReply = reply(record({resultdata: list(resultRecord)}));

/** One subject of the result analysis; the first of `marksgrade` counts. */
export const performanceRecord = record({
  subjectname: text,
  grade: text,
  termname: text,
  marksgrade: places(record({data: amount, activityid: id})),
});
export interface PerformanceRecord extends Of<typeof performanceRecord> {}

const performance = places(performanceRecord);
/** A subject's values lie in two lists, at the same place in both. */
export const performanceReply = reply(
  record({
    analysis_data: record({subactivityshow: truthy, detaildata: performance}),
    analysis_performence_data: performance,
  }),
);
export interface PerformanceReply extends Of<typeof performanceReply> {}

export const subjectPerformanceRecord = record({
  subject: text,
  termname: text,
  maxmarks: amount,
  marks: amount,
  grade: text,
});
export const subjectPerformanceReply = reply(
  record({subjectsMarks: list(subjectPerformanceRecord)}),
);

export const subActivityRow = record({activity: text, max_marks: amount, marks: amount});
export interface SubActivityRow extends Of<typeof subActivityRow> {}
export const subActivityReply = reply(record({modalboxdata: list(subActivityRow)}));

export const achievementGroup = record(
  {activity_group_name: text, activitycount: amount},
  {activitygroupid: id},
);
export interface AchievementGroup extends Of<typeof achievementGroup> {}
export const achievementGroupsReply = reply(record({activity_group_list: list(achievementGroup)}));

export const achievementRecord = record({
  only_activity_name: text,
  level: text,
  position_no: text,
  activity_date: text,
  description: text,
});
export interface AchievementRecord extends Of<typeof achievementRecord> {}
export const achievementsReply = reply(record({activity_array: list(achievementRecord)}));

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

/** A class, subject and term in which the teacher enters marks. */
export const markEntrySubject = record(
  {
    /** with its section */
    classname: text,
    subjectname: text,
    termname: text,
  },
  {classid: id, sectionid: id, subjectid: id, termid: id},
);
export interface MarkEntrySubject extends Of<typeof markEntrySubject> {}

/** `old_marks` are those that the school holds; without any there is no `studentResultId` either. */
export const markEntryStudent = record(
  {
    name: text,
    enrollmentno: text,
    imagepath: text,
    old_marks: amount,
    activityid: id,
    /** they go back with a mark */
    remarks: asSent<Id | null>(),
    studentResultId: id,
  },
  {studentid: id},
);
export interface MarkEntryStudent extends Of<typeof markEntryStudent> {}

/** The lists of mark entry stand outside `data`. */
export const markEntrySubjectsReply = reply(anything, {
  exam_activity_array: list(markEntrySubject),
});
export const markEntryTermsReply = reply(anything, {termList: list(choice)});
export const markEntryStudentsReply = reply(anything, {student_list: list(markEntryStudent)});

/** One mark on its way to the school: all five fields, `null` where it had none. */
export type MarkEntryRow = {
  studentid: Id;
  activityId: Id | null;
  marks: string;
  remarks: Id | null;
  /** without it the school adds a result */
  studentResultId: Id | null;
};
