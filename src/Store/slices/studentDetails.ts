import type {DirectoryStudentRecord, SectionCountEntry} from '@/contract/directory';

import {data, raise, slice} from '../slice';

type StudentDetailsState = {
  studnetDetailsData: SectionCountEntry[];
  classDetailsData: DirectoryStudentRecord[];
  loading: boolean;
};

const initial: StudentDetailsState = {
  studnetDetailsData: [],
  classDetailsData: [],
  loading: false,
};

export const studentDetails = slice('studentDetails', initial, {
  setStudnetDetails: data('studnetDetailsData', 'loading'),
  setClassDetails: data('classDetailsData', 'loading'),
  setStudnetDetailsLoading: raise('loading'),
  setClassDetailsLoading: raise('loading'),
});
