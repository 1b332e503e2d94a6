import {NavigationContext} from '@react-navigation/native';
import {act, render, screen} from '@testing-library/react-native';

import {unknownVehicle} from './vehicle';
import {VehicleView} from './VehicleView';

jest.mock('@/platform/Map', () => {
  const {Text} = jest.requireActual<typeof import('react-native')>('react-native');
  return {Map: () => <Text>Map</Text>};
});

it('Google’s map goes with its page and is a new one after the return', () => {
  const hear = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_: string, changed: () => void) => {
      hear.add(changed);
      return () => hear.delete(changed);
    },
  };
  const vehicle = {...unknownVehicle, mode: 'map' as const, place: {latitude: 30, longitude: 78}};
  render(
    <NavigationContext.Provider value={navigation as never}>
      <VehicleView vehicle={vehicle} text="Bus" />
    </NavigationContext.Provider>,
  );
  const isDrawnWhen = (isInFront: boolean) => {
    isFocused = isInFront;
    act(() => hear.forEach(changed => changed()));
    return screen.queryByText('Map') !== null;
  };
  expect([true, false, true].map(isDrawnWhen)).toEqual([true, false, true]);
});
