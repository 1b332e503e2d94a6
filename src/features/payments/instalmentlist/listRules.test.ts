import {installmentList} from '@/contract/fees';

import {componentSums, listTotal, readInstallments, selectionOfTicked} from './listRules';

const read = (answer: object) => readInstallments(installmentList(answer)!);

const entries = [
  {installmentname: 'A', payableamount: '150', referenceIds: '1', componentperiodids: '7,8'},
  {installmentname: 'B', payableamount: 200.1, referenceIds: '2', componentperiodids: '9'},
];

test.each([
  ['as it came', '[{"finename":"Book \\"Panchatantra\\"","finapayable":"5.2"}]'],
  ['with a stray backslash', '\\[{"finename":"Late","finapayable":5.2}]'],
])('fines are read %s and count with the ticked instalments', (_, finearray) => {
  const {installments, fines} = read({feeinstallmentarray: JSON.stringify(entries), finearray});
  expect(installments.map(({id, isSelected}) => [id, isSelected])).toEqual([
    [0, false],
    [1, false],
  ]);
  expect(listTotal([], fines)).toBe(5.2);
  expect(selectionOfTicked(installments, fines)).toMatchObject({
    amount: 355.3,
    selected_referenceIds: '1,2',
    selected_componentperiodids: '7,8,9',
  });
});

test.each([
  ['all ticked', ['100', '200', 300], {previous_amt: 50, total_advance_amt: 0}, [600, 650]],
  ['none ticked', [], {previous_amt: '50.25', total_advance_amt: '20.1'}, [0, 30.15]],
  ['an advance above the dues', [100.1], {previous_amt: 0, total_advance_amt: 150}, [100.1, -49.9]],
  ['no summary', [100.1, '0.2'], {}, [100.3, 100.3]],
])('the components of an instalment: %s', (_, amounts, dues, [subTotal, total]) => {
  const ticked = amounts.map(payableamount => ({payableamount}));
  expect(componentSums(ticked, dues)).toEqual({subTotal, total});
});

test('rows that are null are left out, and a null number is none', () => {
  const entry = {id: null, payableamount: '5', fee_component_array: [null, {payableamount: '5'}]};
  const text = JSON.stringify([null, entry]);
  expect(read({feeinstallmentarray: text, finearray: '[null]'})).toEqual({
    installments: [
      {id: 0, payableamount: '5', fee_component_array: [{payableamount: '5'}], isSelected: false},
    ],
    fines: [],
  });
});

test('a year without a list has no fines of an earlier one', () => {
  expect(read({finearray: '[{"finapayable":5}]'})).toEqual({
    installments: [],
    fines: [],
  });
});

test('a fine without a figure leaves no total to pay', () => {
  expect(selectionOfTicked(entries, [{finapayable: ''}]).amount).toBeUndefined();
});
