import {createServer, type IncomingMessage, type Server} from 'node:http';
import type {AddressInfo} from 'node:net';

import {plainReply} from '@/contract/common';
import {appConfig} from '@/settings';
import {auth} from '@/Store/slices/auth';
import {school} from '@/Store/slices/school';
import {store} from '@/Store/store';

import {transferForm, uploadForm, type FormPart} from './uploadForm';

jest.mock('@/platform/smallerPicture', () => ({
  smallerPicture: async (file: {type?: string}, {longestSide}: {longestSide: number}) =>
    file.type?.startsWith('image/') ? {...file, uri: `data:,${'x'.repeat(longestSide)}`} : file,
}));

type Received = {url?: string; headers: IncomingMessage['headers']; parts: string[]};

let server: Server;
let received: Received;
let status = 200;
let isSilent = false;
/** The longest part that the school's web server takes. */
let limit = Infinity;
beforeAll(done => {
  server = createServer((request, response) => {
    const chunks: Buffer[] = [];
    request.on('data', chunk => chunks.push(chunk));
    request.on('end', () => {
      const boundary = /boundary=(.+)/.exec(request.headers['content-type'] ?? '')?.[1];
      const parts = Buffer.concat(chunks).toString().split(`--${boundary}`).slice(1, -1);
      received = {url: request.url, headers: request.headers, parts};
      if (isSilent) {
        return;
      }
      if (parts.some(part => part.length > limit)) {
        response.writeHead(413, {'content-type': 'text/html'}).end('<h1>Too large</h1>');
        return;
      }
      response.writeHead(status, {'content-type': 'application/json'}).end('{"message":"Saved"}');
    });
  }).listen(0, '127.0.0.1', () => {
    const domain = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
    store.dispatch(school.actions.setSelectedSchool({id: 1, domain}));
    store.dispatch(auth.actions.loginSuccess({token: 'secret', navigateToChangePassword: false}));
    done();
  });
});
afterAll(done => {
  server.close(done);
  server.closeAllConnections();
});

const photo = {
  id: 0,
  size: 5,
  name: 'क photo.png',
  type: 'image/png',
  uri: 'data:image/png;base64,cGl4ZWw=',
};
const parts: FormPart[] = [
  ['file', photo],
  ['id', 7],
  ['file', {...photo, name: 'b.pdf', type: 'application/pdf'}],
  ['comment', 'नमस्ते'],
];
const names = () => received.parts.map(part => /name="(\w+)"/.exec(part)?.[1]);

it('sends the parts in the order given, files with name and type', async () => {
  await expect(uploadForm('api/save', plainReply, parts)).resolves.toEqual({message: 'Saved'});
  expect(names()).toEqual(['file', 'id', 'file', 'comment']);
  expect(received.parts[0]).toMatch(
    /filename="क photo.png"\r\nContent-Type: image\/png\r\n\r\npixel\r\n/,
  );
  expect(received.parts[3]).toMatch(/\r\n\r\nनमस्ते\r\n/);
});

it.each([uploadForm, transferForm])(
  'takes fields in the address, an empty file under its name, and nothing to attach at all',
  async send => {
    const query = {remark: 'A&B = 50 % #1', id: 7};
    await send('api/save?', plainReply, [['file', {name: 'Upload file'}]], {query});
    const address = new URL(received.url!, 'http://school');
    expect(Object.fromEntries(address.searchParams)).toEqual({remark: 'A&B = 50 % #1', id: '7'});
    expect(received.parts[0]).toMatch(/filename="Upload file"\r\n.*\r\n\r\n\r\n/);
    await send('api/save', plainReply, [], {query});
    expect(received).toMatchObject({url: expect.stringContaining('remark='), parts: []});
    expect(received.headers['content-type'] ?? '').not.toContain('multipart');
  },
);

it.each([uploadForm, transferForm])(
  'sends a form that is too large again with smaller pictures, if there are any',
  async send => {
    const large = {...photo, uri: `data:,${'x'.repeat(9000)}`};
    const [, ...others] = parts;
    const sendLarge = (options?: {isDivisible: boolean}) =>
      send('api/save', plainReply, [['file', large], ...others], options);
    for (const side of [2000, 1400]) {
      limit = side + 200;
      await expect(sendLarge()).resolves.toBeTruthy();
      expect(names()).toEqual(['file', 'id', 'file', 'comment']);
      expect(/x+/.exec(received.parts[0]!.split('\r\n\r\n')[1]!)?.[0]).toHaveLength(side);
    }
    await expect(sendLarge({isDivisible: true})).rejects.toMatchObject({status: 413});
    const single: FormPart[] = [
      ['file', large],
      ['id', 7],
    ];
    await expect(send('api/save', plainReply, single, {isDivisible: true})).resolves.toBeTruthy();
    const report: FormPart = ['file', {...large, type: 'application/pdf'}];
    await expect(send('api/save', plainReply, [report])).rejects.toMatchObject({status: 413});
    limit = Infinity;
  },
);

it('transfers a form as the user; a refusal tells why and leaves the session', async () => {
  await expect(transferForm('/api/save', plainReply, parts)).resolves.toEqual({message: 'Saved'});
  expect(names()).toEqual(['file', 'id', 'file', 'comment']);
  expect(received.headers.authorization).toBe('Bearer secret');
  expect(received.headers).not.toHaveProperty('connection-type');
  status = 401;
  const failure = {status: 401, body: {message: 'Saved'}};
  await expect(transferForm('/api/save', plainReply, parts)).rejects.toMatchObject(failure);
  expect(store.getState().auth.isLoggedIn).toBe(true);
});

it.each([uploadForm, transferForm])(
  'tells how much has left, and gives up when nobody answers or the user cancels',
  async send => {
    isSilent = true;
    const cancelling = new AbortController();
    const cancelSoon = () => setTimeout(() => cancelling.abort(), 100);
    const onProgress = jest.fn((sent: number) => void (sent === 1 && cancelSoon()));
    appConfig.api.timeout = 60_000;
    const {signal} = cancelling;
    const cancelled = [parts, []].map(some =>
      send('api/save', plainReply, some, {onProgress, signal}),
    );
    for (const sending of cancelled) {
      await expect(sending).rejects.toThrow('POST api/save: no reply');
    }
    expect(onProgress).toHaveBeenLastCalledWith(1);
    appConfig.api.timeout = 100;
    await expect(send('api/save', plainReply, parts)).rejects.toThrow('POST api/save: no reply');
  },
);
