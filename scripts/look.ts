/*
 * Opens the app in a phone-sized browser page against a demo school started for this run, replays
 * the taps, typing, waits and shots of the command line, and saves a last picture. Arguments are
 * parsed first, then the app's address is settled, then school, browser and page come up in that
 * order, because the page needs both addresses. Clock, letters, position and colours are set
 * before the first page is opened. Errors of the app and failed requests go to the error output
 * while the steps run, and the servers and the browser are closed at the end even when a step
 * fails.
 */
import {existsSync, readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {setTimeout as pause} from 'node:timers/promises';
import {parseArgs} from 'node:util';
import type {Page, Request} from 'playwright-core';

import {bare, isTrouble} from '../demo-school/core/trouble';
import {startDemoSchool} from '../demo-school/server';
import {
  newPhone,
  openRoute,
  phoneZone,
  setClock,
  startBrowser,
  tap,
  type,
  visibleTexts,
  type Visitor,
} from '../e2e/support/phone';
import {root} from './support/project';
import {serveFolder} from './support/serveFolder';
import {webBuild} from './support/webBuild';

const help = `Takes a picture of a screen as a phone shows it.

  npm run look -- --route CircularListing --user student --out /tmp/circulars.png

  --route NAME      the screen; without it the app starts as usual
  --params JSON     its parameters
  --gallery NAME    a page of the shared pieces instead: looks, forms ...
  --user NAME       signed in as student, parent, family, single or teacher
  --code CODE       the school's code (demo)
  --employee [Admin]    with the sample employee of the staff screens: a teacher or administrator
  --tap TEXT        taps a text or an accessible name; may be repeated
  --type FIELD=TEXT fills a field, found by its label or placeholder
  --wait MS         waits
  --shot FILE       a picture in between; these four happen in the given order
  --trouble PATH=KIND   KIND is slow, cut, lost, status, tooLarge, refused, empty, emptyList,
                    sentences, records, gaps, loose or nulls;
                    PATH "*" is every request
  --size 414x874    the phone's size
  --letters 2       letters this much larger, as the phone's user may ask for
  --dark            in the phone's dark mode
  --at TIME         the phone's clock at the start: 2027-01-31T23:59
  --zone NAME       its time zone (Asia/Kolkata)
  --position 30.34,78.06,20   where it is, and how many metres off that may be; else it may not tell
  --texts           prints the texts on the screen
  --out FILE        the last picture (look.png)

It uses the app of a running "npm start" if there is one, else a build of its own, and always a
demo school of its own. TAVLORA_APP_URL names another running app.`;

/**
 * The names tap, type, wait and shot must match the keys of steps below, since a parsed option
 * finds its action by name. "as const" keeps the literal types from which parseArgs derives the
 * types of the values.
 */
const options = {
  route: {type: 'string'},
  params: {type: 'string', default: '{}'},
  gallery: {type: 'string'},
  user: {type: 'string'},
  code: {type: 'string'},
  employee: {type: 'string'},
  tap: {type: 'string', multiple: true},
  type: {type: 'string', multiple: true},
  wait: {type: 'string', multiple: true},
  shot: {type: 'string', multiple: true},
  trouble: {type: 'string', multiple: true},
  size: {type: 'string', default: '414x874'},
  letters: {type: 'string'},
  dark: {type: 'boolean'},
  at: {type: 'string'},
  zone: {type: 'string', default: phoneZone},
  position: {type: 'string'},
  texts: {type: 'boolean'},
  out: {type: 'string', default: 'look.png'},
  help: {type: 'boolean'},
} as const;

/**
 * Looks for a note whose file name begins with the process id of a live process and takes the
 * app's address from its JSON. Without the folder or a live process the result is undefined, and
 * the caller goes on to a build of its own.
 */
const runningApp = () => {
  const folder = path.join(root, '.build', 'running');
  const notes = existsSync(folder) ? readdirSync(folder) : [];
  // Signal 0 stops nothing; it only asks whether the process can be signalled, and kill throws
  // when it can't. parseInt reads the leading digits, so a note named 4711.json asks for process
  // 4711, and a name without leading digits throws too and counts as dead.
  const isAlive = (note: string) => {
    try {
      return process.kill(parseInt(note, 10), 0);
    } catch {
      return false;
    }
  };
  const note = notes.find(isAlive);
  return note && (JSON.parse(readFileSync(path.join(folder, note), 'utf8')).appUrl as string);
};

/**
 * Waits until the network is quiet and then a little longer, so that the screen can finish
 * drawing. A page that never gets quiet within 30 seconds is no failure: the timeout is swallowed
 * and the picture is taken as things stand.
 */
const settle = async (page: Page) => {
  await page.waitForLoadState('networkidle', {timeout: 30_000}).catch(() => undefined);
  await pause(700);
};

const steps: Record<string, (page: Page, value: string) => Promise<unknown>> = {
  tap: (page, text) => tap(page, text),
  type: (page, value) => {
    // Only the first "=" parts the field from the text; later ones are put back. "Note=a=b" fills
    // the field "Note" with "a=b", and "Note=" gives an empty text.
    const [field = '', ...text] = value.split('=');
    return type(page, field, text.join('='));
  },
  wait: (_, ms) => pause(Number(ms)),
  shot: (page, file) => page.screenshot({path: file}),
};

/**
 * Turns "PATH=KIND" into a trouble that holds for all requests to the path, and throws on a kind
 * that isTrouble does not accept.
 */
const troubleOf = (text: string) => {
  const [path, kind] = text.split('=');
  const trouble = {path, kind, times: 'all'};
  if (!isTrouble(trouble)) {
    throw new Error(`--trouble ${text}: there is no such kind; --help lists them.`);
  }
  return trouble;
};

/** "--employee" alone means a teacher. */
const givenArgs = () => {
  // place is the index after the bare flag, or 0 when the flag is absent, which leaves the
  // arguments untouched. With "--employee --dark" it is 1, "--dark" is no role, and "Teacher" is
  // put between them; otherwise parseArgs would miss the option's value.
  const args = process.argv.slice(2);
  const place = args.indexOf('--employee') + 1;
  return place && !/^(Teacher|Admin)$/.test(args[place] ?? '')
    ? args.toSpliced(place, 0, 'Teacher')
    : args;
};

const look = async () => {
  // The tokens keep the order in which the options were typed, which the grouped values lose; the
  // steps below depend on it.
  const {values, tokens} = parseArgs({args: givenArgs(), options, tokens: true});
  if (values.help) {
    console.log(help);
    return;
  }
  // Checked before any server or browser starts, so a mistyped kind ends the run at once with
  // nothing to close.
  const troubles = (values.trouble ?? []).map(troubleOf);
  // The named address wins over a running app. Only when neither gives one is the app built and
  // served here, so served is set exactly when named is empty.
  const named = process.env.TAVLORA_APP_URL ?? runningApp();
  const served = named ? undefined : await serveFolder(await webBuild({isDev: true}));
  const school = await startDemoSchool();
  const browser = await startBrowser();
  try {
    const [width = 414, height = 874] = values.size.split('x').map(Number);
    const page = await newPhone(
      browser,
      named ?? served!.url,
      school.url,
      {width, height},
      values.zone,
    );
    // The clock is set before a route is opened, so that the app's first look at the time already
    // sees it.
    if (values.at) {
      await setClock(page, values.at, values.zone);
    }
    // The listeners are attached before the first navigation; what the app throws while starting
    // would otherwise go unseen.
    page.on('pageerror', error => console.error(`The app threw: ${error.message}`));
    page.on('console', line => {
      // The browser's line about a failed resource is dropped because the two request listeners
      // below report the same failure with its address.
      if (line.type() === 'error' && !line.text().startsWith('Failed to load resource')) {
        console.error(`Console: ${line.text()}`);
      }
    });
    // The browser's own message names no address. What a closing page breaks off is no failure.
    const tellFailure = (request: Request, reason: string) =>
      console.error(`Failed: ${request.method()} ${request.url()} (${reason})`);
    page.on('response', reply => {
      if (reply.status() >= 400) {
        tellFailure(reply.request(), String(reply.status()));
      }
    });
    page.on('requestfailed', request => {
      const reason = request.failure()?.errorText ?? 'no answer';
      if (reason !== 'net::ERR_ABORTED') {
        tellFailure(request, reason);
      }
    });
    if (values.letters) {
      // An init script runs in each new document before the page's own scripts, so the letters
      // hold after later navigations too. The function runs in the browser and can't see variables
      // from here, hence the value passed as an argument.
      await page.addInitScript(letters => {
        const {__TAVLORA_DEV__: given} = globalThis as {__TAVLORA_DEV__?: object};
        Object.assign(given ?? {}, {letters});
      }, values.letters);
    }
    if (values.position) {
      // "30.34,78.06,20" gives latitude, longitude and accuracy; without a third number accuracy
      // stays undefined. The permission is granted only here, so without --position the app has
      // none.
      const [latitude = 0, longitude = 0, accuracy] = values.position.split(',').map(Number);
      await page.context().grantPermissions(['geolocation']);
      await page.context().setGeolocation({latitude, longitude, accuracy});
    }
    if (values.dark) {
      await page.emulateMedia({colorScheme: 'dark'});
    }
    const visitor = {
      user: values.user,
      code: values.code,
      employee: values.employee as Visitor['employee'],
    };
    const params = JSON.parse(values.params) as object;
    if (values.gallery) {
      await page.goto(`/?gallery=${values.gallery}`);
    } else if (values.trouble) {
      // The first opening signs the visitor in while the school still answers normally. The
      // troubles come only after that, and the second opening then brings the wanted screen under
      // them, without a visitor.
      await openRoute(page, undefined, undefined, visitor);
      await settle(page);
      school.requests().splice(0);
      troubles.forEach(school.trouble);
      await openRoute(page, values.route, params);
    } else {
      await openRoute(page, values.route, params, visitor);
    }
    await settle(page);
    // One pass over all options in typed order: "--tap A --wait 500 --tap B" taps A, waits, then
    // taps B. Options without an entry in steps are skipped, and the page settles after each step
    // before the next one looks for its text.
    for (const token of tokens) {
      if (token.kind === 'option' && steps[token.name] && token.value !== undefined) {
        await steps[token.name]!(page, token.value);
        await settle(page);
      }
    }
    await page.screenshot({path: values.out});
    // A trouble on a path that was never asked for would leave a picture that looks healthy, so it
    // is reported together with the paths that were asked. "*" is exempt, as it names no single
    // path.
    const asked = new Set(school.requests().map(({path}) => path));
    for (const {path} of troubles) {
      if (path !== '*' && !asked.has(bare(path))) {
        console.error(
          `No request met the trouble at ${path}. They went to ${[...asked].join(', ')}.`,
        );
      }
    }
    console.log(values.texts ? await visibleTexts(page) : values.out);
  } finally {
    // Runs after a failed step as well; a browser or school left open could keep the process from
    // ending. An app that was already running is left alone, since served is undefined then.
    await browser.close();
    await school.stop();
    served?.stop();
  }
};

look().catch((error: Error) => {
  // Setting the exit code instead of calling exit lets output that is still being written come
  // through.
  console.error(error.message);
  process.exitCode = 1;
});
