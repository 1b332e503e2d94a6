import dayjs from 'dayjs';

import type {FeeInstallmentwiseData} from '@/contract/fees';

import {amountRefusal, totalOf} from './amounts';
import {componentWiseFee, onlineFee, type FeePage} from './feePages';
import {
  amountToPay,
  chooseTemplate,
  prepareRecord,
  selectionOf,
  shownFines,
  takeComponents,
  toggleComponent,
  toggleInstallment,
  type FeeRecord,
} from './feeRules';
import {openDuesOf} from './openDues';

const day = (ahead: number) => dayjs().add(ahead, 'day').format('DD-MM-YYYY');

/** An instalment named by a letter, with two components; `ahead` days until it ends. */
const installment = (name: string, ahead: number, parts: readonly (number | string)[]) => ({
  installment_to_date: day(ahead),
  paidamount: totalOf(...parts),
  referenceIds: `r${name}`,
  componentperiodids: `${name}0,${name}1`,
  feecycle: parts.map((payableamount, at) => ({payableamount, componentperiodid: `${name}${at}`})),
});

const owed = (more: FeeInstallmentwiseData = {}): FeeInstallmentwiseData => ({
  student_online_fee_mode: 0,
  installment_data: {
    A: installment('A', -1, ['100.10', 50.05]),
    B: installment('B', 0, [200, 100]),
    C: installment('C', 1, [400, 30]),
  },
  paid_installment_data: {},
  total_misc_due_amt: 0,
  total_advance_amt: 0,
  ...more,
});

/** Taps instalments by their place; a refusal ends the walk. */
const walk = (data: FeeInstallmentwiseData, taps: number[], page: FeePage = onlineFee) =>
  taps.reduce<FeeRecord | string>(
    (record, place) =>
      typeof record === 'string' ? record : toggleInstallment(record, place, page),
    prepareRecord(data, page),
  );

const fines = {normal_fine: 'normal_fine', finearray: [{finapayable: '20'}, {finapayable: 30}]};
const next = 'Please unselect next installment first';
const previous = 'Please select previous installment first';

test.each<
  [string, FeeInstallmentwiseData, number[], string | [total: number | undefined, refs: string]]
>([
  ['what ended yesterday or ends today is chosen', {}, [], [450.15, 'rA,rB']],
  ['the next one can follow', {}, [2], [880.15, 'rA,rB,rC']],
  ['the first one waits for the second', {}, [0], next],
  ['back to front everything can go', {}, [1, 0], [0, '']],
  ['none is left out', {}, [1, 2], previous],
  ['unless the order is free', {installment_seq_ignore: true}, [0, 2], [730, 'rB,rC']],
  ['fixed components keep the order', {student_online_fee_mode: '4'}, [0], next],
  ['fines count from the start', fines, [], [500.15, 'rA,rB']],
  ['and remain alone', fines, [1, 0], [50, '']],
  ['a wallet due joins them', {...fines, pending_imprest_amt: '75'}, [], [575.15, 'rA,rB']],
  ['and takes them along', {...fines, pending_imprest_amt: 75}, [1, 0], [0, '']],
  ['a wallet due that is no number', {pending_imprest_amt: ''}, [], [undefined, 'rA,rB']],
  [
    'other dues less the advance',
    {total_misc_due_amt: 9.9, total_advance_amt: 60.05},
    [],
    [400, 'rA,rB'],
  ],
  [
    'a waived fine and a free instalment cost nothing',
    {
      normal_fine: 'normal_fine',
      finearray: [{}, {finapayable: '1,030.00'}],
      installment_data: {
        A: {...installment('A', -1, []), paidamount: undefined},
        B: {...installment('B', -1, []), paidamount: '1,00,500.00'},
      },
    },
    [],
    [101530, 'rA,rB'],
  ],
  ['a missing part leaves no total', {total_advance_amt: undefined}, [], [undefined, 'rA,rB']],
])('choosing instalments: %s', (_, more, taps, expected) => {
  const record = walk(owed(more), taps);
  expect(
    typeof record === 'string'
      ? record
      : [amountToPay(record, onlineFee), record.selected_referenceIds],
  ).toEqual(expected);
});

test.each([
  ['online', onlineFee, 0],
  ['component-wise', componentWiseFee, 2],
])('fines behind a waived first one: %s', (_, page, shown) => {
  const finearray = [{finapayable: '0'}, {finapayable: 30}];
  expect(shownFines({finearray}, page)).toHaveLength(shown);
  expect(shownFines({finearray: finearray.slice(1)}, page)).toHaveLength(1);
});

test.each<[string, FeeInstallmentwiseData, FeeInstallmentwiseData, boolean]>([
  ['somebody pays in advance', {advance_fee: 0}, {advance_fee: '500'}, true],
  ['a fine grows', {finearray: [{finapayable: 20}]}, {finearray: [{finapayable: 30}]}, true],
  ['a sum is written otherwise', {total_due_amt: '1,500.00'}, {total_due_amt: 1500}, false],
  [
    'only days and terms change',
    {finearray: [{finapayable: 20, duedays: 3}], termcondition: 'at 9:00'},
    {finearray: [{finapayable: 20, duedays: 4}], termcondition: 'at 9:01'},
    false,
  ],
])('when %s, other dues are open or not', (_, before, now, areOther) => {
  expect(openDuesOf(owed(before)) !== openDuesOf(owed(now))).toBe(areOther);
});

test('totals carry no noise', () => {
  expect(totalOf(4500.1, '1200.25', 310.05, -50)).toBe(5960.4);
  expect(totalOf('2871.84', 137.15, -3008.99)).toBe(0);
});

test.each([
  ['online', onlineFee],
  ['component-wise', componentWiseFee],
])('an unticked component is neither paid nor named: %s', (_, page) => {
  const loaded = prepareRecord(owed(), page);
  const open = loaded.installment_array[1]!;
  const fewer = takeComponents(loaded, 1, toggleComponent(open, open.feecycle![1]!), page);
  expect([loaded, fewer].map(record => selectionOf(record, page))).toMatchObject([
    {amount: 450.15, selected_componentperiodids: 'A0,A1,B0,B1', selected_referenceIds: 'rA,rB'},
    {amount: 350.15, selected_componentperiodids: 'A0,A1,B0', selected_referenceIds: 'rA,rB'},
  ]);
});

test('templates: an only one opens at once where it needs no choice, others unchosen', () => {
  const {installment_data} = owed();
  const only = {'1__XX__Day school': installment_data!};
  const three = {...only, '2__XX__Bus': {D: installment('D', -9, [10, 5])}, '3__XX__Club': {}};
  const open = (template_installment_data: typeof only, page: FeePage) =>
    prepareRecord(owed({student_online_fee_mode: 2, template_installment_data}), page);
  expect(amountToPay(open(only, onlineFee), onlineFee)).toBe(450.15);
  expect(open(only, componentWiseFee).installment_array).toEqual([]);
  const bus = chooseTemplate(open(three, onlineFee), '2__XX__Bus', onlineFee);
  expect(bus.installment_array).toMatchObject([{installment_name: 'D', isSelected: false}]);
  expect(amountToPay(toggleInstallment(bus, 0, onlineFee) as FeeRecord, onlineFee)).toBe(15);
});

test('a record without what its mode needs is an error, an empty one leaves nothing to pay', () => {
  expect(() => prepareRecord(owed({paid_installment_data: undefined}), onlineFee)).toThrow();
  expect(() => prepareRecord(owed({is_marchant_selection: true}), onlineFee)).toThrow();
  expect(amountToPay(prepareRecord({}, onlineFee), onlineFee)).toBeUndefined();
});

test.each([
  ['500', 500, undefined],
  ['499.99', '500', "You cann't pay less than 500 amount"],
  ['₹1,05,000.50 ', 500, undefined],
  ['Rs. 499/-', 500, "You cann't pay less than 500 amount"],
  ['5,50', 500, "You cann't pay less than 500 amount"],
  ['', 500, "You cann't pay less than 500 amount"],
  ['0.5', undefined, undefined],
  ['0', undefined, 'Please enter the amount to pay'],
  ['500.50', 500, undefined],
  ['500.505', 500, 'Please enter rupees and paise only'],
])('a free amount of "%s" with at least %s', (text, minimum, refusal) => {
  expect(amountRefusal(text, minimum)).toBe(refusal);
});
