import type {ApiReply, Choice, Id} from './common';

/** What was taught of a subject in one lesson. */
export type TeacherDiaryEntry = {
  id: Id;
  subjectname?: string;
  chapter_id?: Id;
  chapter_name?: string;
  topic_id?: Id;
  topic_name?: string;
  subtopic_id?: Id;
  sub_topicname?: string;
  /** 2 is completed */
  coverage_statusid?: Id;
  coverage_status?: string;
  /** in percent */
  coverage_per?: Id;
  remark?: string | null;
};

export type DiaryChapter = {chapterid: Id; chaptername: string};

/** The lists of the diary and of the planner stand beside `data`, not in it. */
export type TeacherDiariesReply = ApiReply & {
  /** the chapters of the subject, for new entries */
  chapter_array?: DiaryChapter[];
  teacher_diaries_array?: TeacherDiaryEntry[];
};

/** The topics of a chapter, or the subtopics of a topic. */
export type DiaryTopicsReply = ApiReply & {topic_array?: Choice[]};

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

export type PlannerClassesReply = ApiReply & {class_array?: Choice[]};
export type PlannerSectionsReply = ApiReply & {section_array?: Choice[]};

export type PlannerSubject = {subjectid: Id; name?: string; chaptercount?: Id};
export type PlannerSubjectsReply = ApiReply & {subject_array?: PlannerSubject[]};

export type LessonPlanTopic = {
  topicname?: string;
  /** days are shown as they come */
  topic_fromdate?: string | null;
  topic_enddate?: string | null;
  /** 2 is completed */
  topic_coverage_status_id?: Id;
};

export type LessonPlanChapter = {
  name?: string;
  chapter_fromdate?: string | null;
  chapter_enddate?: string | null;
  /** a number or its text, with or without decimals */
  coverage_percentage?: Id | null;
  /** 2 is done */
  chapter_coverage_status_id?: Id;
  topic_array?: LessonPlanTopic[] | null;
};

export type LessonPlanReply = ApiReply & {chapter_array?: LessonPlanChapter[]};
