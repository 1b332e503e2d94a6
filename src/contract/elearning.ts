import type {ApiReply, Choice, Id, Switch} from './common';

export type LearningSubject = {id: Id; name?: string; classid?: Id};

/** How many chapters each subject has, by the subject's id. */
export type ChapterCounts = Record<string, number | string | undefined>;

export type SubjectsReply = ApiReply<{
  subjectlist?: LearningSubject[];
  chaptercount?: ChapterCounts;
}>;

export type LearningSubtopic = {id: Id; name?: string; description?: string};

export type LearningTopic = {
  id: Id;
  chapter_id?: Id;
  name?: string;
  description?: string;
  subtopiclist?: LearningSubtopic[];
};

export type LearningChapter = {id: Id; name?: string; topiclist?: LearningTopic[]};

export type ChaptersReply = ApiReply<{chapterlist?: LearningChapter[]}>;

/** Whose resources are asked for; the ids below the level of `type` are ''. */
export type ResourceQuery = {
  chapterid: Id;
  topicid: Id;
  subtopicid: Id;
  type: 'chapter' | 'topic' | 'subtopic';
};

/** A film, a sound, a document or a link: each kind has a title and an address of its own. */
export type LearningResource = {
  id?: Id;
  /** where it stands; '' above that level. Only the staff are told, as with the next two */
  topic_id?: Id;
  sub_topic_id?: Id;
  /** 1 hidden, 2 published, 3 published from a day on */
  schedule_type?: Id;
  comment_required?: Switch;
  description?: string;
  created_on?: string;
  documenttitle?: string;
  /** the JSON text of a stored file, as is `audio_file_path` */
  document_path?: string;
  videotitle?: string;
  url?: string;
  audiotitle?: string;
  audio_file_path?: string;
  webtitle?: string;
  web_address_url?: string;
};

export type LearningResources = {
  documentlist?: LearningResource[];
  videolist?: LearningResource[];
  audiolist?: LearningResource[];
  webcontentlist?: LearningResource[];
  documentcount?: number | string;
  videocount?: number | string;
  audiocount?: number | string;
  weblinkcount?: number | string;
};

export type ResourcesReply = ApiReply<LearningResources>;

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

/** A class as its teachers see it, with the number of its subjects. */
export type EcontentClass = Choice & {subject_count?: number | string};
export type EcontentClassesReply = ApiReply<{class_arary?: EcontentClass[]}>;

/** Here `subject_count` is the number of the subject's chapters, '' when it has none. */
export type EcontentSubject = Choice & {subject_count?: number | string};
export type EcontentSubjectsReply = ApiReply<{subject_array?: EcontentSubject[]}>;

export type EcontentChapter = {id: Id; name?: string; chapter_no?: Id; description?: string};
export type EcontentChaptersReply = ApiReply<{chapter_arary?: EcontentChapter[]}>;

export type EcontentTopic = LearningSubtopic;
export type EcontentTopicsReply = ApiReply<{topic_array?: EcontentTopic[]}>;

export type EcontentSubtopic = LearningSubtopic;
export type EcontentSubtopicsReply = ApiReply<{subtopic_array?: EcontentSubtopic[]}>;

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
