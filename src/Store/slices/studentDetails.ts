/*
 * Keeps the section counts and the students of a class. Both lists share one flag, and both
 * loading actions act on it, so while it is raised a reader cannot tell which of the two is
 * awaited.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {DirectoryStudentRecord, SectionCountEntry} from '@/contract/directory';

import {operationsOf} from '../operations';

type StudentDetailsState = {
  studnetDetailsData: SectionCountEntry[];
  classDetailsData: DirectoryStudentRecord[];
  loading: boolean;
};

const initialState: StudentDetailsState = {
  studnetDetailsData: [],
  classDetailsData: [],
  loading: false,
};

const {data, raise} = operationsOf(initialState);

export const studentDetails = createSlice({
  name: 'studentDetails',
  initialState,
  reducers: {
    setStudnetDetails: data('studnetDetailsData', 'loading'),
    setClassDetails: data('classDetailsData', 'loading'),
    setStudnetDetailsLoading: raise('loading'),
    setClassDetailsLoading: raise('loading'),
  },
});
