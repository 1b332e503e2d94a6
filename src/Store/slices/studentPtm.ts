/*
 * Keeps meeting records and a list of attendees. The loading flag starts raised and goes with the
 * records only, so it says nothing about whether the attendees are there yet.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {PtmAttendee, StudentPtmRecord} from '@/contract/meetings';

import {operationsOf} from '../operations';

type StudentPtmState = {
  ptmData: StudentPtmRecord[];
  attendByList: PtmAttendee[];
  loading: boolean;
};

const initialState: StudentPtmState = {
  ptmData: [],
  attendByList: [],
  loading: true,
};

const {data, set} = operationsOf(initialState);

export const studentPtm = createSlice({
  name: 'studentPtm',
  initialState,
  reducers: {
    setPtm: data('ptmData', 'loading'),
    setAttendByList: set('attendByList'),
    setPtmLoading: set('loading'),
  },
});
