import {createServer, type IncomingMessage} from 'node:http';
import type {AddressInfo} from 'node:net';

import {enterAccount} from '@/Store/account';
import {store} from '@/Store/store';

import {logout} from './logout';

it('forgets the account at once, while the school is told in its name', async () => {
  let hear: (request: IncomingMessage) => void;
  const heard = new Promise<IncomingMessage>(resolve => (hear = resolve));
  const silent = createServer(request => hear(request)).listen(0, '127.0.0.1');
  await new Promise(resolve => silent.once('listening', resolve));
  const domain = `http://127.0.0.1:${(silent.address() as AddressInfo).port}`;
  const student = {studentid: 1, studentprofileid: 1};
  store.dispatch(enterAccount({school: {id: 1, domain}, token: 'secret', student}));

  await logout();
  const {auth, dashboard} = store.getState();
  expect([auth.isLoggedIn, auth.token]).toEqual([false, null]);
  expect([dashboard.dashboardData, dashboard.userList]).toEqual([null, []]);
  const {url, headers} = await heard;
  expect([url, headers.authorization]).toEqual(['/api/mobile/logout', 'Bearer secret']);
  silent.closeAllConnections();
  silent.close();
});
