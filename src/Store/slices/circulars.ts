import {createSlice} from '@reduxjs/toolkit';

import type {AcademicSession, CircularRecord} from '@/contract/messages';

import {operationsOf} from '../operations';

type CircularsState = {
  circulars: CircularRecord[];
  loading: boolean;
  sessions: AcademicSession[];
  isShareDownloading: boolean;
  isFileDownloading: boolean;
};

const initialState: CircularsState = {
  circulars: [],
  loading: true,
  sessions: [],
  isShareDownloading: false,
  isFileDownloading: false,
};

const {data, set} = operationsOf(initialState);

export const circulars = createSlice({
  name: 'circulars',
  initialState,
  reducers: {
    setCirculars: data('circulars', 'loading'),
    circularsLoading: set('loading'),
    setSessions: set('sessions'),
    setShareDownloadLoading: set('isShareDownloading'),
    setIsFileDownloading: set('isFileDownloading'),
  },
});
