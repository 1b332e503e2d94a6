import {createServer, type Server} from 'node:http';
import type {AddressInfo} from 'node:net';

import {openFile, saveToDownloads} from './transfer.web';

let server: Server;
beforeAll(done => {
  server = createServer((request, response) => {
    const found = request.url === '/report.pdf';
    response.writeHead(found ? 200 : 404, {
      'content-type': found ? 'application/pdf' : 'text/html',
    });
    response.end(found ? 'report' : '<h1>Not found</h1>');
  }).listen(0, '127.0.0.1', done);
});
afterAll(done => void server.close(done));
const stored = (file: string) =>
  `http://127.0.0.1:${(server.address() as AddressInfo).port}/${file}`;

const saved = jest.fn();
const opened = jest.fn();
beforeEach(() => {
  jest.clearAllMocks();
  const page = {
    createElement: () => ({
      click(this: {download: string}) {
        saved(this.download);
      },
    }),
  };
  Object.assign(globalThis, {document: page, window: {open: opened}});
});

it('saves a file, but never an error page in its place', async () => {
  const address = await saveToDownloads('report.pdf', stored('report.pdf'));
  expect(await (await fetch(address)).text()).toBe('report');
  await expect(saveToDownloads('gone.pdf', stored('gone.pdf'))).rejects.toThrow('404');
  expect(saved.mock.calls).toEqual([['report.pdf']]);
});

it.each([
  ['application/pdf', true],
  ['image/png', true],
  ['text/html', false],
  ['image/svg+xml', false],
])('a local file of type %s is shown in the browser: %s', async (type, isShown) => {
  await openFile(URL.createObjectURL(new Blob(['<script>'], {type})), 'picked');
  expect(opened).toHaveBeenCalledTimes(isShown ? 1 : 0);
  expect(saved).toHaveBeenCalledTimes(isShown ? 0 : 1);
});
