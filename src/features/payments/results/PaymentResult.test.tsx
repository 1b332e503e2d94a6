import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {Provider} from 'react-redux';

import {enterAccount} from '@/Store/account';
import {store} from '@/Store/store';

import {PaymentResult} from './PaymentResult';
import {reportPayment} from './reportPayment';

jest.mock('./reportPayment', () => ({reportPayment: jest.fn(), unconfirmed: () => 'Order 7'}));

it('reports once whoever is signed in meanwhile, and again only when asked to', async () => {
  let answer = (_: {receipt: string}) => {};
  let fail = () => {};
  jest.mocked(reportPayment).mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        answer = resolve;
        fail = () => reject(new Error('cut off'));
      }),
  );
  render(
    <Provider store={store}>
      <PaymentResult payment={{ORDER_ID: 7}}>{receipt => <Text>{receipt}</Text>}</PaymentResult>
    </Provider>,
  );
  await act(async () =>
    store.dispatch(enterAccount({school: null, token: 'other', student: {studentid: 2}})),
  );
  expect(reportPayment).toHaveBeenCalledTimes(1);
  await act(async () => fail());
  screen.getByText('Order 7');
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  expect(reportPayment).toHaveBeenCalledTimes(2);
  await act(async () => answer({receipt: 'the receipt'}));
  screen.getByText('the receipt');
});
