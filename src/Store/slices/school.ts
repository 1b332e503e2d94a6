/*
 * Keeps the list of schools, its loading flag and the chosen school, which is null until one is
 * picked. `clearSchoolData` covers the choice and the list together but not the flag, so clearing
 * says nothing about a running fetch.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {SchoolRecord} from '@/contract/school';

import {operationsOf} from '../operations';

type SchoolState = {
  schoolList: SchoolRecord[];
  isFetchingSchoolsLoading: boolean;
  selectedSchool: SchoolRecord | null;
};

const initialState: SchoolState = {
  schoolList: [],
  isFetchingSchoolsLoading: false,
  selectedSchool: null,
};

const {data, empty, set} = operationsOf(initialState);

export const school = createSlice({
  name: 'school',
  initialState,
  reducers: {
    setIsFetchingSchoolsLoading: set('isFetchingSchoolsLoading'),
    setSchools: data('schoolList', 'isFetchingSchoolsLoading'),
    setSelectedSchool: set('selectedSchool'),
    clearSchoolData: empty('selectedSchool', 'schoolList'),
  },
});
