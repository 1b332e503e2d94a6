/*
 * Runs the navigator on mocked routes and fake time, to see what a notification or the end of a
 * session does while pop-ups and a system dialog are open. `start` signs in and waits for the
 * dashboard with its two nested pop-ups. A test then opens a dialog with `withSystemDialog`, calls
 * `notify` or `refuse`, and reads from `seen` what is left as time passes. On iOS the new page
 * waits for the dialog, on Android it does not.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Platform, Text} from 'react-native';
import {Provider} from 'react-redux';

import {PopupLayer} from '@/components/popups/PopupLayer';
import {withSystemDialog, hasSystemDialog} from '@/platform/systemDialogs';
import {endSession, sessionContext} from '@/services/http/apiClient';
import {auth} from '@/Store/slices/auth';
import {store} from '@/Store/store';

import {ApplicationNavigator} from './ApplicationNavigator';
import {openNotified} from './container';

/** A question that lies in a sheet. */
const MockPage = () => {
  const [open, setOpen] = useState(['Sheet', 'Question']);
  const close = (name: string) => () => setOpen(before => before.filter(each => each !== name));
  return (
    <>
      <Text onPress={() => setOpen([...open, 'Late'])}>{`Open: ${open.join()}`}</Text>
      <PopupLayer visible={open.includes('Sheet')} onClose={close('Sheet')}>
        <Text>Sheet</Text>
        <PopupLayer visible={open.includes('Question')} onClose={close('Question')}>
          <Text>Question</Text>
        </PopupLayer>
      </PopupLayer>
      <PopupLayer visible={open.includes('Late')} onClose={close('Late')}>
        <Text>Late</Text>
      </PopupLayer>
    </>
  );
};
jest.mock('@/platform/push', () => ({
  launchNotification: async () => null,
  onNotificationTap: () => () => undefined,
}));
jest.mock('./routes', () => {
  const {Text: MockText} = jest.requireActual<typeof import('react-native')>('react-native');
  const page = (text: string) => async () => ({default: () => <MockText>{text}</MockText>});
  return {
    mainRoutes: {
      // `MockPage` is read only when this loader runs. The factory runs earlier, while the imports
      // load and the constant is not yet set.
      Dashboard: async () => ({default: MockPage}),
      CircularListing: page('Circulars'),
      Sidebar: page('Menu'),
    },
    signInRoutes: {SchoolCode: page('Sign in')},
  };
});

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Keeps the order of this list, whatever lies on top.
 */
const seen = () =>
  ['Sheet', 'Question', 'Late', 'Circulars', 'Sign in']
    .filter(text => screen.queryByText(text))
    .join();

const start = async (os: 'ios' | 'android') => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', os);
  store.dispatch(auth.actions.loginSuccess({token: 'abc', navigateToChangePassword: false}));
  render(
    <Provider store={store}>
      <ApplicationNavigator />
    </Provider>,
  );
  // Two seconds in steps of 100 ms, each in an `act` of its own, so that what is rendered after
  // one step can set timers for the next.
  for (let turn = 0; turn < 20; turn++) {
    await pass(100);
  }
  expect(seen()).toBe('Sheet,Question');
};
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const notify = () => openNotified('CircularListing');
const refuse = () => endSession(sessionContext());

test.each([
  ['a notification', notify, 'Circulars'],
  ['the end of a session', refuse, 'Sign in'],
])(
  'on an iPhone %s waits for the gallery, then closes pop-ups one by one',
  async (_, tell, page) => {
    await start('ios');
    let close = () => undefined as void;
    // The dialog counts as open until `close` settles this promise.
    void withSystemDialog(() => new Promise<void>(resolve => (close = resolve)));
    act(tell);
    await pass(60_000);
    expect(seen()).toBe('Sheet,Question');
    close();
    await pass(1000);
    expect(seen()).toBe('Sheet');
    // One that opens meanwhile goes as well, before the page does.
    fireEvent.press(screen.getByText(/^Open: ./));
    await pass(100);
    expect(seen()).toBe('Late');
    // Two short steps instead of one long one let React render in between.
    await pass(100);
    await pass(100);
    expect(seen()).toBe(page);
    // None comes back, not even with the page.
    await pass(2000);
    expect(seen()).toBe(page);
    // Pages beneath the front one may be hidden from plain queries, so hidden elements are
    // searched too.
    expect(screen.queryByText(/^Open: ./, {includeHiddenElements: true})).toBeNull();
  },
);

test('a token counts no longer from the moment on in which the session has ended', async () => {
  await start('ios');
  void withSystemDialog(() => new Promise(() => undefined));
  act(refuse);
  // The token goes at once, while `isLoggedIn` stays true until the sign-in page can take over.
  expect(store.getState().auth).toMatchObject({isLoggedIn: true, token: null});
  const touch = () => fireEvent(screen.getByText('Sheet'), 'touchStart');
  // The second tap of a quick finger arrives before the gallery does.
  touch();
  await pass(2000);
  expect(seen()).toBe('Sheet,Question');
  // It has never answered, but who touches the app has left it: a watched test has to know.
  touch();
  await pass(1000);
  expect(seen()).toBe('Sign in');
  expect(hasSystemDialog()).toBe(false);
});

test('on Android nothing waits', async () => {
  await start('android');
  void withSystemDialog(() => new Promise(() => undefined));
  act(notify);
  await pass(0);
  expect(seen()).toBe('Circulars');
});
