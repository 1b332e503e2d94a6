import {set, slice} from '../slice';

type ConsentState = {
  consentData: unknown[];
  status_array: unknown[];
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
