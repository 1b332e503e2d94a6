import {applicationEntry, type DashboardAlert} from '@/contract/home';
import type {RecentService} from '@/Store/slices/dashboard';

import {alertFacts, moreText} from './alerts/alertFacts';
import {badgeText} from './header/badge';
import {isVisible, recentFeatures} from './tiles/features';

it.each([
  [0, true],
  ['0', true],
  [false, true],
  ['', true],
  [1, false],
  ['1', false],
  [true, false],
  [null, false],
  [undefined, false],
])('a tile whose `hidden` is %p shows: %p', (hidden, shows) => {
  const tile = {app_id: 'fee', application_name: 'Fees', hidden};
  expect(isVisible(tile as never)).toBe(shows); // as a browser may have stored it
  expect(isVisible(applicationEntry(tile)!)).toBe(shows);
});

it('shows what this student opened last, whatever others opened since', () => {
  const tap = (
    application_name: string,
    currentUserId: number | string,
    currentSchool = 'north',
  ): RecentService => ({
    app_id: application_name,
    application_name: application_name.replace(/ .*/, ''),
    hidden: false,
    currentUserId,
    currentSchool,
  });
  const taps = [
    tap('Homework', 2),
    tap('Exams', 1, 'south'),
    tap('Fees', '1'),
    tap('Homework', 1),
    tap('Homework of the holidays', 1),
    tap('Fees', 1),
    ...['Quiz', 'Library', 'Results'].map(name => tap(name, 1)),
  ];
  const names = (id: number) =>
    recentFeatures(taps, id, 'north').map(tile => tile.application_name);
  expect(names(1)).toEqual(['Fees', 'Homework', 'Homework', 'Quiz']);
  expect(names(2)).toEqual(['Homework']);
});

it.each<[DashboardAlert, string[], string | undefined]>([
  [
    {
      type: 'LIVE_CLASS',
      student_live_classes: [
        {subjectName: 'English', meeting_start_time: '9:05', meeting_end_time: '14:30'},
      ],
    },
    ['Live Class', 'English', '09:05 AM - 14:30 PM', '09:05 AM - 14:30 PM'],
    'Econnect',
  ],
  [{type: 'live_quiz', student_quizes: []}, ['Quiz', '', '', ''], 'QuizMainScreen'],
  [{type: 'fee', amount: 250}, ['Fees', '₹ 250', 'Due Fees', 'Due Fees'], 'FeeMainScreen'],
  [{type: 'book', count: 2}, ['Library', '2 Books', 'Due date is comming', ''], 'Library'],
  [{type: 'constructor', count: 1}, ['Library', '1 Books', 'Due date is comming', ''], undefined],
])('says what an alert is about: %j', (alert, texts, route) => {
  const facts = alertFacts(alert);
  expect([facts.title, facts.subject, facts.time, facts.stripTime]).toEqual(texts);
  expect(facts.route).toBe(route);
});

it('counts further alerts and notifications', () => {
  expect([1, 3].map(moreText)).toEqual(['', '   / +2']);
  expect([0, 99, 100].map(badgeText)).toEqual([undefined, '99', '99+']);
});
