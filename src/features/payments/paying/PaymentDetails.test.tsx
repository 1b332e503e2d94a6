import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {View} from 'react-native';
import {Provider} from 'react-redux';

import type {DashboardData} from '@/contract/home';
import {container} from '@/navigation/container';
import {MainStack} from '@/navigation/MainStack';
import {sessionContext} from '@/services/http/apiClient';
import {enterAccount} from '@/Store/account';
import {useAppSelector} from '@/Store/hooks';
import {auth} from '@/Store/slices/auth';
import {fees} from '@/Store/slices/fees';
import {store} from '@/Store/store';

import {feeUpdate} from '../feesService';
import type {Sdk, NextPage} from '../gateways/payment';
import {FeesChanged, startPayment} from './startPayment';

jest.mock('./startPayment', () => ({
  ...jest.requireActual<object>('./startPayment'),
  startPayment: jest.fn(),
}));
jest.mock('../feesService', () => ({feeUpdate: jest.fn()}));
jest.mock('@/navigation/routes', () => {
  const load = async () => ({default: () => null});
  return {
    mainRoutes: {
      Dashboard: load,
      Library: load,
      Feeinstallmentwise: load,
      RazorPayReceiptView: load,
      razorWeb: load,
      PaymentDetails: () => jest.requireActual('./PaymentDetails'),
    },
  };
});

const enter = (studentid: number) => {
  const student = {
    studentid,
    studentname: 'Asha',
    emailid: 'asha@example.com',
    mobileno: '9876543210',
    address_obj: {home_address: 'Hill Road 1'},
    pincode: '248001',
  } as DashboardData;
  const school = {id: 1, domain: 'https://north.example'};
  store.dispatch(enterAccount({school, token: `token ${studentid}`, student}));
};

const Root = createNativeStackNavigator();
const App = () => (
  <NavigationContainer ref={container}>
    <Root.Navigator>
      {useAppSelector(state => state.auth.isLoggedIn) ? (
        <Root.Screen name="Drawer" component={MainStack} />
      ) : (
        <Root.Screen name="SignIn" component={View} />
      )}
    </Root.Navigator>
  </NavigationContainer>
);
const pages = () => container.getRootState()?.routes[0]?.state?.routes.map(({name}) => name);
const leave = () => container.goBack();
const confirmAnother = () => store.dispatch(fees.actions.confirmOrder('6'));
const payNow = () => fireEvent.press(screen.getByText('Pay Now'));

let proceed: (next?: NextPage | Sdk) => void;
let stop: (failure: Error) => void;
let finish: (end?: NextPage) => void;
const open = jest.fn(() => new Promise<NextPage | undefined>(resolve => (finish = resolve)));

/** The form of child 1, with "Pay Now" tapped. */
const begin = async () => {
  jest.clearAllMocks();
  jest.mocked(startPayment).mockReturnValue(
    new Promise((resolve, reject) => {
      [proceed, stop] = [resolve, reject];
    }),
  );
  enter(1);
  render(
    <Provider store={store}>
      <App />
    </Provider>,
  );
  await act(async () => container.navigate('PaymentDetails'));
  await screen.findByText('Pay Now');
  // A page that has just opened is deaf for a moment.
  await waitFor(() => {
    payNow();
    expect(startPayment).toHaveBeenCalled();
  });
};

const receipt = (): NextPage => ({
  route: 'RazorPayReceiptView',
  params: {ORDER_ID: '7', responseData: {}, session: sessionContext()},
});
const choice = (): NextPage => ({route: 'Feeinstallmentwise', params: undefined});

const home = 'Dashboard';
const form = 'PaymentDetails';
const shown = 'RazorPayReceiptView';

test.each<[string, () => unknown, () => NextPage | undefined, string[]]>([
  ['waits', () => undefined, receipt, [home, shown]],
  ['taps again', payNow, receipt, [home, shown]],
  ['has left', leave, receipt, [home, shown]],
  [
    'reads something else',
    () => container.navigate('Library'),
    receipt,
    [home, form, 'Library', shown],
  ],
  ['is signed in for another child', () => enter(2), receipt, [home, shown]],
  ['hears that another order is paid', confirmAnother, receipt, [home, shown]],
  ['may choose again', () => undefined, choice, [home, 'Feeinstallmentwise']],
  ['may not do so for another child', () => enter(2), choice, [home]],
  ['was refused', () => undefined, () => undefined, [home, form]],
  ['was refused what is paid by now', confirmAnother, () => undefined, [home]],
])('the end of a payment whose payer %s', async (_, meanwhile, endOf, expected) => {
  await begin();
  const end = endOf();
  await act(async () => proceed({open}));
  await waitFor(() => expect(open).toHaveBeenCalled());
  await act(async () => meanwhile());
  await act(async () => finish(end));
  expect(pages()).toEqual(expected);
  expect(startPayment).toHaveBeenCalledTimes(1);
  expect(open).toHaveBeenCalledTimes(1);
});

test('the form closes when somebody else has paid: the fees beneath it load anew', async () => {
  await begin();
  await act(async () => stop(new FeesChanged('changed')));
  await waitFor(() => expect(pages()).toEqual([home]));
});

test("a gateway's page takes the form's place", async () => {
  await begin();
  await act(async () => proceed({route: 'razorWeb', params: {}}));
  await waitFor(() => expect(pages()).toEqual([home, 'razorWeb']));
});

test('whoever has signed out sees no page, but the school hears of the payment', async () => {
  jest.mocked(feeUpdate).mockResolvedValue({data: {status: 'Success'}});
  await begin();
  const end = receipt();
  const {session} = end.params as {session: object};
  await act(async () => proceed({open}));
  await waitFor(() => expect(open).toHaveBeenCalled());
  await act(async () => store.dispatch(auth.actions.logoutSuccess()));
  await act(async () => finish(end));
  expect(feeUpdate).toHaveBeenCalledWith(expect.arrayContaining([['ORDERID', '7']]), session);
});

test.each([
  ['has left', leave, [home]],
  ['is signed in for another child', () => enter(2), [home]],
])('no gateway opens for a payer who meanwhile %s', async (_, meanwhile, expected) => {
  await begin();
  await act(async () => meanwhile());
  await act(async () => proceed({open}));
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(open).not.toHaveBeenCalled();
  expect(pages()).toEqual(expected);
});
