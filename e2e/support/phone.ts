import {setTimeout as pause} from 'node:timers/promises';

import {chromium, type Browser, type Locator, type Page} from 'playwright-core';

import {ensureBrowser} from '../../scripts/support/project';

export const phoneSize = {width: 414, height: 874};
export const phoneZone = 'Asia/Kolkata';

export const startBrowser = () =>
  chromium.launch({executablePath: ensureBrowser(), args: ['--no-sandbox', '--disable-gpu']});

/** A phone of its own: nothing stored, nobody signed in. */
export const newPhone = async (
  browser: Browser,
  appUrl: string,
  serverUrl: string,
  size = phoneSize,
  timezoneId = phoneZone,
) => {
  const context = await browser.newContext({
    baseURL: appUrl,
    viewport: size,
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'en-IN',
    timezoneId,
  });
  context.setDefaultTimeout(10_000);
  await context.addInitScript(url => {
    (globalThis as {__TAVLORA_DEV__?: object}).__TAVLORA_DEV__ = {serverUrl: url};
  }, serverUrl);
  return context.newPage();
};

/** Sets the phone's clock, before the app starts: "2027-01-31T23:59" is the time that it shows. */
export const setClock = (page: Page, shown: string, zone = phoneZone) => {
  const time = Date.parse(`${shown}Z`);
  const there = new Date(time).toLocaleString('sv', {timeZone: zone});
  return page.clock.install({time: 2 * time - Date.parse(`${there}Z`)});
};

export type Visitor = {
  /** a sample user of the demo school, signed in without the sign-in screens */
  user?: string;
  /** the school code; "demo" when left out */
  code?: string;
  /** the staff screens' sample employee in place of a user */
  employee?: 'Teacher' | 'Admin';
};

/** Starts the app at a route by its name; without one, where it starts by itself. */
export const openRoute = async (
  page: Page,
  route?: string,
  params?: object,
  {user, code, employee}: Visitor = {},
) => {
  const query = new URLSearchParams({
    ...(route && {route}),
    ...(params && {params: JSON.stringify(params)}),
    ...(user && {user}),
    ...(code && {code}),
    ...(employee && {employee}),
  });
  await page.goto(`/?${query}`);
};

/** The app as this visitor sees it after signing in. */
export const signIn = (page: Page, visitor: Visitor = {user: 'student'}) =>
  openRoute(page, undefined, undefined, visitor);

/** The session has ended by itself: the user signs in by hand. */
export const signInAgain = async (page: Page, user = 'student') => {
  await type(page, 'Enter school code here', 'demo');
  await tap(page, 'Proceed');
  await type(page, 'User Id', user);
  await type(page, /^Password$/, 'demo1234');
  await tap(page, 'Sign In');
  await see(page, /^Hello, /);
};

/** Waits until the session lies in the phone's storage, and whatever was being written with it. */
const sessionStored = (page: Page) =>
  page.waitForFunction(
    () => {
      const entry = localStorage.getItem('root') ?? '';
      const isSettled = entry === sessionStorage.getItem('seen');
      sessionStorage.setItem('seen', entry);
      const {auth = '{}'} = JSON.parse(entry || '{}') as {auth?: string};
      const {isLoggedIn} = JSON.parse(auth) as {isLoggedIn?: boolean};
      return isSettled && isLoggedIn && localStorage.getItem('secret.session');
    },
    undefined,
    {polling: 50},
  );

/** Closes the app of a signed-in user and opens it again. */
export const restart = async (page: Page, route?: string) => {
  await sessionStored(page);
  await openRoute(page, route);
};

/** Screens below the top one stay in the page, hidden; only what a person sees counts. */
const seen = (page: Page, text: string | RegExp) =>
  page
    .getByText(text, {exact: true})
    .or(page.getByRole('button', {name: text, exact: true}))
    .or(page.getByPlaceholder(text, {exact: true}))
    .filter({visible: true});

/** Waits until each of the texts is to be seen. */
export const see = async (page: Page, ...texts: (string | RegExp)[]) => {
  for (const text of texts) {
    await seen(page, text).first().waitFor();
  }
};

/** Why a finger would miss an element; what lies further down can be scrolled to. */
const obstacle = (element: Element) => {
  const {left, top, width, height} = element.getBoundingClientRect();
  const middle = left + width / 2;
  if (middle < 0 || middle > window.innerWidth) {
    return 'beside the screen';
  }
  const met = document.elementFromPoint(middle, top + height / 2);
  return met && !element.contains(met) && !met.contains(element) ? 'covered' : undefined;
};

/**
 * Taps what a finger would reach. A fresh screen is deaf for a moment; a browser's driver would scroll
 * about meanwhile, and so turn the pages of tabs. It would also scroll a page sideways to a button that
 * runs off it.
 */
export const press = async (target: Locator) => {
  let found = await target.evaluate(obstacle);
  for (let turn = 0; turn < 20 && found; turn++) {
    await pause(50);
    found = await target.evaluate(obstacle);
  }
  if (found === 'beside the screen') {
    throw new Error(`No finger reaches ${target}: it lies beside the screen.`);
  }
  await target.tap();
};

/** Taps what carries this text or accessible name. */
export const tap = (page: Page, text: string | RegExp) => press(seen(page, text).last());

export const type = (page: Page, field: string | RegExp, text: string) =>
  page.getByLabel(field).or(page.getByPlaceholder(field)).filter({visible: true}).last().fill(text);

/** A push message of this type was tapped while the app was in the background. */
export const tapNotification = (page: Page, kind: string) =>
  page.evaluate(sent => {
    window.dispatchEvent(new CustomEvent('notification-tap', {detail: {data: {type: sent}}}));
  }, kind);

export const visibleTexts = (page: Page) => page.evaluate(() => document.body.innerText);
