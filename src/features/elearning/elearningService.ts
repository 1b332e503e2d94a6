import type {Id} from '@/contract/common';
import {
  chaptersReply,
  resourcesReply,
  subjectsReply,
  type ResourceQuery,
} from '@/contract/elearning';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchSubjects = async (studentid: Id, academicyearid: Id) =>
  apiClient.get(resolveRoute('eLearning.subjects'), subjectsReply, {
    studentid,
    academicyearid,
  });

export const fetchChapter = async (subjectid: Id, classid: Id) =>
  apiClient.get(resolveRoute('eLearning.chapter'), chaptersReply, {subjectid, classid});

export const fetchResources = async ({chapterid, topicid, subtopicid, type}: ResourceQuery) =>
  apiClient.get(resolveRoute('eLearning.resourceDetail'), resourcesReply, {
    chapterid,
    topicid,
    subtopicid,
    type,
  });
