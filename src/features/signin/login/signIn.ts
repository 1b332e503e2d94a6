import {appConfig} from '@/settings';
import {showAlert} from '@/platform/alert';
import {deviceDetails} from '@/platform/device';
import {login} from '@/services/authService';
import {clientOf} from '@/services/enterProfile';
import {isCurrentSession} from '@/services/http/apiClient';
import {storedPushToken} from '@/services/pushToken';
import {fetchDashboardData} from '@/services/studentRecord';
import {enterAccount} from '@/Store/account';
import {store} from '@/Store/store';

import {noRoom, withAccount, type SignedInAccount} from '../profiles/profileList';

import type {Credentials} from './loginSchema';

/** This app serves students and their parents. */
export const isAdmitted = (usertypeName?: string) =>
  usertypeName === 'Student' || usertypeName === 'Parent';

/** Saves the account's students on the phone, in place of those of earlier sign-ins. */
const saveProfiles = async (account: SignedInAccount) => {
  const {school, token} = account;
  const reply = await fetchDashboardData(clientOf(school, token)).catch(() => undefined);
  const student = reply?.data;
  const isUnknown = account.usertypeName === 'Parent' && !student?.family_array;
  if (!student || isUnknown || !isCurrentSession({domain: school.domain, token})) {
    return;
  }
  const userList = withAccount([], student, account);
  if (userList) {
    store.dispatch(enterAccount({school, token, student, userList}));
  } else {
    showAlert({message: noRoom});
  }
};

/** Signs in at the chosen school. Rejects when the school refuses. */
export const signIn = async ({
  username,
  password,
}: Credentials): Promise<'entered' | 'otherRole' | 'noAnswer'> => {
  const school = store.getState().school.selectedSchool ?? {id: '', domain: appConfig.api.host};
  const userName = username.toLowerCase();
  const pushToken = await storedPushToken();
  const device = {deviceid: pushToken, regid: pushToken, ...deviceDetails()};
  const reply = await login({username: userName, password, ...device});
  if (reply && !isAdmitted(reply.usertypeName)) {
    return 'otherRole';
  }
  const {token, data: student, usertypeName = ''} = reply ?? {};
  if (!token || !student) {
    return 'noAnswer';
  }
  store.dispatch(enterAccount({school, token, student, userName, password, usertypeName}));
  void saveProfiles({school, token, usertypeName, user_name: userName, user_password: password});
  return 'entered';
};
