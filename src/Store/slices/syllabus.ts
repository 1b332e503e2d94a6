/*
 * Keeps the syllabus records with a loading flag that starts raised, so a view that opens before
 * the first request shows as waiting and not as empty.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {SyllabusRecord} from '@/contract/syllabus';

import {operationsOf} from '../operations';

type SyllabusState = {
  syllabusData: SyllabusRecord[];
  loading: boolean;
};

const initialState: SyllabusState = {
  syllabusData: [],
  loading: true,
};

const {data, set} = operationsOf(initialState);

export const syllabus = createSlice({
  name: 'syllabus',
  initialState,
  reducers: {
    setSyllabus: data('syllabusData', 'loading'),
    setSyllabusLoading: set('loading'),
  },
});
