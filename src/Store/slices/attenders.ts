import type {AttenderRecord} from '@/contract/campus';

import {data, set, slice} from '../slice';

type AttendersState = {
  attenderData: AttenderRecord[];
  loading: boolean;
};

const initial: AttendersState = {
  attenderData: [],
  loading: true,
};

export const attenders = slice('attenders', initial, {
  setattenders: data('attenderData', 'loading'),
  attendersLoading: set('loading'),
});
