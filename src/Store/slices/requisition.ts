import {set, slice} from '../slice';

type RequisitionState = {
  requisitionArray: unknown[];
  store_array: unknown[];
  status_array: unknown[];
};

const initial: RequisitionState = {
  requisitionArray: [],
  store_array: [],
  status_array: [],
};

export const requisition = slice('requisition', initial, {
  setRequisitionArray: set('requisitionArray'),
  setStore_array: set('store_array'),
  setStatus_array: set('status_array'),
});
