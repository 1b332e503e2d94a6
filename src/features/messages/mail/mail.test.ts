import {isSame} from '@/contract/isSame';
import type {MailRecord} from '@/contract/messages';

import {forwardedByStaff} from './forwardMail';
import {filterInbox, inboxCount, type MailFilter} from './mailFilter';

const mails = (...states: string[]): MailRecord[] =>
  states.map((status, id) => ({id, status, image_array: [{filename: 'plan.pdf'}]}));

test.each<[MailFilter, string[], number[], number]>([
  ['', ['Un-Read', 'Read', 'Replied'], [0, 1, 2], 1],
  ['Read', ['Un-Read', 'Read', 'Replied'], [1, 2], 2],
  ['Un-Read', ['Un-Read', 'Read', 'Un-Read'], [0, 2], 2],
  // A filter that finds nothing leaves the unread mails counted.
  ['Read', ['Un-Read', 'Un-Read'], [], 2],
  ['Un-Read', ['Read'], [], 0],
])('the filter "%s" on %j', (filter, states, shown, count) => {
  const inbox = mails(...states);
  expect(filterInbox(inbox, filter).map(({id}) => id)).toEqual(shown);
  expect(inboxCount(inbox, filter)).toBe(count);
});

test('a list counts as new when anything in it has changed', () => {
  const before = mails('Un-Read', 'Read');
  expect(isSame(before, mails('Un-Read', 'Read'))).toBe(true);
  expect(isSame(before, mails('Read', 'Read'))).toBe(false);
  expect(isSame(before, mails('Un-Read'))).toBe(false);
  expect(isSame(before, [before[0], {...before[1], image_array: []}])).toBe(false);
});

test('a mail that the staff forward keeps its lines and loses its markup', () => {
  const message = '<p>Dear Ms Nair,</p><p>2 &lt; 3 &amp; <b>4</b></p>';
  expect(forwardedByStaff({subject: 'FWD: Sums', message})).toEqual({
    subject: 'FWD: FWD: Sums',
    message: 'FWD: Dear Ms Nair,\n2 < 3 & 4',
    files: [],
  });
});
