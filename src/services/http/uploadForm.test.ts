import {createServer, type IncomingMessage, type Server} from 'node:http';
import type {AddressInfo} from 'node:net';

import {plainReply} from '@/contract/common';
import type {FileToSend} from '@/platform/formFile';
import type {Smallness} from '@/platform/smallPicture';
import {appConfig} from '@/settings';
import {auth} from '@/Store/slices/auth';
import {school} from '@/Store/slices/school';
import {store} from '@/Store/store';

import {transferForm, uploadForm, type FormPart} from './uploadForm';

const kilobytes = (count: number) => `data:,${'x'.repeat(count * 1000)}`;
/** As pictures do: a photo gets much smaller, what is transparent less so. */
const mockShrink = jest.fn((type: string | undefined, side: number) =>
  kilobytes(type === 'image/jpeg' ? side * 0.4 : side * 2),
);
jest.mock('@/platform/smallerPicture', () => ({
  smallerPicture: async (file: FileToSend, {largeFile, shorterSide}: Smallness) =>
    file.type?.startsWith('image/') && file.uri!.length > largeFile
      ? {...file, uri: mockShrink(file.type, shorterSide)}
      : file,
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
const sizeSent = () => /x+/.exec(received.parts[0]!.split('\r\n\r\n')[1]!)![0].length / 1000;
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
    const picked = (type = 'image/jpeg') => {
      const name = `${performance.now()}`;
      return {name, type, uri: kilobytes(1800)};
    };
    const large = picked();
    const [, ...others] = parts;
    const sendLarge = (file = large, options?: {isDivisible: boolean}) =>
      send('api/save', plainReply, [['file', file], ...others], options);
    for (const size of [1800, 600, 420]) {
      limit = size * 1000 + 200;
      await expect(sendLarge()).resolves.toBeTruthy();
      expect(names()).toEqual(['file', 'id', 'file', 'comment']);
      expect(sizeSent()).toBe(size);
    }
    const another = picked();
    await expect(sendLarge(another, {isDivisible: true})).rejects.toMatchObject({status: 413});
    const single: FormPart[] = [
      ['file', another],
      ['id', 7],
    ];
    await expect(send('api/save', plainReply, single, {isDivisible: true})).resolves.toBeTruthy();
    const report: FormPart = ['file', picked('application/pdf')];
    await expect(send('api/save', plainReply, [report])).rejects.toMatchObject({status: 413});
    limit = Infinity;
  },
);

it.each([
  ['a photo from a camera', 'image/jpeg', 6000, 600, [1500, 1050]],
  ['one below the usual limit', 'image/jpeg', 1800, 1800, [1500, 1050]],
  ['a screenshot that stays large at first', 'image/png', 9000, 1260, [1500, 1050, 630, 400]],
  ['a document', 'application/pdf', 6000, 6000, []],
])('%s goes out within 2 MB if it can, no step taken twice', async (_, type, size, sent, steps) => {
  mockShrink.mockClear();
  const file = {name: `${type} ${size}`, type, uri: kilobytes(size)};
  const send = async () => uploadForm('api/save', plainReply, [['file', {...file}]]);
  status = 500;
  await expect(send()).rejects.toMatchObject({status});
  status = 200;
  await send();
  expect(sizeSent()).toBe(sent);
  limit = 1000;
  await expect(send()).rejects.toMatchObject({status: 413});
  limit = Infinity;
  expect(mockShrink.mock.calls.map(([, side]) => side)).toEqual(steps);
});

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
