import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import type {AppNavigation} from '@/navigation/params';
import {takePhoto} from '@/platform/pickFiles';
import {usePosition, type Reading} from '@/platform/position';
import {addressOfPlace} from '@/services/places';
import {store} from '@/Store/store';

import MarkGeoAttendance from './MarkGeoAttendance';
import {updateStaffAttendance} from './staffAttendanceService';

jest.mock('@/platform/Map', () => ({Map: () => null}));
jest.mock('@/platform/position', () => ({usePosition: jest.fn()}));
jest.mock('@/platform/pickFiles', () => ({takePhoto: jest.fn()}));
jest.mock('@/services/places', () => ({addressOfPlace: jest.fn()}));
jest.mock('@/components/states/useIsSettled', () => ({useIsSettled: () => true}));
jest.mock('./staffAttendanceService', () => ({updateStaffAttendance: jest.fn()}));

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

it('sends no place that it does not know, and opens no camera over what is being sent', async () => {
  await press('Click Photo');
  await press('SUBMIT');
  await find(place);
  expect(takePhoto).toHaveBeenCalledTimes(1);
  expect(sent.mock.calls).toEqual([
    [expect.objectContaining({latitude: null, longitude: null, address: null}), expect.anything()],
  ]);
});

it('opens no second camera over an open one', async () => {
  jest.mocked(takePhoto).mockReturnValue(new Promise(() => undefined));
  await press('Click Photo');
  await find(place);
  expect(takePhoto).toHaveBeenCalledTimes(1);
});
