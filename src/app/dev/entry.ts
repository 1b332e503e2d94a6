import dayjs from 'dayjs';

import {employeeRecord} from '@/contract/employee';
import type {DashboardData} from '@/contract/home';
import {fetchSchools} from '@/features/signin/lookup/schoolService';
import {withAccount} from '@/features/signin/profiles/profileList';
import {openRoute} from '@/navigation/container';
import type {PlainRoute} from '@/navigation/params';
import {login} from '@/services/authService';
import {clientOf} from '@/services/enterProfile';
import {createClient} from '@/services/http/createClient';
import {appConfig, buildSettings} from '@/settings';
import {enterAccount} from '@/Store/account';
import {mostProfiles} from '@/Store/linkedProfile';
import {auth} from '@/Store/slices/auth';
import {employeeData} from '@/Store/slices/employeeData';
import {persistor, store} from '@/Store/store';

import {enlargeLetters} from './letters';

/**
 * Opens the browser version at a route, with parameters and a sample user or employee signed in:
 * `?route=CircularListing&params={}&user=student&code=demo&server=http://127.0.0.1:4000`,
 * or the same fields in `__TAVLORA_DEV__`; `&employee` signs a teacher in, `&employee=Admin` an
 * administrator. `&letters=2` shows all letters twice as large. Release builds leave this file out.
 */
type DevEntry = {
  serverUrl?: string;
  route?: string;
  params?: object;
  user?: string;
  code?: string;
  employee?: 'Teacher' | 'Admin';
  letters?: string;
};

const fromAddress = (): DevEntry => {
  const search = typeof window === 'undefined' ? '' : (window.location?.search ?? '');
  const query = new URLSearchParams(search);
  const text = (name: string) => query.get(name) ?? undefined;
  const params = text('params');
  return {
    serverUrl: text('server'),
    route: text('route'),
    params: params ? (JSON.parse(params) as object) : undefined,
    user: text('user'),
    code: text('code'),
    letters: text('letters'),
    employee: query.has('employee')
      ? query.get('employee') === 'Admin'
        ? 'Admin'
        : 'Teacher'
      : undefined,
  };
};

const given = (globalThis as {__TAVLORA_DEV__?: DevEntry}).__TAVLORA_DEV__ ?? {};
const wanted: DevEntry = {
  ...given,
  ...Object.fromEntries(Object.entries(fromAddress()).filter(([, value]) => value !== undefined)),
};

if (wanted.serverUrl) {
  appConfig.api.host = wanted.serverUrl;
}

// The demo school has the pictures of its films, and stands in for the service for places.
buildSettings.filmPictureServerUrl = appConfig.api.host;
buildSettings.mapsServiceUrl = appConfig.api.host;
buildSettings.mapsServiceKey = 'demo-maps-key';

if (wanted.letters) {
  enlargeLetters(Number(wanted.letters));
}

const password = 'demo1234';

const signIn = async (username: string) => {
  const lookup = createClient(() => ({domain: appConfig.api.host}));
  const found = await fetchSchools({school_code: wanted.code ?? 'demo'}, lookup);
  const school = found?.data?.domains?.[0];
  if (!school) {
    throw new Error('The demo school does not answer');
  }
  const reply = await login({username, password, deviceInfo: ''}, clientOf(school));
  if (!reply?.token) {
    throw new Error('The sample user was refused');
  }
  const {token, usertypeName = 'Student'} = reply;
  const student = (reply.data ?? {}) as DashboardData;
  const account = {school, token, usertypeName, user_name: username, user_password: password};
  const family_array = student.family_array?.slice(0, mostProfiles);
  const userList = withAccount([], {...student, family_array}, account);
  store.dispatch(
    enterAccount({school, token, student, userList, userName: username, password, usertypeName}),
  );
};

const control = (name: string, init?: RequestInit) =>
  fetch(`${appConfig.api.host.replace(/\/$/, '')}/_demo/${name}`, init);

/** The demo school goes by this phone's clock, whatever its zone and day. */
const shareClock = () =>
  control('clock', {
    method: 'POST',
    headers: {'content-type': 'application/json'},
    body: JSON.stringify({shown: dayjs().format('YYYY-MM-DDTHH:mm:ss')}),
  }).catch(() => undefined);

const signInEmployee = async (role: 'Teacher' | 'Admin') => {
  await signIn('teacher');
  store.dispatch(auth.actions.setUsertypeName(role));
  const answer = await control(`employee?role=${role}`);
  store.dispatch(employeeData.actions.setEmployeeData(employeeRecord(await answer.json()) ?? {}));
};

const isSignedIn = (user: string) => {
  const {isLoggedIn, userName} = store.getState().auth;
  return isLoggedIn && userName === user;
};

const start = async () => {
  await shareClock();
  if (wanted.employee) {
    await signInEmployee(wanted.employee);
  } else if (wanted.user && !isSignedIn(wanted.user)) {
    await signIn(wanted.user);
  }
  if (wanted.route) {
    openRoute(wanted.route as PlainRoute, wanted.params);
  }
};

const whenRestored = () => {
  if (persistor.getState().bootstrapped) {
    stop();
    void start();
  }
};
const stop = persistor.subscribe(whenRestored);
