import {createSlice} from '@reduxjs/toolkit';

import type {InfirmaryVisitRecord} from '@/contract/campus';

import {operationsOf} from '../operations';

type InfirmaryState = {
  infirmaryData: InfirmaryVisitRecord[];
  loading: boolean;
};

const initialState: InfirmaryState = {
  infirmaryData: [],
  loading: false,
};

const {data, raise} = operationsOf(initialState);

export const infirmary = createSlice({
  name: 'infirmary',
  initialState,
  reducers: {
    setInfirmary: data('infirmaryData', 'loading'),
    setInfirmaryLoading: raise('loading'),
  },
});
