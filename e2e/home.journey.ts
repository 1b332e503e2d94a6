/*
 * Checks what a signed-in user meets around the dashboard: stored data without a connection, the
 * end of a session, search, notifications, quick double taps and the side menu. The journeys drive
 * the page with the phone helpers and make the school fail on chosen paths. A trouble has to be
 * set before the step that sends the request, and a wait for an answer has to start before the
 * step that causes it.
 */
import type {Page} from 'playwright-core';

import {journey} from './support/journey';
import {openRoute, restart, see, signIn, tap, tapNotification, type} from './support/phone';

/**
 * Counts what is visible at this moment and does not wait, so a see call has to settle the screen
 * first; otherwise a zero may mean that nothing is drawn yet.
 */
const isSeen = (page: Page, text: string) =>
  page.getByText(text, {exact: true}).filter({visible: true}).count();

journey(
  'The dashboard stands from stored data and leads on without a connection',
  async ({page, school}) => {
    await signIn(page);
    await see(page, 'Hello, Aarav Sharma', '21');
    expect(await isSeen(page, 'RECENTLY USED')).toBe(0);
    await tap(page, 'Fees');
    await page.goBack();
    await see(page, 'RECENTLY USED', 'Live Class / +3');

    // The cut covers all paths and lasts through the restart, so what the dashboard shows next can
    // come from stored data only.
    school.trouble({path: '*', kind: 'cut', times: 'all'});
    await restart(page);
    await see(page, 'Hello, Aarav Sharma', 'Homework', 'Live Class / +3', 'RECENTLY USED');
    await see(page, /^Cannot connect to the server/);
    // Several requests may fail at the start, yet the user gets one alert.
    expect(await page.getByRole('alert').count()).toBe(1);
    await tap(page, 'Live Class / +3');
    await tap(page, 'Pay Now');
    expect(await isSeen(page, 'ACADEMICS')).toBe(0);
  },
);

journey(
  'A dashboard left open asks anew when the connection comes back',
  async ({page, school}) => {
    await signIn(page);
    await see(page, 'Live Class / +3');
    await page.context().setOffline(true);
    // Set while the page is offline, so that the first request after the return already gets the
    // empty list; the entry then has to vanish without a tap.
    school.trouble({path: 'api/mobile/studentdashboardalert', kind: 'emptyList', times: 'all'});
    await page.context().setOffline(false);
    await page.getByText('Live Class / +3').waitFor({state: 'hidden'});
  },
);

journey(
  'An ended session is noticed, a failed check leaves it, and logout ends it',
  async ({page, school}) => {
    /** Each start asks the school once whether the session still stands. */
    const check = async (start: () => Promise<void>) => {
      const answered = page.waitForResponse(/refreshtoken/);
      await start();
      await answered;
    };
    await check(() => signIn(page));
    // An error status or an empty answer says nothing about the session, so the user stays signed
    // in; the refusal further down does end it.
    for (const kind of ['status', 'empty'] as const) {
      school.trouble({path: 'api/mobile/refreshtoken', kind});
      await check(() => restart(page));
      await see(page, 'Hello, Aarav Sharma');
    }
    school.trouble({path: 'api/mobile/refreshtoken', kind: 'refused'});
    await check(() => restart(page));
    await see(page, 'Proceed');

    await signIn(page);
    await see(page, 'Hello, Aarav Sharma');
    // The school does not hear of this logout, and the app has to leave the account all the same.
    school.trouble({path: 'api/mobile/logout', kind: 'cut'});
    await tap(page, 'Menu');
    await tap(page, 'Logout');
    await see(page, /^Oh no! You're leaving/);
    await tap(page, 'Logout');
    await see(page, 'Proceed');
  },
);

journey('Search and notifications lead to their features', async ({page, school}) => {
  await signIn(page);
  await see(page, 'Hello, Aarav Sharma');
  await tap(page, 'Search');
  await type(page, 'Search here', 'REPO');
  await tap(page, 'Other Reports');
  await see(page, 'Health Report');
  await tap(page, 'Back');
  await tap(page, 'Close search');
  await see(page, 'RECENTLY USED');

  const notice = 'Entered the school gate at 07:38 AM.';
  await tap(page, 'Notifications');
  // With this request cut, the first tap shows the error and keeps the notice in the list; the
  // second tap gets through and leads on.
  school.trouble({path: 'api/mobile/seennotification', kind: 'cut'});
  await tap(page, notice);
  await see(page, /^Cannot connect to the server/, notice);
  await tap(page, notice);
  await see(page, 'Hello, Aarav Sharma');
});

journey('A quick second tap presses nothing of what the first one opened', async ({page}) => {
  /** The page's time stands still between the taps, however slow this machine is. */
  const tapTwice = async (name: string) => {
    const button = page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
    await button.tap({trial: true}); // waits until a finger would reach it
    const {x, y, width, height} = (await button.boundingBox())!;
    // The clock can be paused only at a time still ahead of it, hence one second is added to the
    // page's own time.
    await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
    // Both taps go to fixed coordinates, not to the button, so the second lands on whatever has
    // appeared there.
    await page.touchscreen.tap(x + width / 2, y + height / 2);
    await page.touchscreen.tap(x + width / 2, y + height / 2);
    await page.clock.resume();
  };
  await signIn(page);
  await tap(page, 'Circulars');
  await see(page, 'Science Fair: models are invited');
  await tapTwice('Back');
  await see(page, 'Hello, Aarav Sharma');
  await tapTwice('Circulars');
  await see(page, 'Science Fair: models are invited', 'Filter');
  await tap(page, 'Back');
  await tap(page, 'Menu');
  await see(page, 'Logout');
  // If the second tap counted, it could answer the question that the first one opened.
  await tapTwice('Logout');
  await see(page, /^Oh no! You're leaving/);
});

journey('A tapped notification leaves no menu over its screen', async ({page}) => {
  await signIn(page);
  await tap(page, 'Menu');
  await see(page, 'Logout');
  await tapNotification(page, 'News');
  await tap(page, 'Our athletes bring home seven medals');
});

journey('The side menu enters the account of another child', async ({page}) => {
  await openRoute(page, 'Sidebar', undefined, {user: 'parent'});
  await tap(page, 'Vihaan Mehta');
  await see(page, 'Admission No. GV-1003');
  await tap(page, 'Close menu');
  await see(page, 'Hello, Vihaan Mehta');
});
