import type {Id} from '@/contract/common';
import type {
  ChapterSave,
  EcontentChaptersReply,
  EcontentClassesReply,
  EcontentSubjectsReply,
  EcontentSubtopicsReply,
  EcontentTopicsReply,
  ResourceQuery,
  ResourcesReply,
  SubtopicSave,
  TopicSave,
} from '@/contract/elearning';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {uploadForm, type FormPart} from '@/services/http/uploadForm';

/** The classes whose learning content the signed-in teacher keeps. */
export const ElearningClasses = async () =>
  apiClient.get<EcontentClassesReply>(resolveRoute('econtent.ElearningClasses'));

export const ElearningSubjects = async (classid: Id) =>
  apiClient.get<EcontentSubjectsReply>(resolveRoute('econtent.ElearningSubjects'), {
    query: {classid},
  });

type ChapterQuery = {classid: Id; subjectid: Id; academicyearid?: Id};

export const ElearningChapterDetails = async (query: ChapterQuery) =>
  apiClient.ask<EcontentChaptersReply>(resolveRoute('econtent.ElearningChapterDetails'), query);

export const ElearningTopicDetails = async (chapterid: Id) =>
  apiClient.ask<EcontentTopicsReply>(resolveRoute('econtent.ElearningTopicDetails'), {chapterid});

export const ElearningSubTopicDetails = async (topicid: Id) =>
  apiClient.ask<EcontentSubtopicsReply>(resolveRoute('econtent.ElearningSubTopicDetails'), {
    topicid,
  });

/** The resources of a level; those of a subtopic belong to no year. */
export const fetchResources = async (query: ResourceQuery, year?: Id) =>
  apiClient.ask<ResourcesReply>(resolveRoute('econtent.ElearningResourceDetails'), {
    ...query,
    academicyearid: query.type === 'subtopic' ? undefined : year || undefined,
  });

// A record without an id is added, one with its id is changed.

export const AddChapter = async (chapter: ChapterSave) =>
  apiClient.post(resolveRoute('econtent.AddChapter'), chapter);

export const callAddTopic = async (topic: TopicSave) =>
  apiClient.post(resolveRoute('econtent.AddTopic'), topic);

export const callAddSubTopic = async (subtopic: SubtopicSave) =>
  apiClient.post(resolveRoute('econtent.AddSubTopic'), subtopic);

export const AddVideo = async (video: object) =>
  apiClient.post(resolveRoute('econtent.AddVideo'), video);

export const AddWebContent = async (link: object) =>
  apiClient.post(resolveRoute('econtent.AddWebContent'), link);

export const AddAudio = async (parts: readonly FormPart[]) =>
  uploadForm(resolveRoute('econtent.AddAudio'), parts);

export const AddDocument = async (parts: readonly FormPart[]) =>
  uploadForm(resolveRoute('econtent.AddDocument'), parts);
