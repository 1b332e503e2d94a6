import {createServer, type IncomingMessage, type Server} from 'node:http';
import type {AddressInfo} from 'node:net';

import {plainReply} from '@/contract/common';
import {appConfig} from '@/settings';
import {auth} from '@/Store/slices/auth';
import {school} from '@/Store/slices/school';
import {store} from '@/Store/store';

import {apiClient} from './apiClient';
import {RequestFailure} from './createClient';

let server: Server;
let domain: string;
let seen: {method?: string; url?: string; headers: IncomingMessage['headers']; body: string}[];
let answer: {status: number; body: string; hold?: Promise<void>};

beforeAll(async () => {
  server = createServer((request, response) => {
    const parts: Buffer[] = [];
    request.on('data', part => parts.push(part));
    request.on('end', async () => {
      const {method, url, headers} = request;
      seen.push({method, url, headers, body: Buffer.concat(parts).toString()});
      const {status, body, hold} = answer;
      await hold;
      response.writeHead(status, {'Content-Type': 'application/json'}).end(body);
    });
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  domain = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => server.close());

const signIn = (at: string, token: string) => {
  store.dispatch(school.actions.setSelectedSchool({id: 1, domain: at}));
  store.dispatch(auth.actions.loginSuccess({token, navigateToChangePassword: false}));
};

beforeEach(() => {
  seen = [];
  answer = {status: 200, body: '{"message":"Successfully"}'};
});

test('a request goes to the selected school with the fixed headers and the token', async () => {
  signIn(`${domain}/s/`, 'abc');
  await apiClient.get('/api/x?newsfor=1,3', plainReply, {name: 'A & B', none: undefined});
  await apiClient.post('api/y', plainReply, {a: 1});
  store.dispatch(auth.actions.logoutSuccess());
  await apiClient.delete('api/z', plainReply);

  expect(seen.map(({method, url}) => `${method} ${url}`)).toEqual([
    'GET /s/api/x?newsfor=1,3&name=A%20%26%20B',
    'POST /s/api/y',
    'DELETE /s/api/z',
  ]);
  expect(seen.map(({headers}) => [headers['connection-type'], headers.authorization])).toEqual([
    ['_read', 'Bearer abc'],
    ['_write', 'Bearer abc'],
    ['_write', undefined],
  ]);
  expect(seen[1]).toMatchObject({
    body: '{"a":1}',
    headers: {
      accept: '*/*',
      'access-control-allow-origin': '*',
      'content-type': 'application/json',
    },
  });
});

test('without a selected school the default server is asked', async () => {
  store.dispatch(school.actions.clearSchoolData());
  appConfig.api.host = domain;
  await apiClient.post('api/schools', plainReply, {});
  expect(seen).toHaveLength(1);
});

test.each(['', 'null'])('an empty body (%j) answers a sending, but no question', async body => {
  signIn(domain, 'abc');
  answer = {status: 200, body};
  await expect(apiClient.post('api/x', plainReply, {})).resolves.toBeUndefined();
  await expect(apiClient.get('api/x', plainReply)).rejects.toMatchObject({status: 200});
  await expect(apiClient.ask('api/x', plainReply)).rejects.toMatchObject({status: 200});
});

test('a refused answer is a failure of a question, with the words of the school', async () => {
  signIn(domain, 'abc');
  answer = {status: 200, body: '{"success":false,"message":"Closed today","data":{"rows":[]}}'};
  await expect(apiClient.post('api/x', plainReply, {})).resolves.toMatchObject({success: false});
  for (const question of [apiClient.get('api/x', plainReply), apiClient.ask('api/x', plainReply)]) {
    await expect(question).rejects.toMatchObject({status: 200, body: {message: 'Closed today'}});
  }
});

test('a failure tells status and body, or neither when no reply came, and never the token', async () => {
  signIn(domain, 'abc');
  answer = {status: 422, body: '{"message":"No"}'};
  const refused = await apiClient.get('api/x', plainReply).catch((error: RequestFailure) => error);
  expect(refused).toMatchObject({status: 422, body: {message: 'No'}});
  answer = {status: 200, body: '<html>Sign in to this network</html>'};
  const misled = await apiClient.get('api/x', plainReply).catch((error: RequestFailure) => error);
  signIn('http://127.0.0.1:1', 'abc');
  const unanswered = await apiClient
    .get('api/x', plainReply)
    .catch((error: RequestFailure) => error);
  for (const failure of [misled, unanswered]) {
    expect(failure).toBeInstanceOf(RequestFailure);
    expect(failure).toMatchObject({status: undefined, body: undefined});
  }
  expect(JSON.stringify([refused, unanswered])).not.toContain('abc');
});

describe('a 401', () => {
  test.each([
    ['ends the session that sent it', () => undefined, false],
    ['leaves a newer session of the same school', () => signIn(domain, 'newer'), true],
    ['leaves the session of another school', () => signIn('http://127.0.0.1:1', 'abc'), true],
  ])('%s', async (_, meanwhile, staysIn) => {
    signIn(domain, 'abc');
    let release = () => undefined as void;
    answer = {status: 401, body: '{}', hold: new Promise(resolve => (release = resolve))};
    const asked = [apiClient.get('api/x', plainReply), apiClient.get('api/y', plainReply)];
    meanwhile();
    release();
    expect((await Promise.allSettled(asked)).map(({status}) => status)).toEqual([
      'rejected',
      'rejected',
    ]);
    expect(store.getState().auth.isLoggedIn).toBe(staysIn);
  });
});
