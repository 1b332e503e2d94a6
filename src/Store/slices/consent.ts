import {createSlice} from '@reduxjs/toolkit';

import type {Choice} from '@/contract/common';
import type {ConsentFormRecord} from '@/contract/consent';

import {operationsOf} from '../operations';

type ConsentState = {
  consentData: ConsentFormRecord[];
  status_array: Choice[];
  /** an answer was given: the list under it loads again */
  isRefresh: boolean;
};

const initialState: ConsentState = {
  consentData: [],
  status_array: [],
  isRefresh: false,
};

const {set} = operationsOf(initialState);

export const consent = createSlice({
  name: 'consent',
  initialState,
  reducers: {
    setConsentData: set('consentData'),
    setstatus_array: set('status_array'),
    setIsRefresh: set('isRefresh'),
  },
});
