/*
 * Holds the requests of the teacher diary and the lesson planner. Each function resolves a named
 * route and hands it to `apiClient` together with the contract of the reply and the ids to send.
 * Nothing is kept between calls; the screens pass the ids they got from one reply on to the next
 * request.
 */
import {plainReply, type Id} from '@/contract/common';
import {
  diaryTopicsReply,
  lessonPlanReply,
  plannerClassesReply,
  plannerSectionsReply,
  plannerSubjectsReply,
  teacherDiariesReply,
  type TeacherDiarySave,
} from '@/contract/lessons';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** `date` as "05-03-2026" */
type DiaryQuery = {subjectid: Id; sectionid: Id; date: string};

/**
 * The reply serves two ends on the diary screen: `teacher_diaries_array` fills the list,
 * `chapter_array` goes to the form for a new entry.
 */
export const LMSTeacherDiaries = async ({subjectid, sectionid, date}: DiaryQuery) =>
  apiClient.get(resolveRoute('teacherDiary.LMSTeacherDiaries'), teacherDiariesReply, {
    subjectid,
    sectionid,
    date,
  });

export const getTopics = async (chapterid: Id) =>
  apiClient.get(resolveRoute('teacherDiary.LMSTopicDetails'), diaryTopicsReply, {
    chapterid,
  });

/**
 * Subtopics come under the same contract as the topics of a chapter, so both replies are read
 * alike.
 */
export const LMSSubTopicDetails = async (topicid: Id) =>
  apiClient.get(resolveRoute('teacherDiary.LMSSubTopicDetails'), diaryTopicsReply, {
    topicid,
  });

/** Adds an entry, or changes the one whose id it carries. */
export const updateLMSTeacherDiaries = async (entry: TeacherDiarySave) =>
  apiClient.post(resolveRoute('teacherDiary.updateLMSTeacherDiaries'), plainReply, entry);

/** The classes whose lessons the signed-in teacher plans. */
export const LPClasses = async () =>
  apiClient.get(resolveRoute('lessonPlanner.LPClasses'), plannerClassesReply);

/**
 * First of three steps that narrow a plan: its section goes into `LPSubjects`, and a subject from
 * there into `LPSubjectChapterDetails`.
 */
export const LPClassSections = async (classid: Id) =>
  apiClient.get(resolveRoute('lessonPlanner.LPClassSections'), plannerSectionsReply, {
    classid,
  });

export const LPSubjects = async (classid: Id, sectionid: Id) =>
  apiClient.get(resolveRoute('lessonPlanner.LPSubjects'), plannerSubjectsReply, {
    classid,
    sectionid,
  });

/**
 * Its chapters bring their topics along, so unfolding one needs no further request.
 */
export const LPSubjectChapterDetails = async (classid: Id, sectionid: Id, subjectid: Id) =>
  apiClient.get(resolveRoute('lessonPlanner.LPSubjectChapterDetails'), lessonPlanReply, {
    classid,
    sectionid,
    subjectid,
  });
