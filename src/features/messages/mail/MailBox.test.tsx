import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {Provider} from 'react-redux';

import {mail} from '@/Store/slices/mail';
import {store} from '@/Store/store';

import MailBox from './MailBox';

jest.mock('./mailService', () => ({
  fetchInbox: async () => ({
    data: {datamap: ['Maps', 'Marks'].map((subject, id) => ({id, subject}))},
  }),
  fetchOutbox: async () => ({}),
}));

it('marks mails while they are being selected, and opens them otherwise', async () => {
  const Stack = createNativeStackNavigator();
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="MailBox" component={MailBox as ComponentType} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await screen.findByText('Maps');
  screen.getByText('Compose');
  await act(async () => store.dispatch(mail.actions.setIsInSelectMode(true)));
  expect(screen.queryByText('Compose')).toBeNull();
  const press = (name: RegExp) =>
    act(async () => fireEvent.press(screen.getByRole('checkbox', {name})));
  await press(/Maps/);
  await press(/Marks/);
  await press(/Maps/);
  screen.getByText('Mark as Read');
  expect(screen.getByRole('checkbox', {name: /Marks/})).toBeChecked();
  await press(/Marks/);
  screen.getByText('Compose');
  expect(screen.queryByRole('checkbox')).toBeNull();
});
