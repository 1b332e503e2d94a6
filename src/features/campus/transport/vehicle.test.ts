import {vehiclePositionRecord} from '@/contract/campus';
import type {Sent} from '@/contract/kinds';

import {unknownVehicle, vehicleAfter, type Vehicle} from './vehicle';

const seen: Vehicle = {
  mode: 'map',
  place: {latitude: 30.3, longitude: 78},
  registrationno: 'UK07',
  address: 'Clock Tower',
  seenAt: 5,
};
const sent = {registrationno: 'UK08', update_address: 'School', is_tacking_url: 0};
const moved: Partial<Vehicle> = {mode: 'map', registrationno: 'UK08', address: 'School', seenAt: 9};

test.each<[string, Sent<typeof vehiclePositionRecord> | undefined, Partial<Vehicle>]>([
  [
    'coordinates as texts',
    {...sent, current_latitude: '30.4', current_longitude: '78.1'},
    {...moved, place: {latitude: 30.4, longitude: 78.1}},
  ],
  [
    'coordinates as numbers',
    {...sent, current_latitude: 30.4, current_longitude: 78.1},
    {...moved, place: {latitude: 30.4, longitude: 78.1}},
  ],
  [
    'one coordinate is 0',
    {...sent, current_latitude: '0', current_longitude: '77.5'},
    {...seen, isOld: true},
  ],
  [
    'a coordinate is empty',
    {...sent, current_latitude: '', current_longitude: '77.5'},
    {...seen, isOld: true},
  ],
  [
    'no number',
    {...sent, current_latitude: 'n/a', current_longitude: '77.5'},
    {...seen, isOld: true},
  ],
  ['the tracking page takes over', {is_tacking_url: '1'}, {...seen, mode: 'page', isOld: true}],
  ['neither map nor page', {registrationno: 'UK08'}, {...seen, mode: undefined, isOld: true}],
  [
    'nothing but nulls',
    {current_latitude: null, is_tacking_url: null},
    {...seen, isOld: true, isOver: false},
  ],
  ['nothing more', {}, {...seen, isOld: true, isOver: true}],
  ['no record', undefined, {...seen, isOld: true, isOver: true}],
])('A bus after an answer: %s', (_, record, expected) => {
  expect(vehicleAfter(seen, vehiclePositionRecord(record), 9)).toEqual(expected);
});

test('A bus that never told its place stands nowhere', () => {
  expect(
    vehicleAfter(unknownVehicle, vehiclePositionRecord({...sent, current_latitude: 0}), 9).place,
  ).toBeUndefined();
});
