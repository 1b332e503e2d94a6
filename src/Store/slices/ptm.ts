/*
 * Holds a list of meeting records and a date as a string, each with its own reducer. Action types
 * begin with `ptmData/`, the name of the slice.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {PtmRecord} from '@/contract/meetings';

import {operationsOf} from '../operations';

type PtmState = {
  ptmData: PtmRecord[];
  ptmDate: string;
};

const initialState: PtmState = {
  ptmData: [],
  ptmDate: '',
};

const {set} = operationsOf(initialState);

export const ptm = createSlice({
  name: 'ptmData',
  initialState,
  reducers: {
    setPtmDataintoDB: set('ptmData'),
    setPtmDateintoDB: set('ptmDate'),
  },
});
