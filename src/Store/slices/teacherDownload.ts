/*
 * Keeps the downloads with a loading flag that starts raised. `downloadLoading` takes the flag's
 * value from its payload, so the caller says whether loading begins or ends.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {DownloadRecord} from '@/contract/media';

import {operationsOf} from '../operations';

type TeacherDownloadState = {
  downloadData: DownloadRecord[];
  loading: boolean;
};

const initialState: TeacherDownloadState = {
  downloadData: [],
  loading: true,
};

const {data, set} = operationsOf(initialState);

export const teacherDownload = createSlice({
  name: 'teacherDownload',
  initialState,
  reducers: {
    setDownload: data('downloadData', 'loading'),
    downloadLoading: set('loading'),
  },
});
