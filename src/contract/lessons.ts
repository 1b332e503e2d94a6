import {choice, type Id} from './common';
import {amount, anything, id, list, record, reply, text, type Of} from './kinds';

/** What was taught of a subject in one lesson. */
export const teacherDiaryEntry = record(
  {
    subjectname: text,
    chapter_id: id,
    chapter_name: text,
    topic_id: id,
    topic_name: text,
    subtopic_id: id,
    sub_topicname: text,
    /** 2 is completed */
    coverage_statusid: id,
    coverage_status: text,
    /** in percent */
    coverage_per: amount,
    remark: text,
  },
  {id},
);
export interface TeacherDiaryEntry extends Of<typeof teacherDiaryEntry> {}

export const diaryChapter = record({}, {chapterid: id, chaptername: text});
export interface DiaryChapter extends Of<typeof diaryChapter> {}

/** The lists of the diary and of the planner stand beside `data`, not in it. */
export const teacherDiariesReply = reply(anything, {
  /** the chapters of the subject, for new entries */
  chapter_array: list(diaryChapter),
  teacher_diaries_array: list(teacherDiaryEntry),
});

/** The topics of a chapter, or the subtopics of a topic. */
export const diaryTopicsReply = reply(anything, {topic_array: list(choice)});

/** The server reads the fields in this order. An empty `id` adds an entry. */
export type TeacherDiarySave = {
  sectionid: Id;
  subjectid: Id;
  employeeid?: Id;
  chapterid: Id;
  topicid: Id;
  subtopicid: Id;
  coverage_statusid: Id;
  coverage_per: number;
  academicyearid?: Id;
  remark: string;
  /** "05-03-2026" */
  date: string;
  id: Id;
};

export const plannerClassesReply = reply(anything, {class_array: list(choice)});
export const plannerSectionsReply = reply(anything, {section_array: list(choice)});

export const plannerSubject = record({name: text, chaptercount: amount}, {subjectid: id});
export interface PlannerSubject extends Of<typeof plannerSubject> {}
export const plannerSubjectsReply = reply(anything, {subject_array: list(plannerSubject)});

export const lessonPlanTopic = record({
  topicname: text,
  /** days are shown as they come */
  topic_fromdate: text,
  topic_enddate: text,
  /** 2 is completed */
  topic_coverage_status_id: id,
});
export interface LessonPlanTopic extends Of<typeof lessonPlanTopic> {}

export const lessonPlanChapter = record({
  name: text,
  chapter_fromdate: text,
  chapter_enddate: text,
  /** a number or its text, with or without decimals */
  coverage_percentage: amount,
  /** 2 is done */
  chapter_coverage_status_id: id,
  topic_array: list(lessonPlanTopic),
});
export interface LessonPlanChapter extends Of<typeof lessonPlanChapter> {}

export const lessonPlanReply = reply(anything, {chapter_array: list(lessonPlanChapter)});
