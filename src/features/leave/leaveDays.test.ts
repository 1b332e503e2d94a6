/*
 * Checks the leave's date rules around the turn of a year, where a slip in day, month or year
 * would show. The tables cover the days each choice stands for, what a begun request becomes on a
 * later day, and which picked days are accepted.
 */
import dayjs from 'dayjs';

import {chosenOnNewDay, daysOfLeave, withDay} from './leaveDays';

/**
 * Lies before the test's today: these days pass through unchecked, as only withDay refuses past
 * ones.
 */
const own = {from: '30-01-2026', to: '02-02-2026'};

it.each([
  [undefined, '', ''],
  ['Today', '31-12-2026', '31-12-2026'],
  ['Tomorrow', '01-01-2027', '01-01-2027'],
  ['Custom', '30-01-2026', '02-02-2026'],
] as const)('on New Year’s Eve a leave for %s lasts from %s to %s', (choice, from, to) => {
  expect(daysOfLeave(choice, own, dayjs('2026-12-31'))).toEqual({from, to});
});

const newYear = {from: '01-01-2027', to: '01-01-2027'};

// "Tomorrow" means 1 January throughout: a day later that is "Today", two days later it has to be
// "Custom".
it.each([
  ['Today', '2027-01-01', 'Custom', {from: '31-12-2026', to: '31-12-2026'}],
  ['Tomorrow', '2027-01-01', 'Today', newYear],
  ['Tomorrow', '2027-01-02', 'Custom', newYear],
  ['Custom', '2027-01-01', 'Custom', own],
] as const)('a leave for %s that was begun on New Year’s Eve is on %s one for %s', (...row) => {
  const [choice, day, later, days] = row;
  const chosen = chosenOnNewDay({choice, own}, dayjs('2026-12-31'), dayjs(day));
  expect(chosen).toEqual({choice: later, own: days});
});

/**
 * An evening hour, to show that whole days are compared and today can still be picked.
 */
const today = dayjs('2026-12-31T18:00');
const past = 'You can not select from date less than current date or to date';

// A start after the end empties the end, while the same day for both is kept.
it.each([
  ['from', '31-12-2026', {from: '', to: ''}, {from: '31-12-2026', to: ''}],
  ['from', '30-12-2026', {from: '02-01-2027', to: ''}, past],
  ['from', '05-01-2027', {from: '', to: '04-01-2027'}, {from: '05-01-2027', to: ''}],
  ['from', '04-01-2027', {from: '', to: '04-01-2027'}, {from: '04-01-2027', to: '04-01-2027'}],
  ['to', '04-01-2027', {from: '05-01-2027', to: ''}, 'To Date can not be back date'],
  ['to', '30-12-2026', {from: '', to: ''}, 'To Date can not be back from current date'],
  ['to', '31-12-2026', {from: '31-12-2026', to: ''}, {from: '31-12-2026', to: '31-12-2026'}],
] as const)('%s %s, picked beside %j, leads to %j', (end, day, own, outcome) => {
  expect(withDay(own, end, day, today)).toEqual(outcome);
});
