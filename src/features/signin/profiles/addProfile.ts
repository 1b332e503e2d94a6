import {reasonOf} from '@/lib/failureText';
import {login} from '@/services/authService';
import {isCurrentSession, sessionContext} from '@/services/http/apiClient';
import {storedPushToken} from '@/services/pushToken';
import {fetchDashboardData} from '@/services/studentRecord';
import {enterAccount} from '@/Store/account';
import {addUserSchool} from '@/Store/slices/addUserSchool';
import {dashboard} from '@/Store/slices/dashboard';
import {store} from '@/Store/store';

import {emptyReply} from '../login/failures';
import type {Credentials} from '../login/loginSchema';
import {isAdmitted} from '../login/signIn';
import {addProfileApiClient} from './addProfileApiClient';
import {noRoom, withAccount, withSignIn} from './profileList';

const {clearToken, setToken} = addUserSchool.actions;
const {setUserList} = dashboard.actions;

const leftPage = 'You opened another page, so the user was not added.';

/**
 * Saves a further account's students on the phone and enters that account, while the page that asked
 * is in front. Until everything about it is known, the session and who is on the list stay as they were.
 * Resolves with what the user has to be told, or with nothing when a profile was added.
 */
export const addProfile = async (
  {username, password}: Credentials,
  isAwaited: () => boolean,
): Promise<string | undefined> => {
  const askedBy = sessionContext();
  const school = store.getState().addUserSchool.selectedSchool;
  if (!school) {
    return;
  }
  let refusal = 'Invalid Username and Password';
  try {
    // A token of an earlier try may be another branch's.
    store.dispatch(clearToken());
    const deviceInfo = await storedPushToken();
    const body = {username: username.toLowerCase(), password, deviceInfo};
    const {token, usertypeName = ''} = (await login(body, addProfileApiClient)) ?? {};
    if (usertypeName && !isAdmitted(usertypeName)) {
      return 'You can login with student and parent credientials only.';
    }
    if (!token) {
      return emptyReply;
    }
    refusal = 'Something went wrong. Please try again after some time';
    store.dispatch(setToken(token));
    const account = {school, token, usertypeName, user_name: username, user_password: password};
    // Whatever comes of the rest: with what the school has just taken, known children open again.
    store.dispatch(setUserList(withSignIn(store.getState().dashboard.userList, account)));
    const student = (await fetchDashboardData(addProfileApiClient))?.data;
    if (!student || !isCurrentSession(askedBy)) {
      return refusal;
    }
    if (!isAwaited()) {
      return leftPage;
    }
    const saved = store.getState().dashboard.userList;
    const userList = withAccount(saved, student, account);
    if (!userList) {
      return noRoom;
    }
    store.dispatch(enterAccount({school, token, student, userList}));
    return userList.length > saved.length ? undefined : 'This user is already added';
  } catch (failure) {
    return reasonOf(failure, refusal);
  }
};
