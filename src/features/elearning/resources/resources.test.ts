/*
 * Checks the pure helpers of `resources.ts`: joining the lists, counting, writing dates and
 * finding a film's picture. Only the last depends on shared state, the picture server in
 * `buildSettings`.
 */
import {learningResources} from '@/contract/elearning';
import {buildSettings} from '@/settings';

import {countResources, dateLine, filmPicture, mergeResources} from './resources';

it('joins the kinds in their order and gives each resource its kind and title', () => {
  // Links stand first here but come out last, since the order is that of `places`. The empty
  // document stays in the list with an empty name.
  const resources = {
    webcontentlist: [{webtitle: 'Atlas'}],
    videolist: [{videotitle: 'Rivers'}],
    documentlist: [{documenttitle: 'Map'}, {}],
  };
  expect(mergeResources(resources).map(({type, name}) => `${type} ${name}`)).toEqual([
    'document Map',
    'document ',
    'video Rivers',
    'link Atlas',
  ]);
  expect(mergeResources(undefined)).toEqual([]);
});

it('adds counts as numbers and counts where the server has not', () => {
  const resources = learningResources({
    documentcount: '2',
    videocount: 3,
    audiolist: [{}, {}],
    weblinkcount: '0',
  })!;
  // 2 documents, 3 videos, 2 sounds counted from their list and 0 links. Had the counts stayed
  // strings, `+` would join them instead of adding.
  expect(countResources(resources)).toBe(7);
  expect(countResources(resources, ['audio'])).toBe(2);
  // A count goes before the list's length: 5, though the list holds one film.
  expect(countResources({videocount: 5, videolist: [{}]}, ['video'])).toBe(5);
});

it.each([
  ['25-03-2026 10:15', '03/25/2026,  10:15'],
  ['25-03-2026', '03/25/2026,  '],
  ['soon', ''],
  [undefined, ''],
])('dates %s', (createdOn, line) => expect(dateLine(createdOn)).toBe(line));

it.each([
  ['https://www.youtube.com/watch?v=abc_EFG-123&t=30s', 'abc_EFG-123'],
  ['www.youtube.com/watch?v=abc_EFG-123', 'abc_EFG-123'],
  ['https://www.youtube.com/watch?v=', undefined],
  ['https://youtu.be/abc_EFG-123', undefined],
  ['https://school.example/film?v=abc_EFG-123', undefined],
  [undefined, undefined],
])('finds the picture of %s', (url, film) => {
  // `filmPicture` reads the setting at each call, so setting it here is early enough.
  buildSettings.filmPictureServerUrl = 'https://pictures.example';
  expect(filmPicture(url)).toBe(film && `https://pictures.example/vi/${film}/default.jpg`);
});
