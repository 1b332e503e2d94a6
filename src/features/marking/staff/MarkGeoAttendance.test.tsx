import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Alert} from 'react-native';
import {Provider} from 'react-redux';

import type {AppNavigation} from '@/navigation/params';
import {takePhoto} from '@/platform/pickFiles';
import {usePosition, type Reading} from '@/platform/position';
import {addressOfPlace} from '@/services/places';
import {RequestFailure} from '@/services/http/createClient';
import {store} from '@/Store/store';

import MarkGeoAttendance from './MarkGeoAttendance';
import {fetchAttendanceDetails, updateStaffAttendance} from './staffAttendanceService';

jest.mock('@/navigation/container', () => ({returnTo: jest.fn()}));
jest.mock('@/platform/Map', () => ({Map: () => null}));
jest.mock('@/platform/position', () => ({usePosition: jest.fn()}));
jest.mock('@/platform/pickFiles', () => ({takePhoto: jest.fn()}));
jest.mock('@/services/places', () => ({addressOfPlace: jest.fn()}));
jest.mock('@/components/states/useIsSettled', () => ({useIsSettled: () => true}));
jest.mock('./staffAttendanceService', () => ({
  fetchAttendanceDetails: jest.fn(),
  updateStaffAttendance: jest.fn(),
}));

const photo = {name: 'me.jpg', type: 'image/jpeg', size: 1, uri: 'file:///me.jpg'};
const place: Reading = {latitude: 30.34, longitude: 78.06, accuracy: 20};
const sent = jest.mocked(updateStaffAttendance);
const page = () => (
  <Provider store={store}>
    <MarkGeoAttendance
      navigation={{goBack: jest.fn()} as unknown as AppNavigation}
      route={{
        name: 'MarkGeoAttendance',
        key: '',
        params: {employeeData: {employeeId: 300, name: 'Meera'}},
      }}
    />
  </Provider>
);
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
/** The phone has found out where it is. */
const find = (found: Reading) =>
  act(async () => {
    jest.mocked(usePosition).mockReturnValue(found);
    screen.rerender(page());
  });

beforeEach(async () => {
  jest.clearAllMocks();
  jest.mocked(usePosition).mockReturnValue(undefined);
  jest.mocked(takePhoto).mockResolvedValue(photo);
  jest.mocked(addressOfPlace).mockResolvedValue('1, School Road');
  sent.mockReturnValue(new Promise(() => undefined));
  render(page());
  await act(async () => undefined);
});

it('opens the camera once when the place is found, and sends that place', async () => {
  expect(takePhoto).not.toHaveBeenCalled();
  await find(place);
  await find(place);
  expect(takePhoto).toHaveBeenCalledTimes(1);
  await press('SUBMIT');
  const {latitude, longitude, address} = sent.mock.calls[0]![0];
  expect([latitude, longitude, address]).toEqual([30.34, 78.06, '1, School Road']);
});

it('asks before it sends no place, and opens no camera over a photo', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  await press('Click Photo');
  await press('SUBMIT');
  expect(sent).not.toHaveBeenCalled();
  const [title, , [wait, sendWithout] = []] = alert.mock.lastCall!;
  expect([title, wait?.text]).toEqual(['Your position is not known yet.', 'Wait']);
  await act(async () => sendWithout?.onPress?.());
  await find(place);
  expect(takePhoto).toHaveBeenCalledTimes(1);
  expect(sent.mock.calls).toEqual([
    [expect.objectContaining({latitude: null, longitude: null, address: null}), expect.anything()],
  ]);
});

it('sends at once where the phone may not tell its place', async () => {
  await find('refused' as never);
  await press('Click Photo');
  await press('SUBMIT');
  expect(sent).toHaveBeenCalledTimes(1);
});

it('after a lost answer the same clock-in goes out until the month shows it', async () => {
  jest.useFakeTimers();
  // Android's next alert waits until this one is closed.
  const alert = jest
    .spyOn(Alert, 'alert')
    .mockImplementation((_title, _message, buttons) => buttons?.[0]?.onPress?.());
  const submitAt = async (time: string) => {
    jest.setSystemTime(new Date(time));
    await press('SUBMIT');
    await act(() => jest.advanceTimersByTimeAsync(1));
    await act(() => jest.advanceTimersByTimeAsync(1)); // what was sent leads on a step later
  };
  const monthWith = (in_time: string, out_time?: string) =>
    jest
      .mocked(fetchAttendanceDetails)
      .mockResolvedValue({attendance_array: [{31: {in_time, out_time}}]});
  const noAnswer = new RequestFailure('POST', 'x');
  monthWith('');
  sent.mockRejectedValue(noAnswer);
  await find(place);

  await submitAt('2026-12-31T15:00:00');
  sent.mockResolvedValueOnce({message: 'Closed'});
  await submitAt('2026-12-31T15:01:00');
  // What was refused has ended, and so has what is older than an hour.
  await submitAt('2026-12-31T15:02:00');
  await submitAt('2026-12-31T23:59:10');
  await submitAt('2027-01-01T00:01:00');
  jest.mocked(fetchAttendanceDetails).mockRejectedValueOnce(noAnswer);
  await submitAt('2027-01-01T00:02:00');
  // The page was closed and opened again.
  screen.unmount();
  render(page());
  await press('Click Photo');
  monthWith('2026-12-31 23:59:00.0');
  await submitAt('2027-01-01T00:03:00');
  expect(fetchAttendanceDetails).toHaveBeenLastCalledWith('01-12-2026');
  expect(alert.mock.lastCall?.[1]).toBe(
    'Your Attendance Updated Successfully. It is that of 11:59 PM. To record a later time, clock in again.',
  );
  sent.mockResolvedValueOnce({message: 'successfully'});
  await submitAt('2027-01-01T00:30:00');
  expect(alert.mock.lastCall?.[0]).toBe('Your Attendance Updated Successfully');
  // Nobody asked again for the clock-in: the day shows it beside the one for going home.
  await submitAt('2027-01-01T09:00:00');
  await submitAt('2027-01-01T15:00:00');
  monthWith('2027-01-01 09:00:00.0', '2027-01-01 15:00:00.0');
  await submitAt('2027-01-01T15:01:00');
  expect(alert.mock.lastCall?.[1]).toMatch(/^Your Attendance .* 3:00 PM/);
  expect(sent.mock.calls.map(([{datetime}]) => datetime)).toEqual([
    '31-12-2026 15:00:00',
    '31-12-2026 15:00:00',
    '31-12-2026 15:02:00',
    '31-12-2026 23:59:10',
    '31-12-2026 23:59:10',
    '01-01-2027 00:30:00',
    '01-01-2027 09:00:00',
    '01-01-2027 15:00:00',
  ]);
  jest.useRealTimers();
});

it('opens no second camera over an open one', async () => {
  jest.mocked(takePhoto).mockReturnValue(new Promise(() => undefined));
  await press('Click Photo');
  await find(place);
  expect(takePhoto).toHaveBeenCalledTimes(1);
});
