/*
 * Checks how a person's picture recovers and when it is replaced. The network module is a mock,
 * while `AppState` is only spied on, so that both tests can reach the callbacks which the
 * component registers.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {AppState, Image} from 'react-native';

import {onReconnect} from '@/platform/network';

import {ProfileImageView} from './ProfileImageView';

jest.mock('@/platform/network', () => ({onReconnect: jest.fn(() => jest.fn())}));

const returns = jest.spyOn(AppState, 'addEventListener');
const photo = () => screen.UNSAFE_getByType(Image);

// Each `comeBack` looks up the last registered callback only when it is called, after the render
// has subscribed; read while this table is built, there would be none.
it.each([
  ['the connection', () => jest.mocked(onReconnect).mock.lastCall![0]()],
  ['the user', () => returns.mock.lastCall![1]('active')],
])('tries a photo again that has failed once %s is back', (_, comeBack) => {
  render(<ProfileImageView image_url="http://school/photo.jpg" />);
  const isShown = () =>
    (photo().props as {source: {uri?: string}}).source.uri === 'http://school/photo.jpg';
  fireEvent(photo(), 'error');
  expect(isShown()).toBe(false);
  act(comeBack);
  expect(isShown()).toBe(true);
});

// Another width leaves the key alone and keeps the instance; another address changes the key, so
// React mounts a new one.
it("gives each person's photo a picture of its own when a list uses the row again", () => {
  render(<ProfileImageView image_url="http://school/asha.jpg" />);
  const first = photo();
  screen.rerender(<ProfileImageView image_url="http://school/asha.jpg" imageWidth={60} />);
  expect(photo() === first).toBe(true);
  screen.rerender(<ProfileImageView image_url="http://school/ravi.jpg" />);
  expect(photo() === first).toBe(false);
});
