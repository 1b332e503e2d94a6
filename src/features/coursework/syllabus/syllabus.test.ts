import {readStoredFiles} from '@/lib/readStoredFiles';

import {asEntry, searchSyllabus, syllabusFile} from './syllabusFacts';

it.each([
  ['mar', [1, 2]],
  ['GRAM', [1]],
  ['05 mar, 26', [2]],
  ['jun', []],
])('a search for "%s" finds %j by subject or shown date', (text, ids) => {
  const entries = [
    {id: 1, subject: 'Grammar', created_on: '01-03-2026'},
    {id: 2, created_on: '05-03-2026'},
    {id: 3, subject: 'Music', created_on: ''},
  ];
  expect(searchSyllabus(entries, text).map(({id}) => id)).toEqual(ids);
});

it.each([
  ['uploads/7/Plan.pdf', 'Plan.pdf'],
  ['', 'x7.pdf'],
  [undefined, 'x7.pdf'],
])('the file at x7.pdf with the path %j is called %s', (path, name) => {
  const file = syllabusFile({id: 1, path, serving_url: 'https://s.example/x7.pdf?sig=1'});
  expect(readStoredFiles(file, 'cloud_front_serving_url')[0]).toMatchObject({
    name,
    url: 'https://s.example/x7.pdf?sig=1',
  });
});

it.each([
  ['{"filename":"Plan.pdf","servingUrl":"https://s.example/1"}', 'https://s.example/1'],
  ['{"filename":"Plan.pdf"}', ''],
  ['{"filename":"Pl', undefined],
  ['', undefined],
  [undefined, undefined],
])("the staff's record with the attachment %j has its file at %j", (attachment, address) => {
  expect(asEntry({id: 1, attachment}).serving_url).toBe(address);
});
