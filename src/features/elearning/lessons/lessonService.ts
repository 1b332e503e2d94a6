import {plainReply, type Id} from '@/contract/common';
import type {
  DiaryTopicsReply,
  LessonPlanReply,
  PlannerClassesReply,
  PlannerSectionsReply,
  PlannerSubjectsReply,
  TeacherDiariesReply,
  TeacherDiarySave,
} from '@/contract/lessons';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** `date` as "05-03-2026" */
type DiaryQuery = {subjectid: Id; sectionid: Id; date: string};

export const LMSTeacherDiaries = async ({subjectid, sectionid, date}: DiaryQuery) =>
  apiClient.get(resolveRoute('teacherDiary.LMSTeacherDiaries'), untyped<TeacherDiariesReply>(), {
    subjectid,
    sectionid,
    date,
  });

export const getTopics = async (chapterid: Id) =>
  apiClient.get(resolveRoute('teacherDiary.LMSTopicDetails'), untyped<DiaryTopicsReply>(), {
    chapterid,
  });

export const LMSSubTopicDetails = async (topicid: Id) =>
  apiClient.get(resolveRoute('teacherDiary.LMSSubTopicDetails'), untyped<DiaryTopicsReply>(), {
    topicid,
  });

/** Adds an entry, or changes the one whose id it carries. */
export const updateLMSTeacherDiaries = async (entry: TeacherDiarySave) =>
  apiClient.post(resolveRoute('teacherDiary.updateLMSTeacherDiaries'), plainReply, entry);

/** The classes whose lessons the signed-in teacher plans. */
export const LPClasses = async () =>
  apiClient.get(resolveRoute('lessonPlanner.LPClasses'), untyped<PlannerClassesReply>());

export const LPClassSections = async (classid: Id) =>
  apiClient.get(resolveRoute('lessonPlanner.LPClassSections'), untyped<PlannerSectionsReply>(), {
    classid,
  });

export const LPSubjects = async (classid: Id, sectionid: Id) =>
  apiClient.get(resolveRoute('lessonPlanner.LPSubjects'), untyped<PlannerSubjectsReply>(), {
    classid,
    sectionid,
  });

export const LPSubjectChapterDetails = async (classid: Id, sectionid: Id, subjectid: Id) =>
  apiClient.get(resolveRoute('lessonPlanner.LPSubjectChapterDetails'), untyped<LessonPlanReply>(), {
    classid,
    sectionid,
    subjectid,
  });
