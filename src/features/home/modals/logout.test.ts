import {createServer, type IncomingMessage, type ServerResponse} from 'node:http';
import type {AddressInfo} from 'node:net';

import {login} from '@/services/authService';
import {enterAccount} from '@/Store/account';
import {store} from '@/Store/store';

import {logout} from './logout';

it('forgets the account at once, while the school is told in its name, before it hears of a sign-in', async () => {
  const heard: [IncomingMessage, ServerResponse][] = [];
  const school = createServer((...exchange) => heard.push(exchange)).listen(0, '127.0.0.1');
  await new Promise(resolve => school.once('listening', resolve));
  const hear = async () => {
    await new Promise(resolve => school.once('request', resolve));
    return heard.at(-1)!;
  };
  const domain = `http://127.0.0.1:${(school.address() as AddressInfo).port}`;
  const student = {studentid: 1, studentprofileid: 1};
  store.dispatch(enterAccount({school: {id: 1, domain}, token: 'secret', student}));

  const leaving = hear();
  await logout();
  const {auth, dashboard} = store.getState();
  expect([auth.isLoggedIn, auth.token]).toEqual([false, null]);
  expect([dashboard.dashboardData, dashboard.userList]).toEqual([null, []]);
  const [{url, headers}, answer] = await leaving;
  expect([url, headers.authorization]).toEqual(['/api/mobile/logout', 'Bearer secret']);

  const entering = login({username: 'next', password: 'x', deviceInfo: ''}).catch(() => undefined);
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(heard).toHaveLength(1);
  const next = hear();
  answer.end();
  expect((await next)[0].url).toBe('/api/mobile/login');
  school.closeAllConnections();
  school.close();
  await entering;
});
