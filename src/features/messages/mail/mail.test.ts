import type {MailRecord} from '@/contract/messages';
import {isSame} from '@/lib/isSame';

import {forwardedByStaff} from './forwardMail';
import {filterInbox, inboxCount, type MailFilter} from './mailFilter';
import {subjectTeachers} from './subjectTeachers';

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

test('teachers of one name are told apart, and each is a choice of its own', () => {
  const teacher = (name: string, subjectid: number, subjectname?: string) => ({
    name,
    subjectid,
    subjectname,
  });
  const teachers = subjectTeachers({
    employee_subject_array: [
      teacher('Anita Verma', 1, 'English'),
      teacher('Ravi Joshi', 1, 'English'),
      teacher('Anita Verma', 2, 'Mathematics'),
      teacher('Anita Verma', 2, 'Mathematics'),
      teacher('Anita Verma', 3),
    ],
  });
  expect(teachers.map(({name, subjectid}) => [name, subjectid])).toEqual([
    ['Anita Verma (English)', 1],
    ['Ravi Joshi', 1],
    ['Anita Verma (Mathematics)', 2],
    ['Anita Verma (Mathematics)', 2],
    ['Anita Verma', 3],
  ]);
  expect(new Set(teachers.map(({id}) => id)).size).toBe(teachers.length);
});
