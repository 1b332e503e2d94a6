import type {Id, Switch} from '@/contract/common';
import type {FileToSend} from '@/platform/formFile';
import type {FormPart} from '@/services/http/uploadForm';

import {AddAudio, AddDocument, AddVideo, AddWebContent} from './econtentService';

/** A resource as the form holds it; '' stands for all that was not chosen. */
export type ResourceValues = {
  id: Id;
  chapterid: Id;
  topicid: Id;
  subtopicid: Id;
  description: string;
  url: string;
  title: string;
  schedule_type: Id;
  scheduledate: string;
  comment_required: Switch;
  classid: Id;
  subjectid: Id;
  /** the stored file as its record names it */
  oldfilepath: string;
  file: FileToSend | '';
};

type Names = Record<string, keyof ResourceValues>;

// What the server calls each value, in the order sent. The names follow no pattern: don't derive them.

const videoNames: Names = {
  videoid: 'id',
  videochapterId: 'chapterid',
  videotopicId: 'topicid',
  videosubtopicId: 'subtopicid',
  videodescription: 'description',
  videourl: 'url',
  videotitle: 'title',
  video_schedule_type: 'schedule_type',
  videoscheduledate: 'scheduledate',
  comment_required: 'comment_required',
  classid: 'classid',
  subjectid: 'subjectid',
};

const audioNames: Names = {
  audioid: 'id',
  audiochapterId: 'chapterid',
  audiotopicId: 'topicid',
  audiosubtopicId: 'subtopicid',
  audiodescription: 'description',
  audiourl: 'url',
  subjectid: 'subjectid',
  classid: 'classid',
  audiotitle: 'title',
  audio_schedule_type: 'schedule_type',
  audioscheduledate: 'scheduledate',
  audio_comment_required: 'comment_required',
  audio_file_oldfilepath: 'oldfilepath',
  file: 'file',
};

const documentNames: Names = {
  documentid: 'id',
  documentchapterId: 'chapterid',
  documenttopicId: 'topicid',
  documentsubtopicId: 'subtopicid',
  documentdescription: 'description',
  documenturl: 'url',
  documenttitle: 'title',
  document_schedule_type: 'schedule_type',
  documentscheduledate: 'scheduledate',
  document_comment_required: 'comment_required',
  document_file_oldfilepath: 'oldfilepath',
  file: 'file',
};

const linkNames: Names = {
  webchapterId: 'chapterid',
  webtopicId: 'topicid',
  websubtopicId: 'subtopicid',
  description: 'description',
  url: 'url',
  webtitle: 'title',
  webcontent_schedule_type: 'schedule_type',
  webcontentscheduledate: 'scheduledate',
  webcontent_comment_required: 'comment_required',
};

const under = (names: Names, values: ResourceValues) =>
  Object.entries(names).map(([name, value]) => [name, values[value]] as const);

const bodyOf = (names: Names, values: ResourceValues) => Object.fromEntries(under(names, values));

const partsOf = (names: Names, values: ResourceValues) =>
  under(names, values).map(([name, value]): FormPart => [
    name,
    typeof value === 'boolean' ? String(value) : (value ?? ''),
  ]);

/** How each kind is saved: a new one has no `id` yet. */
export const resourceSaves = {
  Video: async (values: ResourceValues) => AddVideo(bodyOf(videoNames, values)),
  Audio: async (values: ResourceValues) => AddAudio(partsOf(audioNames, values)),
  Document: async (values: ResourceValues) => AddDocument(partsOf(documentNames, values)),
  // Only links send the id of an existing record under another name than that of a new one.
  WebLink: async (values: ResourceValues) =>
    AddWebContent(bodyOf({[values.id === '' ? 'webcontentId' : 'id']: 'id', ...linkNames}, values)),
};

export type ResourceType = keyof typeof resourceSaves;
