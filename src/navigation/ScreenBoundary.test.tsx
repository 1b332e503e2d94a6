/*
 * Puts two boundaries over one stored list, in the app's real store. A record that only the second
 * can't write makes that one fail, and its boundary drops the stored lists. The first must then
 * fill again by itself, the second after Try Again, with the token still in place.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {Provider} from 'react-redux';

import {useStoredList} from '@/components/states/useStoredList';
import type {SmsHistoryRecord} from '@/contract/messages';
import {auth} from '@/Store/slices/auth';
import {smshistory} from '@/Store/slices/smshistory';
import {store} from '@/Store/store';

import {ScreenBoundary} from './ScreenBoundary';

const {setDataSmsHistory} = smshistory.actions;

const Sms = ({write}: {write: (message: string) => string}) => {
  const {rows} = useStoredList({
    request: async (): Promise<{rows: SmsHistoryRecord[]}> => ({
      rows: [{message: 'Sports day'}],
    }),
    rowsOf: reply => reply.rows,
    stored: state => state.smshistory.data,
    store: setDataSmsHistory,
  });
  // `write` runs while rendering, so what it throws reaches the boundary.
  return <Text>{rows.map(({message}) => write(message!)).join()}</Text>;
};

test('a stored answer that can’t be rendered closes no screen for good, empties none and costs no session', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  store.dispatch(auth.actions.loginSuccess({token: 'abc', navigateToChangePassword: false}));
  render(
    <Provider store={store}>
      <ScreenBoundary>
        <Sms write={message => `below: ${message}`} />
      </ScreenBoundary>
      <ScreenBoundary>
        <Sms write={message => `above: ${message.trim()}`} />
      </ScreenBoundary>
    </Provider>,
  );
  await screen.findByText('above: Sports day');
  // The number 7 fits into the first template as "below: 7", but has no `trim`, so the second
  // throws.
  act(() => void store.dispatch(setDataSmsHistory([{message: 7 as unknown as string}])));
  expect(screen.getByText('There was an unexpected error.')).toBeTruthy();
  await screen.findByText('below: Sports day');
  // Mounts the failed child anew.
  fireEvent.press(screen.getByText('Try Again'));
  await screen.findByText('above: Sports day');
  expect(store.getState().auth.token).toBe('abc');
});
