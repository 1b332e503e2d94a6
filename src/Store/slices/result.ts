import {data, set, slice} from '../slice';

type ResultState = {
  resultData: unknown[];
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
