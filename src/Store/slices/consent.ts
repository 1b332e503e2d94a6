import type {Choice} from '@/contract/common';
import type {ConsentFormRecord} from '@/contract/consent';

import {set, slice} from '../slice';

type ConsentState = {
  consentData: ConsentFormRecord[];
  status_array: Choice[];
  /** an answer was given: the list under it loads again */
  isRefresh: boolean;
};

const initial: ConsentState = {
  consentData: [],
  status_array: [],
  isRefresh: false,
};

export const consent = slice('consent', initial, {
  setConsentData: set('consentData'),
  setstatus_array: set('status_array'),
  setIsRefresh: set('isRefresh'),
});
