import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {AppState, Image} from 'react-native';

import {onReconnect} from '@/platform/network';

import {ProfileImageView} from './ProfileImageView';

jest.mock('@/platform/network', () => ({onReconnect: jest.fn(() => jest.fn())}));

const returns = jest.spyOn(AppState, 'addEventListener');

it.each([
  ['the connection', () => jest.mocked(onReconnect).mock.lastCall![0]()],
  ['the user', () => returns.mock.lastCall![1]('active')],
])('tries a photo again that has failed once %s is back', (_, comeBack) => {
  render(<ProfileImageView image_url="http://school/photo.jpg" />);
  const photo = () => screen.UNSAFE_getByType(Image);
  const isShown = () =>
    (photo().props as {source: {uri?: string}}).source.uri === 'http://school/photo.jpg';
  fireEvent(photo(), 'error');
  expect(isShown()).toBe(false);
  act(comeBack);
  expect(isShown()).toBe(true);
});
