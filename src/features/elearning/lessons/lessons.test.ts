/*
 * Checks the rules for a typed coverage, the cutting of percentages to whole numbers, and the
 * order of rows in a plan. All of it runs on plain functions, without rendering.
 */
import {messagesOf} from '@/components/forms/useForm';
import {list} from '@/contract/kinds';
import {lessonPlanChapter} from '@/contract/lessons';

import {wholePercent} from './coverage';
import {diaryRules, valuesOf} from './diaryForm';
import {planRows} from './planRows';

/**
 * The status id is text while the other ids are numbers, and no names are given.
 */
const entry = {
  chapter_id: 1,
  topic_id: 2,
  subtopic_id: 3,
  coverage_statusid: '1',
  coverage_per: 40,
};
const outOfRange = 'Coverage percentage should be in between 0 to 100';

// An empty text breaks both rules, yet only the first message is expected. "half" becomes NaN,
// which fails both comparisons; "12.5" passes as 12.
test.each([
  ['', 'Please enter coverage percentage'],
  ['101', outOfRange],
  ['-5', outOfRange],
  ['half', outOfRange],
  ['0', undefined],
  ['12.5', undefined],
  ['100', undefined],
])('a coverage of "%s" is told: %s', (coverage, message) => {
  const values = {...valuesOf(entry, '05-03-2026'), coverage};
  expect(messagesOf(diaryRules, values).coverage).toBe(message);
});

test.each([
  ['100.0', 100],
  [75.6, 75],
  ['12.5', 12],
  [undefined, NaN],
])('%s covers %s percent', (coverage, percent) => expect(wholePercent(coverage)).toBe(percent));

test('Only the topics of unfolded chapters are rows, each below its own chapter', () => {
  const chapters = list(lessonPlanChapter)([
    {name: 'Light', topic_array: [{topicname: 'Mirrors'}, {topicname: 'Lenses'}]},
    {name: 'Sound', topic_array: null},
    {name: 'Heat', topic_array: [{topicname: 'Ice'}]},
    {name: 'Motion', topic_array: [{topicname: 'Speed'}]},
  ]);
  // A dot after the name marks a row with `isLast`.
  const names = planRows(chapters, [0, 1, 3]).map(row =>
    'chapter' in row ? row.chapter.name : `${row.topic.topicname}${row.isLast ? '.' : ''}`,
  );
  // Sound is unfolded but has null topics, so it adds none; Heat stays folded, so Ice is missing.
  expect(names).toEqual(['Light', 'Mirrors', 'Lenses.', 'Sound', 'Heat', 'Motion', 'Speed.']);
});
