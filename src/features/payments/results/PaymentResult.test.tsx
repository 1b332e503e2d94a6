/*
 * Checks the two ways in which PaymentResult gets from a failed report to the receipt: a press on
 * the button, and a confirmation that arrives in the store. The report itself is mocked.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {Provider} from 'react-redux';

import {fees} from '@/Store/slices/fees';
import {store} from '@/Store/store';

import {PaymentResult} from './PaymentResult';
import {reportPayment} from './reportPayment';

// The text is the same for whatever payment is passed, which is why order 8 also waits for "Order
// 7".
jest.mock('./reportPayment', () => ({reportPayment: jest.fn(), unconfirmed: () => 'Order 7'}));

it('turns into the receipt after another try, or once somebody else has reported the payment', async () => {
  const report = jest.mocked(reportPayment);
  report.mockRejectedValue(new Error('cut off'));
  const page = (ORDER_ID: number) => (
    <Provider store={store}>
      <PaymentResult payment={{ORDER_ID}}>{receipt => <Text>{receipt}</Text>}</PaymentResult>
    </Provider>
  );
  render(page(7));
  await screen.findByText('Order 7');
  report.mockResolvedValue({receipt: 'the receipt'});
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  screen.getByText('the receipt');

  report.mockRejectedValue(new Error('cut off'));
  render(page(8));
  await screen.findByText('Order 7');
  report.mockResolvedValue({receipt: 'the receipt'});
  // The store holds order numbers as text, and the page compares String(8) with it. The match
  // changes a dependency of its load, so the report runs again without a press.
  await act(async () => store.dispatch(fees.actions.confirmOrder('8')));
  screen.getByText('the receipt');
});
