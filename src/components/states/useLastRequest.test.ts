import {renderHook} from '@testing-library/react-native';

import {useLastRequest} from './useLastRequest';

it('counts the last request alone, and none once the screen is closed', () => {
  const {result, unmount} = renderHook(() => useLastRequest());
  const first = result.current();
  expect(first()).toBe(true);
  const second = result.current();
  expect([first(), second()]).toEqual([false, true]);
  unmount();
  expect(second()).toBe(false);
});
