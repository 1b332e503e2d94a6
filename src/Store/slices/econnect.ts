import type {LiveClassRecord} from '@/contract/liveclasses';

import {data, set, slice} from '../slice';

type EconnectState = {
  econnectData: LiveClassRecord[];
  econnectTodayData: LiveClassRecord[];
  econnectCompletedData: LiveClassRecord[];
  econnectUpcommingData: LiveClassRecord[];
  upcomingEconnectData: LiveClassRecord[];
  loading: boolean;
};

const initial: EconnectState = {
  econnectData: [],
  econnectTodayData: [],
  econnectCompletedData: [],
  econnectUpcommingData: [],
  upcomingEconnectData: [],
  loading: false,
};

export const econnect = slice('econnect', initial, {
  setEconnect: data('econnectData', 'loading'),
  setEconnectTodayData: data('econnectTodayData', 'loading'),
  setEconnectCompletedData: data('econnectCompletedData', 'loading'),
  setEconnectUpcommingData: data('econnectUpcommingData', 'loading'),
  setUpcomingEconnect: data('upcomingEconnectData', 'loading'),
  setEconnectLoading: set('loading'),
});
