import {useNetInfo, type NetInfoState} from '@react-native-community/netinfo';
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';
import {Provider} from 'react-redux';

import type {ApiReply} from '@/contract/common';
import {RequestFailure} from '@/services/http/createClient';
import {store} from '@/Store/store';

import {confirmed} from './confirmed';
import {SaveSheet} from './SaveSheet';

jest.mock('@/components/states/useIsSettled', () => ({useIsSettled: () => true}));

const failed = (status?: number) => () => Promise.reject(new RequestFailure('POST', 'x', status));
const [notSaved, notConfirmed] = [/was not saved/, /is not confirmed yet/];

const open = (save: () => Promise<ApiReply>, hasSms = false, title = 'IX-A') => {
  const texts = {question: 'Save?', title, day: 'Friday'};
  const sheet = {...texts, isOpen: true, isDayOver: false, total: 0, counts: [], save, hasSms};
  return render(
    <Provider store={store}>
      <SaveSheet {...sheet} onSaved={jest.fn()} onClose={jest.fn()} />
    </Provider>,
  );
};
const press = () => fireEvent.press(screen.getByRole('button', {name: 'SAVE CHANGES'}));
const pressWithSms = () => {
  fireEvent(screen.getByLabelText('Send SMS'), 'valueChange', true);
  press();
};
/** The next one waits until this one was closed. */
const closeAlerts = () =>
  jest
    .spyOn(Alert, 'alert')
    .mockReset()
    .mockImplementation((_title, _message, buttons) => buttons?.[0]?.onPress?.());

it.each<[string, () => Promise<ApiReply>, RegExp]>([
  ['a no without a reason', async () => ({success: false}), notSaved],
  ['a refusal without a reason', failed(422), notSaved],
  ["the server's fault", failed(500), notConfirmed],
  ['no answer', failed(), notConfirmed],
  ['an empty answer', () => confirmed(undefined, async () => false), notConfirmed],
])('after %s says how the attendance stands', async (_, save, title) => {
  const alert = closeAlerts();
  open(save);
  press();
  await waitFor(() => expect(alert.mock.lastCall).toContainEqual(expect.stringMatching(title)));
});

it('knows of an SMS whose answer found the page closed', async () => {
  const alert = closeAlerts();
  const save = jest.fn(async () => ({success: true}));
  const {unmount} = open(save, true, 'X-B');
  pressWithSms();
  unmount();
  await waitFor(() => expect(save).toHaveBeenCalled());
  open(save, true, 'X-B');
  pressWithSms();
  await waitFor(() => expect(alert.mock.lastCall?.[0]).toContain('may already have an SMS'));
  expect(save).toHaveBeenCalledTimes(1);
});

it('asks before the parents may get a second SMS, also after the page was closed', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  const save = jest.fn(failed());
  for (const [isConnected, title, answer] of [
    [false, 'not confirmed', 'OK'],
    [true, 'not confirmed', 'OK'],
    [true, 'may already have an SMS', 'Save without SMS'],
  ] as const) {
    alert.mockReset();
    jest.mocked(useNetInfo).mockReturnValue({isConnected} as NetInfoState);
    const {unmount} = open(save, true);
    pressWithSms();
    await waitFor(() => expect(alert.mock.lastCall?.[0]).toContain(title));
    const button = alert.mock.lastCall![2]!.find(({text}) => text === answer)!;
    await act(async () => button.onPress!());
    unmount();
  }
  expect(save.mock.calls).toEqual([[true], [true], [false]]);
});
