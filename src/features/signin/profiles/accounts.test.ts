import {waitFor} from '@testing-library/react-native';

import {showToast} from '@/platform/toast';
import {enterProfile} from '@/services/enterProfile';
import {appConfig} from '@/settings';
import {addUserSchool} from '@/Store/slices/addUserSchool';
import {auth} from '@/Store/slices/auth';
import {dashboard} from '@/Store/slices/dashboard';
import {school} from '@/Store/slices/school';
import {store} from '@/Store/store';

import {startDemoSchool, type DemoSchool} from '../../../../demo-school/server';
import {loginFailure} from '../login/failures';
import {signIn} from '../login/signIn';
import {fetchSchools} from '../lookup/schoolService';
import {changeOwnPassword} from '../passwords/changeOwnPassword';

import {addProfile} from './addProfile';
import {addProfileApiClient} from './addProfileApiClient';

jest.mock('@/platform/toast');

let server: DemoSchool;
beforeEach(async () => {
  server = await startDemoSchool();
  appConfig.api.host = server.url;
});
afterEach(() => server.stop());

const password = 'demo1234';
const isAwaited = () => true;
const profiles = () => store.getState().dashboard.userList;
const active = () => profiles().filter(({isActiveUser}) => isActiveUser);

const schoolOf = async (school_code: string) => {
  store.dispatch(addUserSchool.actions.clearSchoolData());
  const reply = await fetchSchools({school_code}, addProfileApiClient);
  return reply!.data!.domains![0]!;
};

const signInAt = async (code: string, username: string) => {
  store.dispatch(school.actions.setSelectedSchool(await schoolOf(code)));
  await signIn({username, password});
};

const addFrom = async (code: string, username: string, typed = password) => {
  store.dispatch(addUserSchool.actions.setSelectedSchool(await schoolOf(code)));
  return addProfile({username, password: typed}, isAwaited);
};

it('adds, enters and leaves children of two schools without mixing their accounts', async () => {
  await signInAt('demo', 'Student');
  await waitFor(() => expect(profiles()).toHaveLength(1));
  const before = store.getState();

  expect(await addFrom('group', 'student', 'wrong')).toBe('Invalid Username and Password');
  server.trouble({path: 'api/mobile/login', kind: 'refused'});
  expect(await addFrom('group', 'student')).toBe('Invalid Username and Password');
  server.trouble({path: 'api/mobile/studentdashboarddata', kind: 'cut'});
  expect(await addFrom('group', 'student')).toMatch(/^Cannot connect to the server/);
  expect(store.getState()).toMatchObject({auth: before.auth, school: before.school});
  expect(profiles()).toEqual(before.dashboard.userList);

  // The two children carry the same number at their schools.
  expect(await addFrom('group', 'student')).toBeUndefined();
  expect(await addFrom('group', 'student')).toBe('This user is already added');
  const [first, second] = profiles();
  expect(first!.studentid).toBe(second!.studentid);
  expect(active()).toEqual([second]);

  // Whoever reads the store at any moment finds token, school and student of one account.
  const seen = new Set<string>();
  const stop = store.subscribe(() => {
    const {auth: session, school: place, dashboard} = store.getState();
    seen.add(
      [session.token, place.selectedSchool?.domain, dashboard.dashboardData?.enrollmentno].join(),
    );
  });
  server.trouble({path: 'api/mobile/login', kind: 'status', status: 401});
  await expect(enterProfile(first!, {isAwaited})).rejects.toThrow('401');
  expect(seen.size).toBe(0);
  await enterProfile(first!, {isAwaited, removed: second});
  stop();
  expect(seen.size).toBe(1);
  expect(store.getState().dashboard.dashboardData?.enrollmentno).toBe('GV-1001');
  expect(profiles()).toEqual([{...first, isActiveUser: true}]);
  // Whoever is signed in stays so, also where the saved password counts no longer.
  server.trouble({path: 'api/mobile/login', kind: 'status', status: 422});
  expect(await enterProfile(first!, {isAwaited})).toBe(true);
  expect(server.mixups()).toEqual([]);
});

it('tells why the school refuses a sign-in, also with status 200', async () => {
  server.trouble({path: 'api/mobile/login', kind: 'refused', message: 'Closed today'});
  const failure: unknown = await signInAt('demo', 'student').catch(error => error);
  expect(loginFailure(failure)).toEqual({messages: {}, toast: 'Closed today'});
});

it('enters a sibling after the saved token has run out', async () => {
  await signInAt('demo', 'parent');
  await waitFor(() => expect(profiles()).toHaveLength(3));
  const expired = profiles()[1]!;
  server.trouble({path: 'api/mobile/familyUserSwitch', kind: 'status', status: 401});
  await enterProfile(expired, {isAwaited});
  expect(active()).toMatchObject([{studentid: expired.studentid}]);
  const [token, ...others] = profiles().map(profile => profile.token);
  expect(token).not.toBe(expired.token);
  expect(others).toEqual([token, token]);
});

/** On another device, which also ends this phone's sign-ins, but not its session. */
const changeElsewhere = async (username: string, fresh: string) => {
  const {domain} = await schoolOf('demo');
  const send = async (path: string, token: string | undefined, body: object) => {
    const headers = {'Content-Type': 'application/json', Authorization: `Bearer ${token}`};
    const request = {method: 'POST', headers, body: JSON.stringify(body)};
    return (await fetch(`${domain}/api/mobile/${path}`, request)).json() as Promise<{
      token?: string;
    }>;
  };
  const {token} = await send('login', undefined, {username, password, deviceInfo: ''});
  await send('changepassword', token, {old_password: password, password: fresh});
  for (const saved of profiles().filter(({user_name}) => user_name === username)) {
    await send('logout', saved.token, {studentprofileid: '', regid: ''});
  }
};
const switches = () => server.requests().filter(({path}) => /familyUserSwitch|login/.test(path));

it('opens the children of a parent whose password was changed elsewhere', async () => {
  await signInAt('demo', 'parent');
  await waitFor(() => expect(profiles()).toHaveLength(3));
  await enterProfile(profiles()[1]!, {isAwaited});
  await changeElsewhere('parent', 'fresh-start1');
  const before = switches().length;
  server.trouble({path: 'api/mobile/familyUserSwitch', kind: 'cut'});
  await expect(enterProfile(profiles()[2]!, {isAwaited})).rejects.toThrow('no reply');
  expect(await enterProfile(profiles()[2]!, {isAwaited})).toBe(true);
  expect(switches()).toHaveLength(before + 2);

  // Another account's session can't help, and the old password is refused until the new one is known.
  await addFrom('group', 'parent');
  await addFrom('group', 'student');
  const other = profiles()[3]!;
  await expect(enterProfile(profiles()[0]!, {isAwaited})).rejects.toThrow('422');
  expect(await addFrom('demo', 'Parent', 'fresh-start1')).toMatch(/^Please remove/);
  expect(await enterProfile(profiles()[0]!, {isAwaited})).toBe(true);
  expect(profiles()[3]).toEqual({...other, isActiveUser: false});
  expect(server.mixups()).toEqual([]);
});

it("leaves a child's own account as it is when its parent is added", async () => {
  await signInAt('demo', 'parent');
  await waitFor(() => expect(profiles()).toHaveLength(3));
  const own = {...profiles()[0]!, user_name: 'aarav', usertypeName: 'Student', token: 'own'};
  store.dispatch(dashboard.actions.setUserList([own]));
  expect(await addFrom('demo', 'parent')).toBeUndefined();
  expect(profiles()).toMatchObject([own, {user_name: 'parent'}, {user_name: 'parent'}]);
});

it('changes no account under a page that was opened meanwhile', async () => {
  await signInAt('demo', 'parent');
  await waitFor(() => expect(profiles()).toHaveLength(3));
  const before = store.getState();
  const hasLeft = () => false;
  expect(await enterProfile(profiles()[1]!, {isAwaited: hasLeft})).toBe(false);
  expect(showToast).toHaveBeenCalledTimes(1);
  store.dispatch(addUserSchool.actions.setSelectedSchool(await schoolOf('group')));
  expect(await addProfile({username: 'student', password}, hasLeft)).toMatch(/not added/);
  expect(store.getState()).toMatchObject({auth: before.auth, dashboard: before.dashboard});
});

it('a changed password opens the saved profiles, also when its answers were lost', async () => {
  await signInAt('group', 'student');
  await addFrom('demo', 'student');
  const [other, own] = profiles();
  const change = () =>
    changeOwnPassword({oldPassword: password, password: 'fresh-start1 ', passwordConfirmation: ''});
  server.trouble({path: 'api/mobile/changepassword', kind: 'lost'});
  server.trouble({path: 'api/mobile/login', kind: 'cut'});
  await expect(change()).rejects.toThrow('no reply');
  expect(profiles()).toEqual([other, own]);
  await change(); // refused by now, since the school goes by the new password
  expect(profiles()).toEqual([other, {...own, user_password: 'fresh-start1'}]);
  await enterProfile(other!, {isAwaited});
  expect(await enterProfile(profiles()[1]!, {isAwaited})).toBe(true);
});

it('has room for five children', async () => {
  await signInAt('demo', 'parent');
  await waitFor(() => expect(profiles()).toHaveLength(3));
  expect(await addFrom('group', 'parent')).toBe('Please remove already added user first');
  expect(await addFrom('group', 'single')).toBeUndefined();
  expect(profiles()).toHaveLength(4);
});

it('drops a profile list that arrives after the sign-out', async () => {
  store.dispatch(auth.actions.logoutSuccess());
  server.trouble({path: 'api/mobile/studentdashboarddata', kind: 'slow', ms: 300});
  await signInAt('city', 'student');
  store.dispatch(auth.actions.logoutSuccess());
  const atSignOut = profiles();
  await new Promise(resolve => setTimeout(resolve, 600));
  expect(store.getState().auth.isLoggedIn).toBe(false);
  expect(profiles()).toBe(atSignOut);
});

it('keeps no profile of an earlier user, whatever follows the next sign-in', async () => {
  await signInAt('demo', 'student');
  store.dispatch(auth.actions.logoutSuccess());
  server.trouble({path: 'api/mobile/studentdashboarddata', kind: 'cut', times: 'all'});
  await signInAt('demo', 'family');
  expect(profiles()).toEqual([]);

  store.dispatch(auth.actions.logoutSuccess());
  await signInAt('demo', 'parent');
  expect(profiles().map(({user_name}) => user_name)).toEqual(['parent', 'parent', 'parent']);
  expect(active()).toHaveLength(1);
});
