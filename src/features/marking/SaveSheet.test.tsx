import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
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

it.each<[string, () => Promise<ApiReply>, RegExp]>([
  ['a no without a reason', async () => ({success: false}), notSaved],
  ['a refusal without a reason', failed(422), notSaved],
  ["the server's fault", failed(500), notConfirmed],
  ['no answer', failed(), notConfirmed],
  ['an empty answer', () => confirmed(undefined, async () => false), notConfirmed],
])('after %s says how the attendance stands', async (_, save, title) => {
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  // The next one waits until this one was closed.
  alert.mockImplementation((_title, _message, buttons) => buttons?.[0]?.onPress?.());
  const sheet = {isOpen: true, question: 'Save?', day: 'Friday', isDayOver: false, total: 0};
  render(
    <Provider store={store}>
      <SaveSheet {...sheet} counts={[]} save={save} onSaved={jest.fn()} onClose={jest.fn()} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', {name: 'SAVE CHANGES'}));
  await waitFor(() => expect(alert.mock.lastCall).toContainEqual(expect.stringMatching(title)));
});
