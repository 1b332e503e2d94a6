import type {Id} from '@/contract/common';
import type {
  ChaptersReply,
  ResourceQuery,
  ResourcesReply,
  SubjectsReply,
} from '@/contract/elearning';
import {readList} from '@/services/http/readList';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchSubjects = async (studentid: Id, academicyearid: Id) =>
  readList<SubjectsReply>(resolveRoute('eLearning.subjects'), {studentid, academicyearid});

export const fetchChapter = async (subjectid: Id, classid: Id) =>
  readList<ChaptersReply>(resolveRoute('eLearning.chapter'), {subjectid, classid});

export const fetchResources = async ({chapterid, topicid, subtopicid, type}: ResourceQuery) =>
  readList<ResourcesReply>(resolveRoute('eLearning.resourceDetail'), {
    ...{chapterid, topicid, subtopicid, type},
  });
