import {storedPushToken} from './pushToken';
import type {SchoolRecord} from '@/contract/school';
import {deviceDetails} from '@/platform/device';
import {enterAccount} from '@/Store/account';
import {identityOf, type LinkedProfile} from '@/Store/linkedProfile';
import {store} from '@/Store/store';

import {changeUser, login, parentLogin} from './authService';
import {isCurrentSession, sessionContext} from './http/apiClient';
import {createClient, type Client} from './http/createClient';
import {fetchDashboardData} from './studentRecord';

/** Speaks as one account to that account's own school; a refusal there ends no session. */
export const clientOf = (school: SchoolRecord, token?: string) =>
  createClient(() => ({domain: school.domain, token}));

const askForToken = async (profile: LinkedProfile, asSibling: boolean, client: Client) => {
  const {studentid, user_name, user_password = ''} = profile;
  const pushToken = await storedPushToken();
  if (profile.usertypeName !== 'Parent') {
    const username = user_name.toLowerCase();
    return login({username, password: user_password, deviceInfo: pushToken}, client);
  }
  if (asSibling) {
    return changeUser({studentid}, client);
  }
  const device = {deviceid: pushToken, regid: pushToken, ...deviceDetails()};
  return parentLogin({family_user_student_id: studentid, ...device}, client);
};

type Options = {
  /** the side menu asks for a parent's child as a sibling */
  asSibling?: boolean;
  /** leaves the list in the step that enters the other profile */
  removed?: LinkedProfile;
};

/**
 * Moves the session to a saved profile: fresh token and student record first, then one step.
 * Rejects when that fails and nothing has changed; false when another session has begun meanwhile.
 */
export const enterProfile = async (
  profile: LinkedProfile,
  {asSibling = false, removed}: Options = {},
): Promise<boolean> => {
  const askedBy = sessionContext();
  const school = profile.school_info;
  const token = (await askForToken(profile, asSibling, clientOf(school, profile.token)))?.token;
  const student = token && (await fetchDashboardData(clientOf(school, token)))?.data;
  if (!student) {
    throw new Error('The school sent no student');
  }
  if (!isCurrentSession(askedBy)) {
    return false;
  }
  const {userList} = store.getState().dashboard;
  const kept = userList.filter(saved => !removed || identityOf(saved) !== identityOf(removed));
  store.dispatch(enterAccount({school, token, student, userList: kept}));
  return true;
};
