/*
 * Checks two rules of leaveFacts: how statuses fall under a filter, and where a period may break.
 */
import {filterLeaves, wholeDays} from './leaveFacts';

it('lists new requests with the pending ones', () => {
  // Each id is the place of its status, so "New" is 0 and "Rejected" is 3.
  const leaves = ['New', 'Pending', 'Approved', 'Rejected'].map((statusname, id) => ({
    id,
    statusname,
  }));
  const idsOf = (filter: Parameters<typeof filterLeaves>[1]) =>
    filterLeaves(leaves, filter).map(({id}) => id);
  expect([idsOf(''), idsOf('Pending'), idsOf('Rejected')]).toEqual([[0, 1, 2, 3], [0, 1], [3]]);
});

it.each(['02 Feb, 2027 - 04 Feb, 2027', '02 Feb, 2027 to 04 Feb, 2027'])(
  '%s can only be broken between its days',
  period => {
    // Splitting at plain blanks finds the possible breaks, as no-break spaces do not count.
    expect(wholeDays(period).split(' ')).toEqual([
      expect.stringMatching(/2027.(-|to)$/),
      '04\u00a0Feb,\u00a02027',
    ]);
  },
);
