/*
 * Plays a layout and two keyboard events to the room, and reads the padding that results at its
 * foot.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter, StyleSheet, Text} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

import {KeyboardRoom} from './KeyboardRoom';

it('ends above the keyboard, with what lies free for the system’s bar behind it', async () => {
  render(
    <SafeAreaInsetsContext.Provider value={{top: 24, right: 0, bottom: 48, left: 0}}>
      <KeyboardRoom>
        <Text>Form</Text>
      </KeyboardRoom>
    </SafeAreaInsetsContext.Provider>,
  );
  const room = screen.root;
  const padding = () => StyleSheet.flatten(room.props.style).paddingBottom;
  // The layout goes first, because the keyboard's top edge is measured against the room's height.
  await act(async () => {
    fireEvent(room, 'layout', {
      persist: () => undefined,
      nativeEvent: {layout: {x: 0, y: 0, width: 400, height: 800}},
    });
  });
  const move = (name: string, screenY: number) =>
    act(async () => void DeviceEventEmitter.emit(name, {endCoordinates: {screenY}}));
  await move('keyboardDidShow', 500);
  expect(padding()).toBe(800 - 500 - 48);
  // Android counts the screen without its bars here.
  await move('keyboardDidHide', 800 - 24 - 48);
  // The reported edge is 728, so a room still avoiding the keyboard would keep 800 - 728 - 48 =
  // 24.
  expect(padding()).toBe(0);
});
