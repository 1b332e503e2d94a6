import {afterSystemDialogs} from '@/platform/systemDialogs';
import {afterPopups} from '@/platform/openPopups';
import {appConfig} from '@/settings';
import type {RootState} from '@/Store/reducer';
import {auth} from '@/Store/slices/auth';
import {store} from '@/Store/store';

import {createClient, type Context} from './createClient';

export const getToken = (state: RootState) => state.auth.token ?? '';
export const getIsLoggedIn = (state: RootState) => state.auth.isLoggedIn;
export const getAddUserToken = (state: RootState) => state.addUserSchool.token ?? '';
export const getDomain = (state: RootState) =>
  state.school.selectedSchool?.domain ?? appConfig.api.host;
export const getAddUserDomain = (state: RootState) =>
  state.addUserSchool.selectedSchool?.domain ?? appConfig.api.host;

/** The signed-in account as the store holds it now. */
export const sessionContext = (): Context => {
  const state = store.getState();
  return {domain: getDomain(state), token: getToken(state)};
};

/** Whether a request's account is still the session's: a late reply must not touch a newer one. */
export const isCurrentSession = ({domain, token}: Context) => {
  const now = sessionContext();
  return now.domain === domain && now.token === token;
};

const isSignedInAs = (session: Context) =>
  getIsLoggedIn(store.getState()) && isCurrentSession(session);

/** Signs a session out, unless a newer one has begun meanwhile. Its token counts no longer at once. */
export const endSession = (session: Context) => {
  if (!isSignedInAs(session)) {
    return;
  }
  store.dispatch(auth.actions.dropToken());
  const left = sessionContext();
  afterSystemDialogs(
    () =>
      void afterPopups(
        () => void (isSignedInAs(left) && store.dispatch(auth.actions.logoutSuccess())),
      ),
  );
};

/** The client of every feature: it speaks to the selected school as the signed-in user. */
export const apiClient = createClient(sessionContext, endSession);

/** The same for what began in a session and has to end in its name, whoever is signed in by then. */
export const clientOfSession = (session: Context) => createClient(() => session, endSession);
