// `npm start`: the demo school and the app in a browser, from a fresh checkout with only Node.
import {mkdirSync, rmSync, writeFileSync} from 'node:fs';
import {createServer} from 'node:http';
import path from 'node:path';
import {setTimeout as pause} from 'node:timers/promises';
import {parseArgs} from 'node:util';
import {spawn} from 'node:child_process';

import {framePage} from './support/framePage.js';
import {freePort, startCommand, stopWithParent} from './support/processes.js';
import {ensurePackages, giveUp, root} from './support/project.js';

const {values} = parseArgs({options: {port: {type: 'string', default: '8080'}}});

ensurePackages();
stopWithParent();

const port = await freePort(Number(values.port));
const appPort = await freePort(port + 1);
const schoolPort = await freePort(4000, [port, appPort]);
const appUrl = `http://127.0.0.1:${appPort}`;
const schoolUrl = `http://127.0.0.1:${schoolPort}`;

/** Shows what a program prints only once it matters: when it ends, or when the app stands. */
const start = (name, file, args, env) => {
  const child = startCommand(file, args, {
    stdio: ['ignore', 'pipe', 'pipe'],
    env: {...process.env, ...env},
  });
  let held = '';
  const take = text => (held === undefined ? process.stdout.write(text) : (held += text));
  child.stdout.on('data', take);
  child.stderr.on('data', take);
  child.on('exit', () => giveUp(`${held ?? ''}\n${name} has ended, so everything else ends too.`));
  return () => (held = undefined);
};

const showSchool = start('The demo school', 'tsx/dist/cli.mjs', [
  'demo-school/start.ts',
  '--port',
  String(schoolPort),
]);
const environment = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_UNSTABLE_HEADLESS: '1', // else it fetches a debugger for phones
  EXPO_PUBLIC_DEV_ENTRY: '1',
  TAVLORA_SERVER_URL: schoolUrl,
  CI: '0', // with CI set, changed files would not be watched
};
const showApp = start(
  'The app',
  'expo/bin/cli',
  ['start', '--host', 'localhost', '--port', String(appPort)],
  environment,
);

/** What a browser would load; an error that the bundler reports is returned as text. */
const loadApp = async () => {
  const page = await (await fetch(appUrl)).text();
  const script = page.match(/<script src="([^"]+)"/)?.[1]?.replaceAll('&amp;', '&');
  const reply = await fetch(appUrl + script);
  const body = await reply.text();
  return reply.ok ? undefined : (JSON.parse(body).message ?? body);
};

console.log('Starting the demo school and the app ...');
for (let complaint; ; await pause(500)) {
  const error = await loadApp().catch(() => 'not there yet');
  if (!error) {
    break;
  }
  if (error !== 'not there yet' && error !== complaint) {
    console.error(`\n${error}\n\nWaiting for this to be mended ...`);
    complaint = error;
  }
}
showSchool();
showApp();

createServer((_, response) => {
  response.writeHead(200, {'content-type': 'text/html; charset=utf-8'}).end(framePage(appUrl));
}).listen(port, '127.0.0.1');

// `npm run look` finds a running app by this note.
const note = path.join(root, '.build', 'running', `${process.pid}.json`);
mkdirSync(path.dirname(note), {recursive: true});
writeFileSync(note, JSON.stringify({appUrl, schoolUrl}));
process.on('exit', () => rmSync(note, {force: true}));

const address = `http://127.0.0.1:${port}`;
console.log(`
The app:          ${address}
without a frame:  ${appUrl}
the demo school:  ${schoolUrl}

School code demo, user id student, parent or family, password demo1234.
Ctrl-C stops everything.
`);

const opener = {darwin: 'open', win32: 'explorer', linux: 'xdg-open'}[process.platform];
const hasDesktop =
  process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
if (opener && hasDesktop && process.stdout.isTTY) {
  spawn(opener, [address], {stdio: 'ignore', detached: true})
    .on('error', () => undefined)
    .unref();
}
