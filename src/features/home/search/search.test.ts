import type {ApplicationEntry} from '@/contract/home';

import {cardOf, featureCards, namedLike, recentCards} from './searchRules';

const entry = (app_id: string, application_name: string): ApplicationEntry => ({
  app_id,
  application_name,
  hidden: true,
});
const features = {
  Academics: [entry('student_performance', 'Performance'), entry('homework', 'Home Work')],
  Parent_Desk: [entry('fee', 'Fees'), entry('STUDENT_SALESITEM', 'School Shop')],
  other: [
    {app_id: 'transport'} as ApplicationEntry,
    entry('rfid_attendance', 'Gate Punches'),
    entry(12 as never, '1857'),
  ],
};

it.each([
  ['FE', ['Fees']],
  [' w', ['Home Work']],
  ['fees ', []],
  ['', ['Performance', 'Home Work', 'Fees', 'School Shop', 'Gate Punches', '1857']],
  ['57', ['1857']],
])('a search for "%s" finds %j', (text, names) => {
  const found = featureCards(features).filter(namedLike(text));
  expect(found.map(card => card.application_name)).toEqual(names);
});

it('opens what a card stands for, however the school writes its key', () => {
  const routes = featureCards(features).map(card => cardOf(card)?.route);
  const known = ['Dashboard', 'HomeworkMainScreen', 'FeeMainScreen', 'SaleItem', 'Transport'];
  expect(routes).toEqual([...known, undefined, undefined]);
});

it('shows what was used last once, and only what this student has', () => {
  const taps = [
    {...entry('fee', 'Fees'), currentUserId: 1},
    entry('library', 'Library'),
    entry('rfid_attendance', 'Gate Punches'),
    entry('homework', 'Homework of another school'),
    {...entry('fee', 'Fees'), currentUserId: 2},
  ];
  const recent = recentCards(taps, featureCards(features));
  expect(recent.map(card => card.application_name)).toEqual(['Fees', 'Home Work']);
});
