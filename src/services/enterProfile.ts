import {storedPushToken} from './pushToken';
import type {SchoolRecord} from '@/contract/school';
import {deviceDetails} from '@/platform/device';
import {showToast} from '@/platform/toast';
import {enterAccount} from '@/Store/account';
import {identityOf, isSameAccount, type LinkedProfile} from '@/Store/linkedProfile';
import {store} from '@/Store/store';

import {changeUser, login, parentLogin} from './authService';
import {isCurrentSession, sessionContext} from './http/apiClient';
import {createClient, RequestFailure} from './http/createClient';
import {fetchDashboardData} from './studentRecord';

/** Speaks as one account to that account's own school; a refusal there ends no session. */
export const clientOf = (school: SchoolRecord, token?: string) =>
  createClient(() => ({domain: school.domain, token}));

/** A fresh token for a saved profile, by its name and password. */
export const signInAgain = async (profile: LinkedProfile, token?: string) => {
  const {school_info, user_name, user_password: password = ''} = profile;
  const username = user_name.toLowerCase();
  const deviceInfo = await storedPushToken();
  return (await login({username, password, deviceInfo}, clientOf(school_info, token)))?.token;
};

/** A token of the same parent that speaks for another child. */
const moveToChild = async (
  {school_info, studentid}: LinkedProfile,
  asSibling: boolean,
  token?: string,
) => {
  const client = clientOf(school_info, token);
  if (asSibling) {
    return (await changeUser({studentid}, client))?.token;
  }
  const pushToken = await storedPushToken();
  const device = {deviceid: pushToken, regid: pushToken, ...deviceDetails()};
  return (await parentLogin({family_user_student_id: studentid, ...device}, client))?.token;
};

/** The session's token where the profile is the signed-in account's. It outlives a changed password. */
const sessionTokenFor = (profile: LinkedProfile) => {
  const active = store.getState().dashboard.userList.find(({isActiveUser}) => isActiveUser);
  return active && isSameAccount(active, profile) ? sessionContext().token : undefined;
};

/** A refusal leaves another way to try. A school that doesn't answer would let that one wait as long. */
const ifRefused = (failure: RequestFailure) => {
  if (!failure.status) {
    throw failure;
  }
  return undefined;
};

/** The session's new token, and the account's own where the saved one had run out. */
const askForToken = async (
  profile: LinkedProfile,
  asSibling: boolean,
): Promise<{token?: string; renewed?: string}> => {
  const own = sessionTokenFor(profile);
  if (profile.usertypeName !== 'Parent') {
    const signedIn = signInAgain(profile, profile.token);
    return {token: own ? ((await signedIn.catch(ifRefused)) ?? own) : await signedIn};
  }
  if (own && own !== profile.token) {
    const token = await moveToChild(profile, asSibling, own).catch(ifRefused);
    if (token) {
      return {token};
    }
  }
  try {
    return {token: await moveToChild(profile, asSibling, profile.token)};
  } catch (failure) {
    if ((failure as RequestFailure).status !== 401) {
      throw failure;
    }
    const renewed = await signInAgain(profile);
    return {token: await moveToChild(profile, asSibling, renewed), renewed};
  }
};

const askForAccount = async (profile: LinkedProfile, asSibling: boolean) => {
  const {token, renewed} = await askForToken(profile, asSibling);
  const student = token && (await fetchDashboardData(clientOf(profile.school_info, token)))?.data;
  if (!student) {
    throw new RequestFailure('GET', 'student', 200);
  }
  return {token, student, renewed};
};

type Options = {
  /** whether the page that asked is still in front: what is written on another one is this child's */
  isAwaited: () => boolean;
  /** the side menu asks for a parent's child as a sibling */
  asSibling?: boolean;
  /** leaves the list in the step that enters the other profile */
  removed?: LinkedProfile;
};

/**
 * Moves the session to a saved profile: fresh token and student record first, then one step.
 * Rejects when that fails and nothing has changed; false when another session has begun meanwhile,
 * or another page was opened.
 */
export const enterProfile = async (
  profile: LinkedProfile,
  {isAwaited, asSibling = false, removed}: Options,
): Promise<boolean> => {
  const askedBy = sessionContext();
  const account = await askForAccount(profile, asSibling).catch((failure: unknown) => {
    if (isAwaited()) {
      throw failure;
    }
  });
  if (!isCurrentSession(askedBy)) {
    return false;
  }
  if (!account || !isAwaited()) {
    showToast({text: 'You opened another page, so the user was not changed.', kind: 'danger'});
    return false;
  }
  const {renewed, ...entered} = account;
  const userList = store
    .getState()
    .dashboard.userList.filter(saved => !removed || identityOf(saved) !== identityOf(removed))
    .map(saved => (renewed && isSameAccount(saved, profile) ? {...saved, token: renewed} : saved));
  store.dispatch(enterAccount({school: profile.school_info, ...entered, userList}));
  return true;
};
