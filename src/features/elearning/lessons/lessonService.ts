import type {Id} from '@/contract/common';
import type {
  DiaryTopicsReply,
  LessonPlanReply,
  PlannerClassesReply,
  PlannerSectionsReply,
  PlannerSubjectsReply,
  TeacherDiariesReply,
  TeacherDiarySave,
} from '@/contract/lessons';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** `date` as "05-03-2026" */
type DiaryQuery = {subjectid: Id; sectionid: Id; date: string};

export const LMSTeacherDiaries = async ({subjectid, sectionid, date}: DiaryQuery) =>
  apiClient.get<TeacherDiariesReply>(resolveRoute('teacherDiary.LMSTeacherDiaries'), {
    query: {subjectid, sectionid, date},
  });

export const getTopics = async (chapterid: Id) =>
  apiClient.get<DiaryTopicsReply>(resolveRoute('teacherDiary.LMSTopicDetails'), {
    query: {chapterid},
  });

export const LMSSubTopicDetails = async (topicid: Id) =>
  apiClient.get<DiaryTopicsReply>(resolveRoute('teacherDiary.LMSSubTopicDetails'), {
    query: {topicid},
  });

/** Adds an entry, or changes the one whose id it carries. */
export const updateLMSTeacherDiaries = async (entry: TeacherDiarySave) =>
  apiClient.post(resolveRoute('teacherDiary.updateLMSTeacherDiaries'), entry);

/** The classes whose lessons the signed-in teacher plans. */
export const LPClasses = async () =>
  apiClient.get<PlannerClassesReply>(resolveRoute('lessonPlanner.LPClasses'));

export const LPClassSections = async (classid: Id) =>
  apiClient.get<PlannerSectionsReply>(resolveRoute('lessonPlanner.LPClassSections'), {
    query: {classid},
  });

export const LPSubjects = async (classid: Id, sectionid: Id) =>
  apiClient.get<PlannerSubjectsReply>(resolveRoute('lessonPlanner.LPSubjects'), {
    query: {classid, sectionid},
  });

export const LPSubjectChapterDetails = async (classid: Id, sectionid: Id, subjectid: Id) =>
  apiClient.get<LessonPlanReply>(resolveRoute('lessonPlanner.LPSubjectChapterDetails'), {
    query: {classid, sectionid, subjectid},
  });
