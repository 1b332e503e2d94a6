import {plainReply, type Id} from '@/contract/common';
import {
  econtentChaptersReply,
  econtentClassesReply,
  econtentSubjectsReply,
  econtentSubtopicsReply,
  econtentTopicsReply,
  resourcesReply,
  type ChapterSave,
  type ResourceQuery,
  type SubtopicSave,
  type TopicSave,
} from '@/contract/elearning';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {uploadForm, type FormPart} from '@/services/http/uploadForm';

/** The classes whose learning content the signed-in teacher keeps. */
export const ElearningClasses = async () =>
  apiClient.get(resolveRoute('econtent.ElearningClasses'), econtentClassesReply);

export const ElearningSubjects = async (classid: Id) =>
  apiClient.get(resolveRoute('econtent.ElearningSubjects'), econtentSubjectsReply, {
    classid,
  });

type ChapterQuery = {classid: Id; subjectid: Id; academicyearid?: Id};

export const ElearningChapterDetails = async (query: ChapterQuery) =>
  apiClient.ask(resolveRoute('econtent.ElearningChapterDetails'), econtentChaptersReply, query);

export const ElearningTopicDetails = async (chapterid: Id) =>
  apiClient.ask(resolveRoute('econtent.ElearningTopicDetails'), econtentTopicsReply, {
    chapterid,
  });

export const ElearningSubTopicDetails = async (topicid: Id) =>
  apiClient.ask(resolveRoute('econtent.ElearningSubTopicDetails'), econtentSubtopicsReply, {
    topicid,
  });

/** The resources of a level; those of a subtopic belong to no year. */
export const fetchResources = async (query: ResourceQuery, year?: Id) =>
  apiClient.ask(resolveRoute('econtent.ElearningResourceDetails'), resourcesReply, {
    ...query,
    academicyearid: query.type === 'subtopic' ? undefined : year || undefined,
  });

// A record without an id is added, one with its id is changed.

export const AddChapter = async (chapter: ChapterSave) =>
  apiClient.post(resolveRoute('econtent.AddChapter'), plainReply, chapter);

export const callAddTopic = async (topic: TopicSave) =>
  apiClient.post(resolveRoute('econtent.AddTopic'), plainReply, topic);

export const callAddSubTopic = async (subtopic: SubtopicSave) =>
  apiClient.post(resolveRoute('econtent.AddSubTopic'), plainReply, subtopic);

export const AddVideo = async (video: object) =>
  apiClient.post(resolveRoute('econtent.AddVideo'), plainReply, video);

export const AddWebContent = async (link: object) =>
  apiClient.post(resolveRoute('econtent.AddWebContent'), plainReply, link);

export const AddAudio = async (parts: readonly FormPart[]) =>
  uploadForm(resolveRoute('econtent.AddAudio'), plainReply, parts);

export const AddDocument = async (parts: readonly FormPart[]) =>
  uploadForm(resolveRoute('econtent.AddDocument'), plainReply, parts);
