// `npm run bench`: what the app costs beside an empty app of the same base libraries, in the same
// browser, slowed down to a modest phone. Every figure is the median of alternating runs.
import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {gzipSync} from 'node:zlib';

import type {Browser, Page, Response} from 'playwright-core';

import {startDemoSchool} from '../demo-school/server';
import {newPhone, see, signIn, startBrowser, tap} from '../e2e/support/phone';
import {root} from './support/project';
import {serveFolder} from './support/serveFolder';
import {exportWeb, webBuild} from './support/webBuild';

const runs = 9;
const slowdown = 4;

type Load = {time: number; bytes: number; packed: number};

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? NaN;

const sizeOf = (scripts: Buffer[]) => ({
  bytes: scripts.reduce((sum, script) => sum + script.length, 0),
  packed: scripts.reduce((sum, script) => sum + gzipSync(script).length, 0),
});

/** Loads the page anew until `sign` is rendered; the browser keeps no file from earlier runs. */
const load = async (page: Page, sign: string): Promise<Load> => {
  const control = await page.context().newCDPSession(page);
  await control.send('Network.setCacheDisabled', {cacheDisabled: true});
  await control.send('Emulation.setCPUThrottlingRate', {rate: slowdown});
  const scripts: Response[] = [];
  const keep = (reply: Response) => reply.url().endsWith('.js') && scripts.push(reply);
  page.on('response', keep);
  // What the page of the last run still does in its idle time is not this one's cost.
  await page.goto('about:blank');
  await page.goto('/', {waitUntil: 'commit'});
  const rendered = await page.waitForFunction(
    wanted => document.querySelector(wanted)?.getClientRects().length && performance.now(),
    sign,
  );
  const time = Number(await rendered.jsonValue());
  page.off('response', keep);
  await control.detach();
  // Only now: the page itself hands its scripts over, and would start later.
  return {time, ...sizeOf(await Promise.all(scripts.map(script => script.body())))};
};

/**
 * Scrolls a list by three rows in each of 300 frames. Text, because the page would not know the
 * helpers that this file's compiler puts into functions.
 */
const scrollThrough = `new Promise(resolve => {
  const all = [...document.querySelectorAll('*')];
  const height = Math.max(...all.map(each => each.offsetHeight || 0));
  // The parent of the rows is the innermost element that is about as tall as the whole list.
  const tallest = all.findLast(each => each.offsetHeight > height * 0.9);
  const scroller = tallest.parentElement.parentElement;
  const frames = [];
  let last = performance.now(), rows = 0, gaps = 0;
  const step = now => {
    frames.push(now - last);
    last = now;
    rows = Math.max(rows, tallest.childElementCount);
    gaps += document.elementFromPoint(innerWidth / 2, innerHeight / 2).offsetHeight > innerHeight;
    scroller.scrollTop += 250;
    frames.length <= 300 ? requestAnimationFrame(step) : resolve({frames: frames.slice(1), rows, gaps});
  };
  requestAnimationFrame(step);
})`;

const showLongList = async (browser: Browser, url: string) => {
  const page = await newPhone(browser, url, url);
  await page.goto('/?gallery=rows');
  await page.getByText('Adm. No: GV-1003').waitFor();
  const {frames, rows, gaps} = (await page.evaluate(scrollThrough)) as {
    frames: number[];
    rows: number;
    gaps: number;
  };
  const slowest = frames.sort((a, b) => a - b)[Math.floor(frames.length * 0.95)]!;
  console.log(`
A list of 5,000 rows, scrolled by three rows a frame:
frame time            ${median(frames).toFixed(1)} ms, 95 of 100 within ${slowest.toFixed(1)} ms
rows held in memory   ${rows}
frames with a gap     ${gaps} of ${frames.length}`);
  await page.context().close();
};

/**
 * Resolves with the time from the next touch until the text is rendered. Looking for it takes a slowed
 * browser 5 ms and more: that happens once a frame from the click on, and after the clock was read.
 */
const watchNextTap = (text: string) => `window.opening = new Promise(resolve => {
  const path = ${JSON.stringify(`//div[text()="${text}"]`)};
  const isRendered = () => document.evaluate(path, document, null, 9).singleNodeValue?.getClientRects().length;
  let begun;
  const look = () => {
    const now = performance.now();
    isRendered() ? resolve(now - begun) : requestAnimationFrame(look);
  };
  const once = {capture: true, once: true};
  addEventListener('touchstart', () => (begun = performance.now()), once);
  addEventListener('click', () => requestAnimationFrame(look), once);
}); 0`;

/** Opens a list twice after a start and a pause in which the phone had nothing to do. */
const openTwice = async (page: Page, tile: string, row: string) => {
  const control = await page.context().newCDPSession(page);
  await control.send('Emulation.setCPUThrottlingRate', {rate: slowdown});
  await page.goto('/');
  const times: number[] = [];
  for (const pause of [5000, 1000]) {
    await see(page, tile);
    await page.waitForTimeout(pause);
    await page.evaluate(watchNextTap(row));
    await tap(page, tile);
    times.push(Number(await page.evaluate('window.opening')));
    await page.waitForTimeout(1000);
    await tap(page, 'Back');
  }
  await control.detach();
  return times;
};

const onFreshPhone = async (browser: Browser, url: string, school: string, sign: string) => {
  const page = await newPhone(browser, url, school);
  try {
    return await load(page, sign);
  } finally {
    await page.context().close();
  }
};

const showRatio = (title: string, unit: string, app: number[], empty: number[]) => {
  // Two runs side by side share what else the machine does; medians of their own may not.
  const ratio = median(app.map((figure, run) => figure / empty[run]!));
  const figures = `${median(app).toFixed(0)} ${unit} to ${median(empty).toFixed(0)} ${unit}`;
  console.log(`${title.padEnd(48)} ${ratio.toFixed(2)}   (${figures})`);
};

const bench = async () => {
  console.log('Building the app and the empty app ...');
  const emptyFolder = mkdtempSync(path.join(tmpdir(), 'bench-'));
  await exportWeb(emptyFolder, {}, path.join(root, 'scripts/bench/empty'));
  const [release, dev] = [await webBuild({isDev: false}), await webBuild({isDev: true})];
  const school = await startDemoSchool();
  const browser = await startBrowser();
  const empty = await serveFolder(emptyFolder);
  const app = await serveFolder(release);

  // A session can only be had quickly in the developers' build; the release then finds it stored.
  const signedIn = await newPhone(browser, app.url, school.url);
  app.show(dev);
  await signIn(signedIn);
  await see(signedIn, /^Hello, /);
  await signedIn.waitForTimeout(1000);
  app.show(release);

  const starts: Load[] = [];
  const emptyStarts: Load[] = [];
  const dashboards: Load[] = [];
  const emptyReturns: Load[] = [];
  const returning = await newPhone(browser, empty.url, school.url);
  for (let run = 0; run < runs; run++) {
    emptyStarts.push(await onFreshPhone(browser, empty.url, school.url, 'input'));
    starts.push(await onFreshPhone(browser, app.url, school.url, 'input'));
    emptyReturns.push(await load(returning, 'input'));
    dashboards.push(await load(signedIn, '[aria-label="Circulars"]'));
  }
  const openings: number[][] = [];
  const emptyOpenings: number[][] = [];
  for (let run = 0; run < runs; run++) {
    emptyOpenings.push(await openTwice(returning, 'Open', 'Row 10'));
    openings.push(await openTwice(signedIn, 'Circulars', 'Parent-teacher meeting this Saturday'));
  }
  const kilobytes = (loads: Load[], field: 'bytes' | 'packed') =>
    loads.map(each => each[field] / 1024);
  const times = (loads: Load[]) => loads.map(each => each.time);

  console.log('\nThe app as a ratio to an empty app of the same base libraries:');
  showRatio(
    'JavaScript before the first screen',
    'KB',
    kilobytes(starts, 'bytes'),
    kilobytes(emptyStarts, 'bytes'),
  );
  showRatio(
    'the same, gzipped',
    'KB',
    kilobytes(starts, 'packed'),
    kilobytes(emptyStarts, 'packed'),
  );
  showRatio('time to the first screen', 'ms', times(starts), times(emptyStarts));
  showRatio(
    'time to the dashboard with a stored session',
    'ms',
    times(dashboards),
    times(emptyReturns),
  );

  ['first', 'second'].forEach((turn, place) =>
    showRatio(
      `tap on a tile to its rows, ${turn} time`,
      'ms',
      openings.map(each => each[place]!),
      emptyOpenings.map(each => each[place]!),
    ),
  );

  app.show(dev);
  await showLongList(browser, app.url);

  await browser.close();
  await school.stop();
  empty.stop();
  app.stop();
  rmSync(emptyFolder, {recursive: true});
};

bench().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
