import {mkdirSync} from 'node:fs';
import path from 'node:path';

import type {Browser, Page} from 'playwright-core';

import {startDemoSchool, type DemoSchool} from '../../demo-school/server';
import {newPhone, setClock, startBrowser, visibleTexts} from './phone';

/** On a busy machine a tap may go astray. What fails twice is a fault. */
jest.retryTimes(1, {logErrorsBeforeRetry: true});

const results = path.resolve(__dirname, '../../test-results');

let browser: Browser;
beforeAll(async () => {
  browser = await startBrowser();
});
afterAll(() => browser.close());

/** What the person in front of the phone saw when it went wrong. */
const describeFailure = async (name: string, page: Page, complaints: string[]) => {
  mkdirSync(results, {recursive: true});
  const picture = path.join(results, `${name.replace(/\W+/g, '-')}.png`);
  await page.screenshot({path: picture}).catch(() => undefined);
  const texts = await visibleTexts(page).catch(() => '(the page is gone)');
  return ['', `Picture: ${picture}`, ...complaints, '--- on the screen ---', texts].join('\n');
};

/** Phone and school begin here, whatever the day: a journey may name what follows from it. */
const usualDay = '2026-12-10T09:00';

/**
 * A walk through the running app on a phone of its own, against a school of its own. Besides its
 * own steps it fails when the app throws or sends one school's token to another.
 */
export const journey = (
  name: string,
  steps: (tools: {page: Page; school: DemoSchool}) => Promise<void>,
) =>
  test(
    name,
    async () => {
      const school = await startDemoSchool();
      const page = await newPhone(browser, process.env.TAVLORA_APP_URL!, school.url);
      await setClock(page, usualDay);
      const complaints: string[] = [];
      page.on('pageerror', error => complaints.push(`The app threw: ${error.stack}`));
      try {
        await steps({page, school});
        expect(complaints).toEqual([]);
        expect(school.mixups()).toEqual([]);
      } catch (error) {
        const failure = error as Error;
        const told = failure.message + (await describeFailure(name, page, complaints));
        failure.stack = failure.stack?.replace(failure.message, () => told);
        throw failure;
      } finally {
        await page.context().close();
        await school.stop();
      }
    },
    90_000,
  );
