import {createSlice} from '@reduxjs/toolkit';

import type {AttenderRecord} from '@/contract/campus';

import {operationsOf} from '../operations';

type AttendersState = {
  attenderData: AttenderRecord[];
  loading: boolean;
};

const initialState: AttendersState = {
  attenderData: [],
  loading: true,
};

const {data, set} = operationsOf(initialState);

export const attenders = createSlice({
  name: 'attenders',
  initialState,
  reducers: {
    setattenders: data('attenderData', 'loading'),
    attendersLoading: set('loading'),
  },
});
