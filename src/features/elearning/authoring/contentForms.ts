import type {ApiReply, Id} from '@/contract/common';

import {
  AddChapter,
  callAddSubTopic,
  callAddTopic,
  ElearningChapterDetails,
  ElearningSubTopicDetails,
  ElearningTopicDetails,
} from './econtentService';

/** What the route of a form is given: where the record stands and, when it exists, what it holds. */
export type ContentFormParams = {
  isEdit: boolean;
  classid?: Id;
  subjectid?: Id;
  chapterid?: Id;
  topicid?: Id;
  id?: Id;
  chapter_no?: Id;
  chapter_name?: string;
  name?: string;
  description?: string;
};

/** What a save has in common at every level. */
type Texts = {name: string; description?: string};

type ContentFormTable = {
  title: (word: string) => string;
  /** under the header, where it is not the title again */
  heading?: string;
  label: string;
  placeholder: string;
  describe: string;
  /** "Add" or "Update" goes before it */
  done: string;
  /** what stands beside it */
  siblings: (
    params: ContentFormParams,
    academicyearid?: Id,
  ) => Promise<readonly {name?: string}[] | undefined>;
  save: (
    texts: Texts,
    params: ContentFormParams,
    more: {chapter_no: string; academicyearids?: Id},
  ) => Promise<ApiReply | undefined>;
};

/** The forms of a chapter, a topic and a subtopic, by their routes. */
export const contentForms: Record<
  'CreateSubjectElearning' | 'AddTopic' | 'AddSubTopic',
  ContentFormTable
> = {
  CreateSubjectElearning: {
    title: () => 'E-Learning',
    heading: 'Add New Chapter',
    label: 'Chapter Name',
    placeholder: 'Enter Chapter Name',
    describe: 'Enter descriptions...',
    done: 'Chapter Successfully',
    siblings: async ({classid = '', subjectid = ''}, academicyearid) =>
      (await ElearningChapterDetails({classid, subjectid, academicyearid})).data?.chapter_arary,
    save: async (texts, {subjectid = '', classid = '', id = ''}, more) =>
      AddChapter({...texts, subjectid, classid, ...more, id}),
  },
  AddTopic: {
    title: word => `${word} Topic`,
    label: 'Topic Name',
    placeholder: 'Enter Topic Name',
    describe: 'Enter description...',
    done: 'Topic Successfully',
    siblings: async ({chapterid = ''}) =>
      (await ElearningTopicDetails(chapterid)).data?.topic_array,
    save: async (texts, {chapterid = '', id = ''}) => callAddTopic({...texts, chapterid, id}),
  },
  AddSubTopic: {
    title: word => `${word} Sub Topic`,
    label: 'Sub Topic',
    placeholder: 'Enter Topic Name',
    describe: 'Enter description...',
    done: 'Subtopic Successfully',
    siblings: async ({topicid = ''}) =>
      (await ElearningSubTopicDetails(topicid)).data?.subtopic_array,
    save: async (texts, {topicid = '', id = ''}) => callAddSubTopic({...texts, topicid, id}),
  },
};
