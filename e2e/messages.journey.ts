import type {Page} from 'playwright-core';

import {journey} from './support/journey';
import {openRoute, see, signIn, tap, type} from './support/phone';

const shown = (page: Page, text: string) =>
  page.getByText(text, {exact: true}).filter({visible: true});
const count = (page: Page, text: string) => shown(page, text).count();

/** What the browser was asked to print in place of the phone's PDF. */
const sharedPage = (page: Page) =>
  page.locator('iframe#printed').contentFrame().locator('body').innerText();

journey('Circulars are found, opened, marked as seen and shared', async ({page, school}) => {
  await signIn(page);
  await tap(page, 'Circulars');
  await see(page, 'Parent-teacher meeting this Saturday');
  await tap(page, 'Search');
  await type(page, 'Search here', 'SPORTS');
  await shown(page, 'Parent-teacher meeting this Saturday').waitFor({state: 'detached'});

  await tap(page, 'Annual Sports Day: come and cheer');
  await see(page, 'Circulars Details', 'Buses leave at the usual time', 'Vikram Negi');
  const seen = school.requests().filter(({path}) => path === 'api/mobile/circularSeen');
  expect(seen.map(({names}) => names)).toEqual([['id', 'studentprofileid']]);
  await tap(page, 'Sports day.png');
  await tap(page, 'Close');
  await tap(page, 'Share');
  await page.locator('iframe#printed').waitFor({state: 'attached'});
  expect(await sharedPage(page)).toMatch(/Annual Sports Day[^]*march past[^]*Vikram Negi/);

  await tap(page, 'Back');
  await see(page, 'Annual Sports Day: come and cheer');
  expect(await count(page, 'Parent-teacher meeting this Saturday')).toBe(0);
  await tap(page, 'Close search');
  await see(page, 'Parent-teacher meeting this Saturday');
  await tap(page, '3 Attachments');
  await see(page, 'Order of events.pdf');
});

journey(
  'Circulars are filtered by month, and a failure is no empty list',
  async ({page, school}) => {
    school.trouble({path: 'api/mobile/studentcircular', kind: 'status'});
    await openRoute(page, 'CircularListing', undefined, {user: 'student'});
    await see(page, 'Something went wrong');
    await tap(page, 'Try Again');
    await see(page, 'Parent-teacher meeting this Saturday');
    for (const month of ['December', 'March']) {
      await tap(page, 'Filter');
      await tap(page, month);
      await tap(page, 'Select');
      const state = month === 'December' ? 'attached' : 'detached';
      await shown(page, 'Parent-teacher meeting this Saturday').waitFor({state});
    }
    await tap(page, 'Filter');
    await tap(page, 'Reset');
    await see(page, 'Parent-teacher meeting this Saturday');
  },
);

journey('News and text messages stay readable without a connection', async ({page}) => {
  await signIn(page);
  await tap(page, 'School News');
  await see(page, 'Debate team reaches the state final');
  await tap(page, 'A robot that waters plants');
  await see(page, 'Runs on sunlight', 'Science fair.png');
  await tap(page, 'Back');
  await tap(page, 'Back');
  await tap(page, 'SMS History');
  await see(page, 'Bus 7 is ten minutes late today.');
  await tap(page, 'Back');

  await page.context().setOffline(true);
  await tap(page, 'School News');
  await see(page, /^Cannot connect to the server/);
  await page.context().setOffline(false);
  await page
    .getByText(/^Cannot connect/)
    .first()
    .waitFor({state: 'hidden'});
  await page.context().setOffline(true);
  await tap(page, 'Search');
  await type(page, 'Search here', 'robot');
  await see(page, 'A robot that waters plants');
  await tap(page, 'Close search');
  await tap(page, 'Back');

  await tap(page, 'SMS History');
  await see(page, 'Bus 7 is ten minutes late today.');
  await tap(page, 'Filter');
  await tap(page, 'To Date');
  await tap(page, 'Previous month');
  await tap(page, '15');
  await tap(page, 'From Date');
  await tap(page, '15');
  await see(page, 'From Date should be less or equal to TO Date');
  await tap(page, 'OK');
  await tap(page, 'From Date');
  await tap(page, 'Previous month');
  await tap(page, '15');
  await tap(page, 'Apply');
  expect(await count(page, 'Bus 7 is ten minutes late today.')).toBe(0);
});
