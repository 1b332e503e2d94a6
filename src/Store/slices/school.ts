import type {SchoolRecord} from '@/contract/school';

import {data, empty, set, slice} from '../slice';

type SchoolState = {
  schoolList: SchoolRecord[];
  isFetchingSchoolsLoading: boolean;
  selectedSchool: SchoolRecord | null;
};

const initial: SchoolState = {
  schoolList: [],
  isFetchingSchoolsLoading: false,
  selectedSchool: null,
};

export const school = slice('school', initial, {
  setIsFetchingSchoolsLoading: set('isFetchingSchoolsLoading'),
  setSchools: data('schoolList', 'isFetchingSchoolsLoading'),
  setSelectedSchool: set('selectedSchool'),
  clearSchoolData: empty('selectedSchool', 'schoolList'),
});
