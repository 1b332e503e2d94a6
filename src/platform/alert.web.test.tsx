import {act, render, screen, userEvent} from '@testing-library/react-native';

import {AlertHost, showAlert} from './alert.web';

jest.mock('@/styling/theme', () => ({
  useCurrentTheme: () => ({Common: {}, Colors: {}, FontSize: {}}),
}));

it('shows one alert after another, and a button closes it before it acts', async () => {
  const remove = jest.fn(() => showAlert({message: 'Removed'}));
  render(<AlertHost />);
  act(() => {
    showAlert({
      title: 'Remove it?',
      buttons: [
        {text: 'Cancel', style: 'cancel'},
        {text: 'Remove', onPress: remove},
      ],
    });
    showAlert({message: 'No Data Found'});
  });
  expect(screen.queryByText('No Data Found')).toBeNull();
  await userEvent.press(screen.getByRole('button', {name: 'Remove'}));
  expect(remove).toHaveBeenCalledTimes(1);
  await userEvent.press(screen.getByRole('button', {name: 'OK'}));
  expect(screen.getByText('Removed')).toBeTruthy();
  await userEvent.press(screen.getByRole('button', {name: 'OK'}));
  expect(screen.queryByRole('button')).toBeNull();
});
