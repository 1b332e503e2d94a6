import {createSlice} from '@reduxjs/toolkit';

import type {SchoolRecord} from '@/contract/school';

import {operationsOf} from '../operations';

type AddUserSchoolState = {
  schoolList: SchoolRecord[];
  isFetchingSchoolsLoading: boolean;
  selectedSchool: SchoolRecord | null;
  token: string | null;
};

const initialState: AddUserSchoolState = {
  schoolList: [],
  isFetchingSchoolsLoading: false,
  selectedSchool: null,
  token: null,
};

/** The school whose profile is being added: its address and token serve the add-profile requests only. */
const {data, empty, set} = operationsOf(initialState);

export const addUserSchool = createSlice({
  name: 'addUserSchool',
  initialState,
  reducers: {
    setSchools: data('schoolList', 'isFetchingSchoolsLoading'),
    setIsFetchingSchoolsLoading: set('isFetchingSchoolsLoading'),
    setSelectedSchool: set('selectedSchool'),
    setToken: set('token'),
    clearSchools: empty('schoolList'),
    clearSelectedSchool: empty('selectedSchool'),
    clearToken: empty('token'),
    clearSchoolData: empty('schoolList', 'selectedSchool', 'token'),
  },
});
