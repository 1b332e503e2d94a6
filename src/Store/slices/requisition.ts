/*
 * Holds the approval requisitions and two lists of choices, for store and status. The three are
 * independent: setting the requisitions leaves the choices as they are, and no flag tells whether
 * one of them has been fetched.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {Choice} from '@/contract/common';
import type {ApprovalRequisition} from '@/contract/requisitions';

import {operationsOf} from '../operations';

type RequisitionState = {
  requisitionArray: ApprovalRequisition[];
  store_array: Choice[];
  status_array: Choice[];
};

const initialState: RequisitionState = {
  requisitionArray: [],
  store_array: [],
  status_array: [],
};

const {set} = operationsOf(initialState);

export const requisition = createSlice({
  name: 'requisition',
  initialState,
  reducers: {
    setRequisitionArray: set('requisitionArray'),
    setStore_array: set('store_array'),
    setStatus_array: set('status_array'),
  },
});
