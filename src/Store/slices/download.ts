import {createSlice} from '@reduxjs/toolkit';

import type {DownloadRecord} from '@/contract/media';

import {operationsOf} from '../operations';

type DownloadState = {
  downloadData: DownloadRecord[];
  loading: boolean;
};

const initialState: DownloadState = {
  downloadData: [],
  loading: true,
};

const {data, set} = operationsOf(initialState);

export const download = createSlice({
  name: 'download',
  initialState,
  reducers: {
    setDownload: data('downloadData', 'loading'),
    downloadLoading: set('loading'),
  },
});
