import {filterLeaves} from './leaveFacts';

it('lists new requests with the pending ones', () => {
  const leaves = ['New', 'Pending', 'Approved', 'Rejected'].map((statusname, id) => ({
    id,
    statusname,
  }));
  const idsOf = (filter: Parameters<typeof filterLeaves>[1]) =>
    filterLeaves(leaves, filter).map(({id}) => id);
  expect([idsOf(''), idsOf('Pending'), idsOf('Rejected')]).toEqual([[0, 1, 2, 3], [0, 1], [3]]);
});
