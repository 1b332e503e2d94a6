import type {ItemUpdate, RequisitionItem} from '@/contract/requisitions';

import {steppedQuantity, typedQuantity, withChange, type ItemChange} from './itemUpdates';

const chalk: RequisitionItem = {requisitionitemid: 1, quantity: 20, approval_quantity: 5};
const tubes: RequisitionItem = {requisitionitemid: '2', quantity: '48', initiatepo: true};

it('sends each changed item once, at the place of its first change and with its last values', () => {
  const changes: [RequisitionItem, ItemChange][] = [
    [tubes, {approval_quantity: '3.5'}],
    [chalk, {initiatepo: true}],
    [tubes, {approval_quantity: 4}],
    [tubes, {initiatepo: false}],
  ];
  const updates = changes.reduce<ItemUpdate[]>(
    (before, [item, change]) => withChange(before, item, change),
    [],
  );
  expect(JSON.stringify(updates)).toBe(
    '[{"requisitionitemid":"2","initiatepo":false,"quantity":"48","approval_quantity":4},' +
      '{"requisitionitemid":1,"initiatepo":true,"quantity":20,"approval_quantity":5}]',
  );
  expect(withChange([], tubes, {initiatepo: false})[0]).toHaveProperty('approval_quantity', null);
});

it.each([
  ['', 0],
  [' ', 0],
  ['2.5', '2.5'],
  ['0', '0'],
  ['2.', '2.'],
  ['-', undefined],
  ['-1', undefined],
  ['-0', undefined],
  ['two', undefined],
])('takes %j as %j', (text, quantity) => {
  expect(typedQuantity(text)).toBe(quantity);
});

it.each([
  ['2.5', 1, 3],
  ['2.5', -1, 1],
  [undefined, 1, 1],
  [0, -1, undefined],
  ['0.5', -1, undefined],
] as const)('steps from %j by %i to %j', (quantity, step, next) => {
  expect(steppedQuantity(quantity, step)).toBe(next);
});
