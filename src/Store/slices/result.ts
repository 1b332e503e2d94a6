import type {ResultRecord} from '@/contract/progress';

import {data, set, slice} from '../slice';

type ResultState = {
  resultData: ResultRecord[];
  loading: boolean;
};

const initial: ResultState = {
  resultData: [],
  loading: true,
};

export const result = slice('result', initial, {
  setResult: data('resultData', 'loading'),
  setResultLoading: set('loading'),
});
