import {act, renderHook} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import {store} from '@/Store/store';

import {fetchTransportData} from './transportService';
import {useVehicle} from './useVehicle';

jest.mock('./transportService', () => ({fetchTransportData: jest.fn()}));

it('says when an old place was told, and of an earlier day which one', async () => {
  jest.useFakeTimers({now: new Date(2027, 0, 4, 7, 21)});
  const answer = (student_vehicle_data: object) =>
    jest.mocked(fetchTransportData).mockResolvedValue({data: {student_vehicle_data}});
  const pass = (minutes: number) =>
    act(async () => jest.advanceTimersByTimeAsync(minutes * 60_000));
  answer({is_tacking_url: false, current_latitude: 30, current_longitude: 78});
  const {result} = renderHook(() => useVehicle(true), {
    wrapper: ({children}) => <Provider store={store}>{children}</Provider>,
  });
  await pass(0);
  expect(result.current.lastSeen).toBeUndefined();
  answer({});
  await pass(1);
  expect(result.current.lastSeen).toBe('7:21 AM');
  await pass(24 * 60);
  expect(result.current.lastSeen).toBe('7:21 AM, 4 Jan');
  jest.useRealTimers();
});
