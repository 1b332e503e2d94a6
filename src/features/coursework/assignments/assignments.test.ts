/*
 * Checks the plain functions behind the homework screens: names for picked photos, the way from a
 * record through the form to the sent body, refused days, grouping by day and shown times. Nothing
 * is rendered or sent. `record` and `sent` belong together, as one homework on arrival and on
 * departure, so a change to one usually needs the same change in the other.
 */
import type {AssignmentRecord} from '@/contract/coursework';

import {rowsByDay} from '../homework/homeworkFacts';
import {dueOn, numbered, setOn} from './assignmentFacts';
import {emptyForm, formOf, refusedDate, refusedDueDate, sentForm} from './homeworkForm';

const photo = (name: string) => ({id: 0, name, type: 'image/png', size: 1, uri: `file:///${name}`});

test.each([
  [[], ['image_1', 'image_2']],
  [[{filename: 'Plan.pdf'}], ['image_2', 'image_3']],
  [
    [photo('image_2'), photo('image_3')],
    ['image_4', 'image_5'],
  ],
  [[{filename: 'image_7.png'}], ['image_8', 'image_9']],
])('Two photos picked beside %j get names that nobody has', (before, names) => {
  const files = numbered([...before, photo('a'), photo('b')], before);
  expect(files.slice(0, before.length)).toEqual(before);
  expect(files.slice(before.length)).toMatchObject(names.map(name => ({name})));
});

/**
 * Has no `date`, because the edit test adds it in two spellings.
 */
const record: AssignmentRecord = {
  id: 7,
  name: 'The kite',
  description: '<p>Read&nbsp;it</p>',
  classid: 109,
  classname: 'IX',
  sectionid: 1090,
  sectionname: 'A',
  subjectid: 11,
  subjectname: 'English',
  assignmenttypeid: 2,
  assignmenttype: 'Classwork',
  deadlinedate: '09-03-2026',
  deadlinetime: '18:30:00',
  attachment_array: [{filename: 'Plan.pdf', servingUrl: 'https://s.example/1'}],
};
/**
 * `sectionid` is a text here though the record holds a number, since `sentForm` joins the ids of
 * all sections. The due time loses its seconds: 18:30:00 becomes 18:30.
 */
const sent = {
  academicyearid: 26,
  classid: 109,
  sectionid: '1090',
  subjectid: 11,
  assignmenttypeid: 2,
  date: '05-03-2026',
  duedate: '09-03-2026',
  duetime: '18:30',
  id: 7,
  name: 'The kite',
  description: '<p>Read&nbsp;it</p>',
};

// Both spellings mean 5 March and must leave as 05-03-2026.
test.each(['05-03-2026', '2026-03-05'])(
  'An edit of a homework of %s that changes nothing sends it as it was',
  date => {
    const values = formOf({...record, date});
    expect(sentForm(values, 26, 7)).toEqual(sent);
    expect(values.files).toEqual(record.attachment_array);
  },
);

test('What nobody chose is sent as an empty text', () => {
  const nothing = {
    classid: '',
    sectionid: '',
    subjectid: '',
    assignmenttypeid: '',
    date: '',
    duedate: '',
    duetime: '',
    name: '',
    description: '',
  };
  expect(sentForm(emptyForm, 26)).toEqual({...nothing, academicyearid: 26, id: undefined});
  // A record with empty fields must give the same empty texts as an untouched form. The year and
  // id are filled in this call, so only the other fields are compared.
  expect(sentForm(formOf({id: 7, deadlinedate: '', deadlinetime: ''}), 26, 7)).toMatchObject(
    nothing,
  );
});

test('A homework begins today or later, and ends on its day or later', () => {
  expect(refusedDate('04-03-2026', '05-03-2026')).toBe('Please select current date or future date');
  expect(refusedDate('05-03-2026', '05-03-2026')).toBeUndefined();
  expect(refusedDueDate('05-03-2026', '05-03-2026')).toBeUndefined();
  // The second pair has no homework day, and without one `refusedDueDate` refuses every due day.
  expect([refusedDueDate('04-03-2026', '05-03-2026'), refusedDueDate('09-03-2026', '')]).toEqual(
    Array(2).fill('Due date should be either equal or greater than assignment date'),
  );
});

test('Days stand where their first homework stands, which keeps its place', () => {
  // The index becomes the id, so homework 0 and 2 share the 5th with homework 1 of the 4th between
  // them; 2 has to move up beside 0.
  const rows = [5, 4, 5].map((day, id) => ({id, date: `2026-03-0${day}`}));
  expect(rowsByDay(rows, [], {asSent: true})).toEqual([
    ...[{day: '2026-03-05'}, {homework: rows[0]}, {homework: rows[2]}],
    ...[{day: '2026-03-04'}, {homework: rows[1]}],
  ]);
});

test('Teachers and administrators get the time of setting in two forms; a due time needs no day', () => {
  const shown = {date: '05 Mar, 26', time: '02:05 PM'};
  expect(setOn({id: 1, created_on: '05-03-2026 14:05'})).toEqual(shown);
  expect(setOn({id: 1, createdon: '05-03-2026 14:05:09.0'}, true)).toEqual(shown);
  // The time is formatted behind a fixed day, so 08:00 still shows while the empty day turns into
  // NA.
  expect(dueOn({id: 1, deadlinedate: '', deadlinetime: '08:00'})).toEqual({
    date: 'NA',
    time: '08:00 AM',
  });
});
