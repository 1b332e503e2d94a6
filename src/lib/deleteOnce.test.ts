import {deleteOnce} from './deleteOnce';

const lost = new Error('no reply');
const remove = async (): Promise<undefined> => {
  throw lost;
};

test.each([
  ['has left the list', async () => [{id: 8}], {success: true}],
  ['still stands there', async () => [{id: '7'}], lost],
  ['nobody can look up', async () => Promise.reject(new Error('offline')), lost],
  ['an odd answer says nothing of', async () => undefined, lost],
])('after a lost answer, a row that %s', async (_, load, outcome) => {
  expect(await deleteOnce(7, remove, load).catch((failure: unknown) => failure)).toEqual(outcome);
});
