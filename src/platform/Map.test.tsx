import {render, screen} from '@testing-library/react-native';
import {Platform} from 'react-native';

import {Map} from './Map';

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock".
 */
const mockMoves = jest.fn();
const mockAsks = jest.fn(() => Promise.resolve({granted: false}));
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: () => mockAsks(),
  requestForegroundPermissionsAsync: () => Promise.resolve({granted: false}),
}));
jest.mock('react-native-maps', () => {
  const {useImperativeHandle} = require('react') as typeof import('react');
  const {View, Text} = require('react-native') as typeof import('react-native');
  const MapView = ({ref, children}: {ref: React.Ref<object>; children: React.ReactNode}) => {
    'use no memo';
    // The kind of move is recorded as the first argument, so one list shows regions and cameras in
    // order.
    useImperativeHandle(ref, () => ({
      animateToRegion: (region: object) => mockMoves('region', region),
      animateCamera: (camera: object) => mockMoves('camera', camera),
    }));
    return <View>{children}</View>;
  };
  const Marker = ({title}: {title: string}) => {
    'use no memo';
    return <Text>{title}</Text>;
  };
  return {__esModule: true, default: MapView, Marker};
});

it('shows the first place from near, and later ones as near as the user looks', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const {rerender} = render(<Map isSpot />);
  expect(mockMoves).not.toHaveBeenCalled();
  const first = {latitude: 0, longitude: 78};
  rerender(<Map isSpot place={first} text="Home" />);
  expect(screen.getByText('Home')).toBeTruthy();
  const next = {latitude: 1, longitude: 78};
  rerender(<Map isSpot place={next} text="Home" />);
  // Only the first move carries deltas, which set the zoom; the second names just a centre and so
  // leaves the zoom alone.
  expect(mockMoves.mock.calls).toEqual([
    ['region', {...first, latitudeDelta: 0.002, longitudeDelta: 0.002}],
    ['camera', {center: next}],
  ]);
});

it('stays where it begins until the marker has moved', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  // The mock is shared by the tests, so moves of an earlier one would count here.
  mockMoves.mockClear();
  const first = {latitude: 0, longitude: 78};
  const {rerender} = render(<Map place={first} />);
  // A copy with equal numbers is a new object, yet must not count as a move.
  rerender(<Map place={{...first}} />);
  expect(mockMoves).not.toHaveBeenCalled();
  const next = {latitude: 0, longitude: 79};
  rerender(<Map place={next} />);
  expect(mockMoves.mock.calls).toEqual([['camera', {center: next}]]);
});

it('asks where the phone is only where that is to be seen', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  mockAsks.mockClear();
  render(<Map hidesOwnPosition />);
  expect(mockAsks).not.toHaveBeenCalled();
  render(<Map />);
  expect(mockAsks).toHaveBeenCalled();
});
