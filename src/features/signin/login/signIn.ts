import type {DashboardData} from '@/contract/home';
import {showDialog} from '@/platform/alert';
import {deviceDetails} from '@/platform/device';
import {login} from '@/services/authService';
import {clientOf} from '@/services/enterProfile';
import {isCurrentSession} from '@/services/http/apiClient';
import {storedPushToken} from '@/services/pushToken';
import {fetchDashboardData} from '@/services/studentRecord';
import {appConfig} from '@/settings';
import {enterAccount} from '@/Store/account';
import {identityOf} from '@/Store/linkedProfile';
import {store} from '@/Store/store';

import {noRoom, withAccount, type SignedInAccount} from '../profiles/profileList';

import type {Credentials} from './loginSchema';

/** This app serves students and their parents. */
export const isAdmitted = (usertypeName?: string) =>
  usertypeName === 'Student' || usertypeName === 'Parent';

/** The student's own record completes what the sign-in has told of the account's students. */
const completeProfiles = async (account: SignedInAccount, atSignIn: DashboardData) => {
  const {school, token} = account;
  const reply = await fetchDashboardData(clientOf(school, token)).catch(() => undefined);
  const saved = new Set(store.getState().dashboard.userList.map(identityOf));
  const hasRemoved = withAccount([], atSignIn, account)?.some(each => !saved.has(identityOf(each)));
  if (!isCurrentSession({domain: school.domain, token}) || hasRemoved) {
    return;
  }
  const record = reply?.data;
  const isWhole = account.usertypeName !== 'Parent' || record?.family_array;
  const student = record && isWhole ? record : atSignIn;
  const userList = withAccount([], student, account);
  if (!userList) {
    showDialog({message: noRoom});
  } else if (student === record) {
    store.dispatch(enterAccount({school, token, student, userList}));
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
  const account = {school, token, usertypeName, user_name: userName, user_password: password};
  // Replaced in the same step: somebody else's profiles in the old list would open without a password.
  const userList = withAccount([], student, account) ?? [];
  store.dispatch(
    enterAccount({school, token, student, userList, userName, password, usertypeName}),
  );
  void completeProfiles(account, student);
  return 'entered';
};
