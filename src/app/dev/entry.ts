import type {DashboardData} from '@/contract/home';
import type {LookupReply} from '@/contract/school';
import type {LoginReply} from '@/contract/signin';
import {openRoute} from '@/navigation/container';
import type {RouteName} from '@/navigation/routes';
import {createClient} from '@/services/http/createClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {enterAccount} from '@/Store/account';
import {auth} from '@/Store/slices/auth';
import {employeeData} from '@/Store/slices/employeeData';
import {persistor, store} from '@/Store/store';

import {appConfig} from '../settings';

/**
 * Opens the browser version at a route, with parameters and a sample user or employee signed in:
 * `?route=CircularListing&params={}&user=student&code=demo&employee=1&server=http://127.0.0.1:4000`,
 * or the same fields in `__TAVLORA_DEV__`. Release builds leave this file out.
 */
type DevEntry = {
  serverUrl?: string;
  route?: string;
  params?: object;
  user?: string;
  code?: string;
  employee?: boolean;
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
    employee: query.has('employee') || undefined,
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

const signIn = async (username: string) => {
  const lookup = createClient(() => ({domain: appConfig.api.host}));
  const schools = await lookup.post<LookupReply>(resolveRoute('school.index'), {
    school_code: wanted.code ?? 'demo',
  });
  const school = schools?.data?.domains?.[0];
  if (!school) {
    throw new Error('The demo school does not answer');
  }
  const client = createClient(() => ({domain: school.domain}));
  const reply = await client.post<LoginReply>(resolveRoute('auth.login'), {
    username,
    password: 'demo1234',
    deviceid: '',
    regid: '',
    os: 'android',
  });
  if (!reply?.token) {
    throw new Error('The sample user was refused');
  }
  const student = (reply.data ?? {}) as DashboardData;
  const usertypeName = reply.usertypeName ?? 'Student';
  const children =
    usertypeName === 'Parent' && student.family_array?.length ? student.family_array : [student];
  store.dispatch(
    enterAccount({
      school,
      token: reply.token,
      student,
      userName: username,
      password: 'demo1234',
      usertypeName,
      userList: children.slice(0, 5).map(child => ({
        classname: child.classname,
        enrollmentno: child.enrollmentno,
        mobileno: child.mobileno,
        sectionname: child.sectionname,
        studentid: child.studentid ?? '',
        studentimage: child.studentimage,
        studentname: child.studentname,
        usertypeName,
        isActiveUser: false,
        school_info: school,
        user_name: username,
        token: reply.token,
        user_password: 'demo1234',
      })),
    }),
  );
};

const signInEmployee = async () => {
  await signIn('teacher');
  store.dispatch(auth.actions.setUsertypeName('Teacher'));
  const record = await fetch(`${appConfig.api.host.replace(/\/$/, '')}/_demo/employee`);
  store.dispatch(employeeData.actions.setEmployeeData(await record.json()));
};

const start = async () => {
  if (wanted.employee) {
    await signInEmployee();
  } else if (wanted.user && wanted.user !== store.getState().auth.userName) {
    await signIn(wanted.user);
  } else if (wanted.user && !store.getState().auth.isLoggedIn) {
    await signIn(wanted.user);
  }
  if (wanted.route) {
    openRoute(wanted.route as RouteName, wanted.params);
  }
};

const whenRestored = () => {
  if (persistor.getState().bootstrapped) {
    stop();
    void start();
  }
};
const stop = persistor.subscribe(whenRestored);
