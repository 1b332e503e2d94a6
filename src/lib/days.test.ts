import {holdsChoice, sixWeeksOf, weeksOf, yearsOf} from './days';

const row = (week: (Date | undefined)[] | undefined) =>
  week?.map(day => day?.getDate() ?? '-').join(' ');

it.each([
  // year, month (0 to 11), first week, last week, number of weeks
  [2024, 1, '- - - 1 2 3 4', '26 27 28 29 - - -', 5],
  [2023, 1, '- - 1 2 3 4 5', '27 28 - - - - -', 5],
  [2021, 1, '1 2 3 4 5 6 7', '22 23 24 25 26 27 28', 4],
  [2023, 9, '- - - - - - 1', '30 31 - - - - -', 6],
])('puts month %i-%i into weeks from Monday', (year, month, first, last, count) => {
  const weeks = weeksOf(year, month);
  expect(weeks).toHaveLength(count);
  expect([row(weeks[0]), row(weeks.at(-1))]).toEqual([first, last]);
});

it('fills six weeks with the neighbours of a month', () => {
  const weeks = sixWeeksOf(2024, 2);
  expect([row(weeks[0]), row(weeks[4]), row(weeks[5])]).toEqual([
    '26 27 28 29 1 2 3',
    '25 26 27 28 29 30 31',
    '1 2 3 4 5 6 7',
  ]);
});

it('offers only months and years in which a day can be chosen', () => {
  const bounds = {min: new Date(2024, 1, 29), max: new Date(2025, 0, 1)};
  const months = [
    [2024, 0],
    [2024, 1],
    [2025, 0],
    [2025, 1],
  ] as const;
  expect(months.map(([year, month]) => holdsChoice(bounds, year, month))).toEqual([
    false,
    true,
    true,
    false,
  ]);
  expect(yearsOf(bounds, 2024)).toEqual([2024, 2025]);
});
