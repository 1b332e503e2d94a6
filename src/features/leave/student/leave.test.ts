import dayjs from 'dayjs';

import {daysOfLeave, filterLeaves} from './leaveFacts';

const own = {from: '30-01-2026', to: '02-02-2026'};

it.each([
  [undefined, '', ''],
  ['Today', '31-12-2026', '31-12-2026'],
  ['Tomorrow', '01-01-2027', '01-01-2027'],
  ['Custom', '30-01-2026', '02-02-2026'],
] as const)('on New Year’s Eve a leave for %s lasts from %s to %s', (choice, from, to) => {
  expect(daysOfLeave(choice, own, dayjs('2026-12-31'))).toEqual({from, to});
});

it('lists new requests with the pending ones', () => {
  const leaves = ['New', 'Pending', 'Approved', 'Rejected'].map((statusname, id) => ({
    id,
    statusname,
  }));
  const idsOf = (filter: Parameters<typeof filterLeaves>[1]) =>
    filterLeaves(leaves, filter).map(({id}) => id);
  expect([idsOf(''), idsOf('Pending'), idsOf('Rejected')]).toEqual([[0, 1, 2, 3], [0, 1], [3]]);
});
