import {createSlice} from '@reduxjs/toolkit';

import type {HomeworkRecord} from '@/contract/coursework';

import {operationsOf} from '../operations';

type HomeworkState = {
  homeworkData: HomeworkRecord[];
  homeWorkSeen: Record<string, unknown>;
  submittedHomework: Record<string, unknown>;
  submitHomeworkLoading: boolean;
  /** a new object after each submission, so that lists know of it */
  submitHomework: Record<string, unknown>;
  loading: boolean;
  homeworkDetail: Record<string, unknown>;
  homeworkDetailLoading: boolean;
  isUploadModalVisible: boolean;
  uploadBox: string | null;
};

const initialState: HomeworkState = {
  homeworkData: [],
  homeWorkSeen: {},
  submittedHomework: {},
  submitHomeworkLoading: false,
  submitHomework: {},
  loading: false,
  homeworkDetail: {},
  homeworkDetailLoading: false,
  isUploadModalVisible: false,
  uploadBox: null,
};

const {data, raise, set} = operationsOf(initialState);

export const homework = createSlice({
  name: 'homework',
  initialState,
  reducers: {
    setHomework: data('homeworkData', 'loading'),
    setHomeworkSeen: set('homeWorkSeen'),
    setSubmittedHomework: set('submittedHomework'),
    setSubmitHomeworkLoading: set('submitHomeworkLoading'),
    setSubmitHomework: data('submitHomework', 'submitHomeworkLoading'),
    setHomeworkLoading: raise('loading'),
    setHomeworkDetail: data('homeworkDetail', 'homeworkDetailLoading'),
    setHomeworkDetailLoading: set('homeworkDetailLoading'),
    setUploadModalVisible: set('isUploadModalVisible'),
    setUploadBox: set('uploadBox'),
  },
});
