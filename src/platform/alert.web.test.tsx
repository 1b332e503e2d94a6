/*
 * Drives the browser's alerts through showDialog and a mounted AlertHost: their order, and what a
 * button still does after closePopups. The queue belongs to the module and outlives a render, so a
 * test has to press its alerts away or the next one starts with them.
 */
import {act, render, screen, userEvent} from '@testing-library/react-native';

import {AlertHost, showDialog} from './alert.web';
import {closePopups} from './openPopups';

jest.mock('@/styling/theme', () => ({
  useCurrentTheme: () => ({Common: {}, Colors: {}, FontSize: {}}),
}));

it('shows one alert after another, and a button closes it before it acts', async () => {
  // Shows an alert from within a button's step. "No Data Found" is waiting by then, so "Removed"
  // comes after it.
  const remove = jest.fn(() => showDialog({message: 'Removed'}));
  render(<AlertHost />);
  act(() => {
    showDialog({
      title: 'Remove it?',
      buttons: [
        {text: 'Cancel', style: 'cancel'},
        {text: 'Remove', onPress: remove},
      ],
    });
    showDialog({message: 'No Data Found'});
  });
  expect(screen.queryByText('No Data Found')).toBeNull();
  await userEvent.press(screen.getByRole('button', {name: 'Remove'}));
  expect(remove).toHaveBeenCalledTimes(1);
  await userEvent.press(screen.getByRole('button', {name: 'OK'}));
  expect(screen.getByText('Removed')).toBeTruthy();
  await userEvent.press(screen.getByRole('button', {name: 'OK'}));
  expect(screen.queryByRole('button')).toBeNull();
});

it('over the screen of a notification an alert only closes, unless something waits for its button', async () => {
  const remove = jest.fn();
  const go = jest.fn();
  render(<AlertHost />);
  act(() => {
    showDialog({message: 'Remove it?', buttons: [{text: 'Yes', onPress: remove}]});
    showDialog({message: 'Not confirmed', buttons: [{text: 'OK', onPress: go, isAwaited: true}]});
    // Runs while both alerts stand: the plain button then closes without its step, and the awaited
    // one still acts, hence 0 and 1 calls.
    void closePopups(() => undefined);
  });
  await userEvent.press(screen.getByRole('button', {name: 'Yes'}));
  await userEvent.press(screen.getByRole('button', {name: 'OK'}));
  expect([remove, go].map(({mock}) => mock.calls.length)).toEqual([0, 1]);
});
