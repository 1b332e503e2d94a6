import {createSlice} from '@reduxjs/toolkit';

import type {LiveClassRecord} from '@/contract/liveclasses';

import {operationsOf} from '../operations';

type EconnectState = {
  econnectData: LiveClassRecord[];
  econnectTodayData: LiveClassRecord[];
  econnectCompletedData: LiveClassRecord[];
  econnectUpcommingData: LiveClassRecord[];
  upcomingEconnectData: LiveClassRecord[];
  loading: boolean;
};

const initialState: EconnectState = {
  econnectData: [],
  econnectTodayData: [],
  econnectCompletedData: [],
  econnectUpcommingData: [],
  upcomingEconnectData: [],
  loading: false,
};

const {data, set} = operationsOf(initialState);

export const econnect = createSlice({
  name: 'econnect',
  initialState,
  reducers: {
    setEconnect: data('econnectData', 'loading'),
    setEconnectTodayData: data('econnectTodayData', 'loading'),
    setEconnectCompletedData: data('econnectCompletedData', 'loading'),
    setEconnectUpcommingData: data('econnectUpcommingData', 'loading'),
    setUpcomingEconnect: data('upcomingEconnectData', 'loading'),
    setEconnectLoading: set('loading'),
  },
});
