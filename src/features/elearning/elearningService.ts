import type {Id} from '@/contract/common';
import type {
  ChaptersReply,
  ResourceQuery,
  ResourcesReply,
  SubjectsReply,
} from '@/contract/elearning';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchSubjects = async (studentid: Id, academicyearid: Id) =>
  apiClient.get<SubjectsReply>(resolveRoute('eLearning.subjects'), {
    query: {studentid, academicyearid},
  });

export const fetchChapter = async (subjectid: Id, classid: Id) =>
  apiClient.get<ChaptersReply>(resolveRoute('eLearning.chapter'), {query: {subjectid, classid}});

export const fetchResources = async ({chapterid, topicid, subtopicid, type}: ResourceQuery) =>
  apiClient.get<ResourcesReply>(resolveRoute('eLearning.resourceDetail'), {
    query: {chapterid, topicid, subtopicid, type},
  });
