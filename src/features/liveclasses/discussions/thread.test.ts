import dayjs from 'dayjs';

import {threadRows, timeLabel, topicDate, topicMatches} from './thread';

const today = dayjs('2024-03-08T00:00');

test.each([
  ['8-3-2024 14:05', '02:05 PM'],
  ['07-03-2024 23:59', 'Yesterday'],
  ['5-3-2024 09:15', '05 Mar, 24'],
  ['09-03-2024 09:15:00 x', '09 Mar, 24'],
  ['', 'NA'],
  [undefined, 'NA'],
])('A topic of %s is dated %s', (created_on, expected) => {
  expect(topicDate(created_on, today)).toBe(expected);
});

test.each([
  ['yesterDAY', true],
  ['plants ', true],
  ['nair', true],
  ['water', false],
  ['', true],
])('A search for "%s" finds the topic: %s', (search, isFound) => {
  const topic = {
    id: 1,
    topic_title: 'How plants drink',
    content: 'water',
    created_by_name: 'Meera Nair',
    created_on: '7-3-2024 10:00',
  };
  expect(topicMatches(topic, search, today)).toBe(isFound);
});

test('Comments stand under their days, and days that stand apart are joined', () => {
  const at = (created_on: string) => ({created_on});
  const rows = threadRows(
    [
      at('04-03-2024 10:00'),
      at('5-3-2024 14:05'),
      at('04-03-2024 11:00'),
      at('05-03-2024 15:00'),
      at('07-03-2024 23:59'),
      at(''),
      at('08-03-2024 00:01'),
    ],
    today,
  );
  expect(rows.map(row => (typeof row === 'string' ? row : timeLabel(row.created_on)))).toEqual([
    ...['04 Mar, 2024', '10:00 AM', '11:00 AM'],
    ...['05 Mar, 2024', '02:05 PM', '03:00 PM'],
    ...['Yesterday', '11:59 PM', 'NA'],
    ...['Today', '12:01 AM'],
  ]);
});
