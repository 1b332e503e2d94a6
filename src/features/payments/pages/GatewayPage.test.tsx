import AsyncStorage from '@react-native-async-storage/async-storage';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {BackHandler} from 'react-native';

import type {DashboardData} from '@/contract/home';
import {returnTo} from '@/navigation/container';
import {showDialog} from '@/platform/alert';
import {sessionContext} from '@/services/http/apiClient';
import {enterAccount} from '@/Store/account';
import {store} from '@/Store/store';
import {unsettledPayments} from '@/Store/unsettledPayments';

import {feeSubmit, feeUpdate} from '../feesService';
import {payUsingMerchant} from '../gateways/payUsingMerchant';
import type {NextPage} from '../gateways/payment';
import {startPayment} from '../paying/startPayment';
import {settlePayments} from '../results/settlePayments';
import PayWeb from './PayWeb';

jest.mock('../feesService', () => ({feeSubmit: jest.fn(), feeUpdate: jest.fn()}));
jest.mock('@/platform/WebPage', () => ({WebPage: () => null}));
jest.mock('@/platform/alert', () => ({showDialog: jest.fn()}));
jest.mock('@/navigation/heldPages', () => ({
  mayInterrupt: () => true,
  holdNotifications: () => () => undefined,
}));
jest.mock('@/navigation/container', () => ({returnTo: jest.fn()}));

const payer = {name: '', email: '', mobile: '', address: '', pincode: '', city: ''};
const config = {marchantcompany: 'atom', domainname: 'https://bank.example/pay'};

const enter = (studentid: number) => {
  const student = {studentid} as DashboardData;
  const school = {id: 1, domain: 'https://north.example'};
  store.dispatch(enterAccount({school, token: 'secret', student}));
  return student;
};

/** The payment's page as the billing form opens it. */
const openPage = async (ORDER_ID: number, student = enter(7)) => {
  const order = {ORDER_ID, TXN_AMOUNT: 500};
  const asked = {order, payer, student, config, session: sessionContext()};
  const {params} = (await payUsingMerchant(asked)) as NextPage;
  const page = render(<PayWeb {...({route: {params}} as Parameters<typeof PayWeb>[0])} />);
  await act(async () => undefined);
  return page;
};

const answer = (choice: string) =>
  jest.mocked(showDialog).mock.lastCall![0].buttons!.find(({text}) => text === choice)!.onPress!();

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.clearAllMocks();
});

let goBack: () => unknown;

it.each([
  ['the back button', () => expect(goBack()).toBe(true)],
  ['its arrow', () => fireEvent.press(screen.getByRole('button', {name: 'Back'}))],
])('is left by %s only after one question; then nothing is in doubt', async (_, press) => {
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((__, handler) => {
    goBack = handler as () => unknown;
    return {remove: () => undefined};
  });
  await openPage(1);
  press();
  press();
  expect(showDialog).toHaveBeenCalledTimes(1);
  answer('Stay');
  expect(returnTo).not.toHaveBeenCalled();
  expect(await unsettledPayments()).toMatchObject([{ORDER_ID: '1'}]);
  press();
  answer('Leave');
  expect(returnTo).toHaveBeenCalledWith('Dashboard');
  expect(await unsettledPayments()).toEqual([]);
});

it.each<[string, (pay: () => Promise<unknown>) => Promise<unknown>]>([
  [
    'the payer pays again',
    pay => {
      jest.mocked(showDialog).mockImplementation(() => answer('Pay Again'));
      return expect(pay()).rejects.toThrow('ordered');
    },
  ],
  [
    'a week has gone',
    async () => {
      const later = Date.now() + 8 * 24 * 60 * 60 * 1000;
      const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
      await settlePayments();
      clock.mockRestore();
    },
  ],
])(
  'is asked about before each payment for the same child, when the app has ended behind it, until %s',
  async (_, settle) => {
    (await openPage(3)).unmount();
    expect(JSON.stringify(await unsettledPayments())).not.toContain('secret');
    await settlePayments();
    jest.mocked(feeSubmit).mockResolvedValue({data: {msg: 'ordered'}});
    await expect(startPayment({}, enter(8), payer)).rejects.toThrow('ordered');
    const student = enter(7);
    expect(showDialog).not.toHaveBeenCalled();
    expect(feeUpdate).not.toHaveBeenCalled();

    jest.mocked(showDialog).mockImplementation(() => answer('Cancel'));
    const pay = () => startPayment({}, student, payer);
    await expect(pay()).resolves.toBeUndefined();
    await expect(pay()).resolves.toBeUndefined();
    expect(showDialog).toHaveBeenCalledTimes(2);
    expect(showDialog).toHaveBeenCalledWith(
      expect.objectContaining({
        title: 'Payment not confirmed',
        message: expect.stringMatching(/^₹.500 on .+\nOrder Reference No. 3/),
      }),
    );
    await settle(pay);
    jest.mocked(showDialog).mockClear();
    await expect(pay()).rejects.toThrow('ordered');
    expect(showDialog).not.toHaveBeenCalled();
  },
);
