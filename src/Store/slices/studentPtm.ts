import type {PtmAttendee, StudentPtmRecord} from '@/contract/progress';

import {data, set, slice} from '../slice';

type StudentPtmState = {
  ptmData: StudentPtmRecord[];
  attendByList: PtmAttendee[];
  loading: boolean;
};

const initial: StudentPtmState = {
  ptmData: [],
  attendByList: [],
  loading: true,
};

export const studentPtm = slice('studentPtm', initial, {
  setPtm: data('ptmData', 'loading'),
  setAttendByList: set('attendByList'),
  setPtmLoading: set('loading'),
});
