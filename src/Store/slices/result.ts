/*
 * Keeps the result records with a loading flag that starts raised, so that the empty first list is
 * not taken for an answer without results.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {ResultRecord} from '@/contract/progress';

import {operationsOf} from '../operations';

type ResultState = {
  resultData: ResultRecord[];
  loading: boolean;
};

const initialState: ResultState = {
  resultData: [],
  loading: true,
};

const {data, set} = operationsOf(initialState);

export const result = createSlice({
  name: 'result',
  initialState,
  reducers: {
    setResult: data('resultData', 'loading'),
    setResultLoading: set('loading'),
  },
});
