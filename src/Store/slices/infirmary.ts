import type {InfirmaryVisitRecord} from '@/contract/campus';

import {data, raise, slice} from '../slice';

type InfirmaryState = {
  infirmaryData: InfirmaryVisitRecord[];
  loading: boolean;
};

const initial: InfirmaryState = {
  infirmaryData: [],
  loading: false,
};

export const infirmary = slice('infirmary', initial, {
  setInfirmary: data('infirmaryData', 'loading'),
  setInfirmaryLoading: raise('loading'),
});
