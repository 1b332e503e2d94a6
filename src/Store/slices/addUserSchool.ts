import type {SchoolRecord} from '@/contract/school';

import {data, empty, set, slice} from '../slice';

type AddUserSchoolState = {
  schoolList: SchoolRecord[];
  isFetchingSchoolsLoading: boolean;
  selectedSchool: SchoolRecord | null;
  token: string | null;
};

const initial: AddUserSchoolState = {
  schoolList: [],
  isFetchingSchoolsLoading: false,
  selectedSchool: null,
  token: null,
};

/** The school whose profile is being added: its address and token serve the add-profile requests only. */
export const addUserSchool = slice('addUserSchool', initial, {
  setSchools: data('schoolList', 'isFetchingSchoolsLoading'),
  setIsFetchingSchoolsLoading: set('isFetchingSchoolsLoading'),
  setSelectedSchool: set('selectedSchool'),
  setToken: set('token'),
  clearSchools: empty('schoolList'),
  clearSelectedSchool: empty('selectedSchool'),
  clearToken: empty('token'),
  clearSchoolData: empty('schoolList', 'selectedSchool', 'token'),
});
