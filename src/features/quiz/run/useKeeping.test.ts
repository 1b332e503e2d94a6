import {renderHook} from '@testing-library/react-native';
import {AppState} from 'react-native';

import {useKeeping} from './useKeeping';

it('what the school lacks is stored each time the app is left, also while a sending hangs', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const run = {keepRest: jest.fn(), sendRest: jest.fn(() => new Promise<void>(() => undefined))};
  await renderHook(() => useKeeping(run));
  const turn = listen.mock.calls.at(-1)![1];
  for (const state of ['background', 'active', 'background'] as const) {
    turn(state);
  }
  expect(run.keepRest).toHaveBeenCalledTimes(2);
  expect(run.sendRest).toHaveBeenCalledTimes(1);
});
