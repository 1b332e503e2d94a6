import {createSlice} from '@reduxjs/toolkit';

import type {Id} from '@/contract/common';
import type {ChapterCounts, LearningSubject} from '@/contract/elearning';

import {operationsOf} from '../operations';

type ELearningState = {
  subjects: LearningSubject[];
  isSubjectsLoading: boolean;
  chapters: unknown;
  isChaptersLoading: boolean;
  resources: Record<string, unknown>;
  isResourcesLoading: boolean;
  chapterCount: ChapterCounts;
  mainPageResources: unknown[];
  allResources: Record<string, unknown>;
  allResourcesLoading: boolean;
  topicResources: Record<string, unknown>;
  isTopicResourcesLoading: boolean;
  isLodaingChapter: boolean;
  classid: Id;
  subjectid: Id;
  chapterid: Id;
  topicid: Id;
  subtopicid: Id;
};

const initialState: ELearningState = {
  subjects: [],
  isSubjectsLoading: false,
  chapters: [],
  isChaptersLoading: false,
  resources: {},
  isResourcesLoading: false,
  chapterCount: {},
  mainPageResources: [],
  allResources: {},
  allResourcesLoading: false,
  topicResources: {},
  isTopicResourcesLoading: false,
  isLodaingChapter: false,
  classid: '',
  subjectid: '',
  chapterid: '',
  topicid: '',
  subtopicid: '',
};

const {data, set} = operationsOf(initialState);

export const eLearning = createSlice({
  name: 'eLearning',
  initialState,
  reducers: {
    setSubjects: data('subjects', 'isSubjectsLoading'),
    setIsSubjectsLoading: set('isSubjectsLoading'),
    setChapters: data('chapters', 'isChaptersLoading'),
    setIsChaptersLoading: set('isChaptersLoading'),
    setResources: data('resources', 'isResourcesLoading'),
    setIsResourceLoading: set('isResourcesLoading'),
    setChapterCount: set('chapterCount'),
    setMainPageResources: data('mainPageResources', 'isResourcesLoading'),
    setAllResources: data('allResources', 'allResourcesLoading'),
    setAllResourcesLoading: set('allResourcesLoading'),
    setTopicResources: data('topicResources', 'isTopicResourcesLoading'),
    setTopicResourcesLoading: set('isTopicResourcesLoading'),
    setChapterResourcesLoading: set('isLodaingChapter'),
    setClassid: set('classid'),
    setSubjectid: set('subjectid'),
    setChapterId: set('chapterid'),
    setTopicId: set('topicid'),
    setSubTopicId: set('subtopicid'),
  },
});
