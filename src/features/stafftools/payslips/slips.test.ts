import {activeYear, headsOf, paidShare} from './slips';

it('begins with the last year that is marked, else with the last of all', () => {
  const years = [false, true, true, false].map((active, id) => ({id, name: `${id}`, active}));
  expect(activeYear(years)?.id).toBe(2);
  expect(activeYear(years.map(({id, name}) => ({id, name})))?.id).toBe(3);
  expect(activeYear()).toBeUndefined();
});

it('lists every head of every group, in their order', () => {
  const heads = headsOf([{Basic: 1, Rent: 2}, {Travel: '3'}]);
  expect(heads).toEqual([
    ['Basic', 1],
    ['Rent', 2],
    ['Travel', '3'],
  ]);
});

it('fills the ring by whole amounts, and none for a month without earnings', () => {
  expect(paidShare({totalpaidsalary: '30', totalearningsalarymonthly: '40'})).toBe(0.75);
  expect(paidShare({totalpaidsalary: '1,500.00', totalearningsalarymonthly: 2000})).toBe(0.75);
  expect(paidShare({totalpaidsalary: 30, totalearningsalarymonthly: 0})).toBe(0);
});
