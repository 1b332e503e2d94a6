import {data, raise, slice} from '../slice';

type StudentDetailsState = {
  studnetDetailsData: unknown[];
  classDetailsData: unknown[];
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
