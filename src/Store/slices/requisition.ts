import type {Choice} from '@/contract/common';
import type {ApprovalRequisition} from '@/contract/stafftools';

import {set, slice} from '../slice';

type RequisitionState = {
  requisitionArray: ApprovalRequisition[];
  store_array: Choice[];
  status_array: Choice[];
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
