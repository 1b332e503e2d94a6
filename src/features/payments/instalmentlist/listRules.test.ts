import {listTotal, readInstallments, selectionOfTicked} from './listRules';

const entries = [
  {installmentname: 'A', payableamount: '150', referenceIds: '1', componentperiodids: '7,8'},
  {installmentname: 'B', payableamount: 200.1, referenceIds: '2', componentperiodids: '9'},
];

test.each([
  ['as it came', '[{"finename":"Book \\"Panchatantra\\"","finapayable":"5.2"}]'],
  ['with a stray backslash', '\\[{"finename":"Late","finapayable":5.2}]'],
])('fines are read %s and count with the ticked instalments', (_, finearray) => {
  const {installments, fines} = readInstallments({
    feeinstallmentarray: JSON.stringify(entries),
    finearray,
  });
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

test('a year without a list has no fines of an earlier one', () => {
  expect(readInstallments({finearray: '[{"finapayable":5}]'})).toEqual({
    installments: [],
    fines: [],
  });
});
