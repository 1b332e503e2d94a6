/*
 * Runs startPayment against a demo school that listens on a real address, to show that no order is
 * started on outdated or unknown dues. A case signs in a child, loads its fees and builds a
 * selection just as the fee pages would. Then either the same selection is paid behind the app's
 * back, or the school's answer about the dues is spoilt. The number of start requests shows
 * whether an order went out. The store and appConfig are shared by the cases, so storage, server
 * and host are set anew before each one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import type {FeeSelection} from '@/contract/fees';
import type {DashboardData} from '@/contract/home';
import {lookupReply} from '@/contract/school';
import {changeUser, login} from '@/services/authService';
import {createClient} from '@/services/http/createClient';
import {fetchDashboardData} from '@/services/studentRecord';
import {appConfig} from '@/settings';
import {enterAccount} from '@/Store/account';
import {store} from '@/Store/store';

import {startDemoSchool, type DemoSchool} from '../../../../demo-school/server';
import {customFeeSubmit, feeinstallmentwise, feeSubmit} from '../feesService';
import {componentWiseFee, onlineFee, type FeePage} from '../selection/feePages';
import {
  chooseTemplate,
  isCustomAmount,
  prepareRecord,
  selectionOf,
  toggleInstallment,
  type FeeRecord,
} from '../selection/feeRules';
import {customPayment, instalmentPayment, isAnyAmount} from './paymentRequest';
import {FeesChanged, startPayment} from './startPayment';

// This dialog never calls a button's onPress. If a payment were in doubt, paysAgain would wait for
// an answer without end, so the cases depend on there being none.
jest.mock('@/platform/alert', () => ({showDialog: jest.fn()}));

const start = 'api/studentfee/initiateStudentOnlineFee';
const payer = {
  name: 'Asha Rao',
  email: 'asha@mail.example',
  mobile: '9812345670',
  address: 'Hill Road 1',
  pincode: '248001',
  city: '',
};

let server: DemoSchool;
beforeEach(async () => {
  await AsyncStorage.clear();
  server = await startDemoSchool();
  appConfig.api.host = server.url;
});
afterEach(() => server.stop());

/**
 * Signs in as the app does: look up the school, log in, then move to the child at that place in
 * the family. The account is entered last, because startPayment is given no token or client and
 * works with the session of the moment.
 */
const enterChild = async (username: string, place: number) => {
  const found = await createClient(() => ({domain: server.url})).post('api/schools', lookupReply, {
    school_code: 'demo',
  });
  const school = found!.data!.domains![0]!;
  const as = (token?: string) => createClient(() => ({domain: school.domain, token}));
  const reply = await login({username, password: 'demo1234', deviceInfo: ''}, as());
  const child = reply!.data!.family_array?.[place];
  // An account without family_array has no child to move to, so this stays undefined and the token
  // of the login is used below. After a move, the new token takes precedence.
  const moved = child && (await changeUser({studentid: child.studentid!}, as(reply!.token)));
  const token = moved?.token ?? reply!.token!;
  const student = (await fetchDashboardData(as(token))).data as Required<DashboardData>;
  store.dispatch(enterAccount({school, token, student}));
  return student;
};

/** Something to pay, in whatever way the school lets one choose. */
const chosenFrom = (record: FeeRecord, page: FeePage) => {
  // A record without templates gives undefined here and is used as it stands.
  const [template] = Object.keys(record.template_installment_data ?? {});
  const open = template ? chooseTemplate(record, template, page) : record;
  // A free amount needs no instalment, and one that is already selected is kept, since toggling it
  // could undo the choice. Otherwise the first instalment is taken.
  const isChosen = isCustomAmount(open) || open.installment_array.some(each => each.isSelected);
  return isChosen ? open : (toggleInstallment(open, 0, page) as FeeRecord);
};

const choose = async (
  {studentid, studentprofileid, academicyear_array}: Required<DashboardData>,
  page: FeePage,
  yearsAgo: number,
): Promise<FeeSelection> => {
  // The newest year comes first, by number: ids 9, 10 and 8 become 10, 9, 8, so yearsAgo 1 picks
  // 9. Sorted as text, 9 would come before 10.
  const years = academicyear_array.toSorted((one, other) => Number(other.id) - Number(one.id));
  const academicyearid = years[yearsAgo]!.id;
  const ids = {academicyearid, studentid, studentprofileid};
  const reply = await feeinstallmentwise({...ids, ...page.asks});
  const record = chosenFrom(prepareRecord(reply!.data!, page), page);
  // The selection must keep the openDues that selectionOf puts in: without it checkDues returns
  // before it asks the school, and no change would be noticed. The custom amount is read only by
  // customPayment, so it does no harm to instalments.
  return {...selectionOf(record, page), academicyearid, custom_amount: '1000'};
};

/** The same payment on another phone, to its end. */
const payElsewhere = async (selection: FeeSelection, student: DashboardData) => {
  // The request is sent directly, not through startPayment, so neither the question about payments
  // in doubt nor the check of the dues takes place.
  const reply = isAnyAmount(selection)
    ? await customFeeSubmit(customPayment(selection, student, payer))
    : await feeSubmit(instalmentPayment(selection, student, payer));
  const body = new URLSearchParams({order: String(reply!.data!.ORDER_ID), state: 'paid'});
  await fetch(`${server.url}/gateway/end`, {method: 'POST', body});
};

/**
 * Counts anew at each call, so a number taken earlier can be compared with a later one.
 */
const orders = () => server.requests().filter(({path}) => path === start).length;

// The last three columns are the child's place in family_array, the page whose rules apply, and
// how many years to go back from the newest.
test.each<[string, user: string, child: number, page: FeePage, yearsAgo: number]>([
  ['instalments, with fines and an advance', 'student', 0, onlineFee, 0],
  ['instalments by their components', 'parent', 0, componentWiseFee, 0],
  ['a fee template', 'parent', 1, onlineFee, 0],
  ['dues of an earlier year', 'parent', 2, onlineFee, 1],
  ['any amount', 'family', 0, onlineFee, 0],
  ['any amount for an earlier year', 'family', 3, componentWiseFee, 1],
])('%s: what was paid on another phone meanwhile is not paid again', async (_, user, ...how) => {
  const [child, page, yearsAgo] = how;
  const student = await enterChild(user, child);
  const selection = await choose(student, page, yearsAgo);
  // Shows that the selection can be paid at first, so the later refusal must come from what
  // happened in between.
  await expect(startPayment(selection, student, payer)).resolves.toBeTruthy();
  await payElsewhere(selection, student);
  // Taken after the payment elsewhere, so that only a request from the second attempt could raise
  // it.
  const before = orders();
  await expect(startPayment(selection, student, payer)).rejects.toThrow(FeesChanged);
  expect(orders()).toBe(before);
});

test.each(['cut', 'status', 'refused', 'empty'] as const)(
  'a school that does not say what is open (%s) gets no payment until it does',
  async kind => {
    const student = await enterChild('student', 0);
    const selection = await choose(student, onlineFee, 0);
    // Set only after choose, which has to load the same fees undisturbed.
    server.trouble({path: 'api/studentfee/feeinstallmentwise', kind});
    // The line break is the one notStarted puts between its text and the reason. A failed request
    // gives its own reason, an answer without the expected message gives wentWrong.
    await expect(startPayment(selection, student, payer)).rejects.toThrow(
      /^No payment was started.\n(Cannot connect|Something went wrong)/,
    );
    expect(orders()).toBe(0);
    // The trouble is not lifted by hand: it spoils one answer, and the same selection goes through
    // at the next try.
    await expect(startPayment(selection, student, payer)).resolves.toBeTruthy();
  },
);
