/*
 * Keeps the SMS history with a loader flag that is already raised at the start, which tells the
 * empty first list from an answer without messages.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {SmsHistoryRecord} from '@/contract/messages';

import {operationsOf} from '../operations';

type SmshistoryState = {
  loader: boolean;
  data: SmsHistoryRecord[];
};

const initialState: SmshistoryState = {
  loader: true,
  data: [],
};

const {data, lower} = operationsOf(initialState);

export const smshistory = createSlice({
  name: 'smshistory',
  initialState,
  reducers: {
    setSmsHistoryLoading: lower('loader'),
    setDataSmsHistory: data('data', 'loader'),
  },
});
