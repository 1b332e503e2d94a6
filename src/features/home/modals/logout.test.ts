import {logoutServices} from '@/services/authService';
import {enterAccount} from '@/Store/account';
import {store} from '@/Store/store';

import {logout} from './logout';

jest.mock('@/services/authService');

const enter = (id: number) =>
  store.dispatch(
    enterAccount({
      school: null,
      token: `token ${id}`,
      student: {studentid: id, studentprofileid: id},
    }),
  );

it('asks the server once and forgets the account whatever it says', async () => {
  enter(1);
  jest.mocked(logoutServices).mockRejectedValueOnce(new Error('no reply'));
  await Promise.all([logout(), logout()]);
  expect(jest.mocked(logoutServices).mock.calls).toEqual([[{studentprofileid: 1, regid: ''}]]);
  const {auth, dashboard} = store.getState();
  expect([auth.isLoggedIn, auth.token]).toEqual([false, null]);
  expect([dashboard.dashboardData, dashboard.userList]).toEqual([null, []]);
});

it('leaves a session alone that began while it ran', async () => {
  enter(1);
  jest.mocked(logoutServices).mockImplementationOnce(async () => {
    enter(2);
    return undefined;
  });
  await logout();
  expect(store.getState().auth).toMatchObject({isLoggedIn: true, token: 'token 2'});
  expect(store.getState().dashboard.dashboardData?.studentid).toBe(2);
});
