import {getAddUserDomain, getAddUserToken} from '@/services/http/apiClient';
import {createClient, usualHeaders} from '@/services/http/createClient';
import {store} from '@/Store/store';

/** Speaks to the school whose profile is being added, as that profile. Its 401 ends no session. */
export const addProfileApiClient = createClient(
  () => {
    const state = store.getState();
    return {domain: getAddUserDomain(state), token: getAddUserToken(state)};
  },
  undefined,
  method => ({...usualHeaders(method), 'Content-Type': 'application/json'}),
);
