import {NavigationContainer} from '@react-navigation/native';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import type {FeeInstallmentwiseReply} from '@/contract/fees';
import type {AppNavigation} from '@/navigation/params';
import {dropLists, enterAccount} from '@/Store/account';
import {fees} from '@/Store/slices/fees';
import {store} from '@/Store/store';

import {feeinstallmentwise} from '../feesService';
import {onlineFee} from './feePages';
import {prepareRecord, type FeeRecord} from './feeRules';
import {FeeSelectionPage} from './FeeSelectionPage';
import {InstalmentView} from './InstalmentView';
import type {FeeState} from './useFeeRecord';
import type {Gateways} from './useGateways';

jest.mock('../feesService', () => ({feeinstallmentwise: jest.fn()}));

jest.useFakeTimers();

const wrapper = ({children}: {children: ReactNode}) => (
  <Provider store={store}>{children}</Provider>
);

const installment = {paidamount: 100, feecycle: []};
const data = {
  student_online_fee_mode: 2,
  template_installment_data: {a__XX__School: {Spring: installment}, b__XX__Bus: {}},
};
const fresh = () => prepareRecord(data, onlineFee);

const show = (record: FeeRecord) => (
  <InstalmentView
    fee={{record, setRecord: changed => screen.rerender(show(changed))} as FeeState}
    page={onlineFee}
    gateways={{isOffered: false} as Gateways}
    storeFeeSelection={() => undefined}
    isCovered={false}
  />
);

it('lists the kinds of fees by itself while none is chosen, also once a new record has come', async () => {
  render(show(fresh()), {wrapper});
  fireEvent.press(await screen.findByText('School'));
  expect(screen.getByText('Spring')).toBeTruthy();
  expect(screen.queryByText('Select Template')).toBeNull();
  screen.rerender(show(fresh()));
  expect(await screen.findByText('Select Template')).toBeTruthy();
});

it('does so only once the choice of a school year has gone: iPhones show no two pop-ups', async () => {
  let answer = (_: FeeInstallmentwiseReply) => {};
  jest.mocked(feeinstallmentwise).mockReturnValue(new Promise(resolve => (answer = resolve)));
  render(<FeeSelectionPage page={onlineFee} navigation={{} as AppNavigation} />, {wrapper});
  fireEvent.press(screen.getByRole('button', {name: /^Session/}));
  await act(async () => answer({message: 'Successfully', data}));
  expect(screen.getByText('Select Mode first')).toBeTruthy();
  expect(screen.queryByText('Select Template')).toBeNull();
  fireEvent.press(await screen.findByText('Apply'));
  expect(await screen.findByText('Select Template')).toBeTruthy();
});

it('nor beside the open choice of a gateway, when a new record comes meanwhile', async () => {
  const gateways = [{id: 1, name: 'Billdesk'}];
  const offering = {
    ...data,
    is_marchant_selection: true,
    marchant_details: {Student_Fee_Mobile_IOS: gateways, Student_Fee_Mobile_Android: gateways},
  };
  const answer = (more: object) => ({message: 'Successfully', data: {...offering, ...more}});
  jest.mocked(feeinstallmentwise).mockResolvedValue(answer({}));
  render(<FeeSelectionPage page={onlineFee} navigation={{} as AppNavigation} />, {wrapper});
  fireEvent.press(await screen.findByText('School'));
  fireEvent.press(screen.getByRole('button', {name: /^Payment Gateway/}));
  jest.mocked(feeinstallmentwise).mockResolvedValue(answer({total_advance_amt: 50}));
  await act(async () => store.dispatch(fees.actions.confirmOrder('7')));
  expect(screen.getByText('Select Mode first')).toBeTruthy();
  expect(screen.queryByText('Select Template')).toBeNull();
  fireEvent.press(screen.getByText('Billdesk'));
  expect(await screen.findByText('Select Template')).toBeTruthy();
});

it('tells why nothing can be paid where the school offers a choice of gateways without any', async () => {
  const offering = {...data, is_marchant_selection: true, marchant_details: {}};
  jest.mocked(feeinstallmentwise).mockResolvedValue({message: 'Successfully', data: offering});
  render(<FeeSelectionPage page={onlineFee} navigation={{} as AppNavigation} />, {wrapper});
  expect(await screen.findByText(/has not named a way to pay online/)).toBeTruthy();
});

const answer = (name: string, due = 100, more = {}) => {
  const gateways = [{id: name, name}];
  const feecycle = ['Tuition', 'Music'].map(componentname => ({
    componentname,
    componentperiodid: componentname,
    payableamount: due / 2,
  }));
  const Spring = {paidamount: due, feecycle, installment_to_date: '01-01-2020', as_on: name};
  const loaded = {
    student_online_fee_mode: 0,
    installment_data: {Spring: {...Spring, ...more}},
    paid_installment_data: {},
    total_misc_due_amt: 0,
    total_advance_amt: 0,
    component_selection: true,
    is_marchant_selection: true,
    marchant_details: {Student_Fee_Mobile_IOS: gateways, Student_Fee_Mobile_Android: gateways},
  };
  jest.mocked(feeinstallmentwise).mockResolvedValue({message: 'Successfully', data: loaded});
};
const comesAnew = (...record: Parameters<typeof answer>) => {
  answer(...record);
  return act(async () => store.dispatch(dropLists()));
};
/** Opens the page and its sheet, and leaves out the music there. */
const leaveOutMusic = async () => {
  const page = <FeeSelectionPage page={onlineFee} navigation={{} as AppNavigation} />;
  render(<NavigationContainer>{page}</NavigationContainer>, {wrapper});
  fireEvent.press(await screen.findByText('Fee Details >>'));
  fireEvent.press(await screen.findByText('Music'));
};

it('keeps a choice while the dues are the same, beside the gateways and times of the newest answer', async () => {
  answer('Billdesk');
  await leaveOutMusic();
  await comesAnew('Atom');
  fireEvent.press(screen.getByText('Select'));
  expect(screen.getAllByText('₹\u00a050')).toHaveLength(2);
  await comesAnew('Paytm');
  expect(screen.getAllByText('₹\u00a050')).toHaveLength(2);
  // Part of it is paid from another phone, under the open sheet.
  fireEvent.press(screen.getByText('Fee Details >>'));
  await comesAnew('Paytm', 80);
  fireEvent.press(screen.getByText('Select'));
  expect(screen.getAllByText('₹\u00a080')).toHaveLength(2);
  fireEvent.press(screen.getByRole('button', {name: /^Payment Gateway/}));
  expect(await screen.findByText('Paytm')).toBeTruthy();
});

const enter = (studentid: number) =>
  store.dispatch(
    enterAccount({school: null, token: 'x', student: {studentid, studentprofileid: studentid}}),
  );

it.each([
  ['a sibling with the same dues', () => act(async () => enter(8))],
  ['a record with other references', () => comesAnew('Billdesk', 100, {referenceIds: '7'})],
])('a choice does not pass to %s', async (_, change) => {
  enter(7);
  answer('Billdesk');
  await leaveOutMusic();
  fireEvent.press(screen.getByText('Select'));
  expect(screen.getAllByText('₹\u00a050')).toHaveLength(2);
  await change();
  expect(screen.getAllByText('₹\u00a0100')).toHaveLength(2);
});
