import {choice, fileText, type Id, type Switch} from './common';
import {amount, asSent, id, list, map, number, record, reply, text, type Of} from './kinds';

export const learningSubject = record({name: text, classid: id}, {id});
export interface LearningSubject extends Of<typeof learningSubject> {}

/** How many chapters each subject has, by the subject's id. */
export const chapterCounts = map(amount);
export type ChapterCounts = Of<typeof chapterCounts>;

export const subjectsReply = reply(
  record({subjectlist: list(learningSubject), chaptercount: chapterCounts}),
);

export const learningSubtopic = record({name: text, description: text}, {id});
export interface LearningSubtopic extends Of<typeof learningSubtopic> {}

export const learningTopic = record(
  {
    chapter_id: id,
    name: text,
    description: text,
    subtopiclist: list(learningSubtopic),
  },
  {id},
);
export interface LearningTopic extends Of<typeof learningTopic> {}

export const learningChapter = record({name: text, topiclist: list(learningTopic)}, {id});
export interface LearningChapter extends Of<typeof learningChapter> {}

export const chaptersReply = reply(record({chapterlist: list(learningChapter)}));

/** Whose resources are asked for; the ids below the level of `type` are ''. */
export type ResourceQuery = {
  chapterid: Id;
  topicid: Id;
  subtopicid: Id;
  type: 'chapter' | 'topic' | 'subtopic';
};

/** A film, a sound, a document or a link: each kind has a title and an address of its own. */
export const learningResource = record({
  id,
  /** where it stands; '' above that level. Only the staff are told, as with the next two */
  topic_id: id,
  sub_topic_id: id,
  /** 1 hidden, 2 published, 3 published from a day on */
  schedule_type: id,
  /** a switch that goes back as it came */
  comment_required: asSent<Switch>(),
  description: text,
  created_on: text,
  documenttitle: text,
  /** the JSON text of a stored file, as is `audio_file_path`; both go back as they came */
  document_path: fileText,
  videotitle: text,
  url: text,
  audiotitle: text,
  audio_file_path: fileText,
  webtitle: text,
  web_address_url: text,
});
export interface LearningResource extends Of<typeof learningResource> {}

const resources = list(learningResource);
export const learningResources = record({
  documentlist: resources,
  videolist: resources,
  audiolist: resources,
  webcontentlist: resources,
  documentcount: number,
  videocount: number,
  audiocount: number,
  weblinkcount: number,
});
export interface LearningResources extends Of<typeof learningResources> {}

export const resourcesReply = reply(learningResources);

export type ResourceKind = 'document' | 'video' | 'audio' | 'link';

/** A resource that knows its kind, with its title as `name`. */
export type NamedResource = LearningResource & {type: ResourceKind; name: string};

/** What a search can hold; subjects of teachers also have a `classname`. */
export type SearchedItem = {name?: string; classname?: string} & (
  | (LearningSubject & {type: 'subject'})
  | (LearningChapter & {type: 'chapter'})
  | (LearningTopic & {type: 'topic'})
  | (LearningSubtopic & {type: 'subtopic'})
  | NamedResource
);

export type ContentSearched = {
  searchFrom: SearchedItem[];
  searchFor: 'subjects' | 'topics' | 'resources';
  /** where the items stand; `topic` is that of subtopics */
  additionalInfo: {subjectName?: string; chapterName?: string; id?: Id; topic?: LearningTopic};
};

const countedChoice = record({...choice.fields, subject_count: amount}, choice.always);

/** A class as its teachers see it, with the number of its subjects. */
export const econtentClass = countedChoice;
export const econtentClassesReply = reply(record({class_arary: list(econtentClass)}));

/** Here `subject_count` is the number of the subject's chapters, '' when it has none. */
export const econtentSubject = countedChoice;
export const econtentSubjectsReply = reply(record({subject_array: list(econtentSubject)}));

export const econtentChapter = record({name: text, chapter_no: id, description: text}, {id});
export interface EcontentChapter extends Of<typeof econtentChapter> {}
export const econtentChaptersReply = reply(record({chapter_arary: list(econtentChapter)}));

export type EcontentTopic = LearningSubtopic;
export const econtentTopicsReply = reply(record({topic_array: list(learningSubtopic)}));

export type EcontentSubtopic = LearningSubtopic;
export const econtentSubtopicsReply = reply(record({subtopic_array: list(learningSubtopic)}));

/** What saves a chapter, topic or subtopic: a new one with an empty `id`. Without a `description` the old one stays. */
type LevelSave = {name: string; description?: string; id: Id};
export type ChapterSave = LevelSave & {
  subjectid: Id;
  classid: Id;
  chapter_no: Id;
  academicyearids?: Id;
};
export type TopicSave = LevelSave & {chapterid: Id};
export type SubtopicSave = LevelSave & {topicid: Id};
