import {axisSteps, barLayout, wholeNumber} from './chartData';

test.each([
  [87, 87],
  ['87', 87],
  [12.9, 12],
  ['1,05,125.75', 105125],
  [0, 0],
  ['', undefined],
  ['N/A', undefined],
  [undefined, undefined],
])('%p draws a bar of %p', (value, whole) => {
  expect(wholeNumber(value)).toBe(whole);
});

test.each([0, 3, 99, 100, 7400, 1234567])('The axis reaches %i in a few round steps', highest => {
  const steps = axisSteps(highest);
  expect(steps.at(-1)).toBeGreaterThanOrEqual(highest);
  expect(steps.length).toBeLessThan(7);
  expect(steps.every(Number.isInteger)).toBe(true);
});

test.each([
  [2, 0.3],
  [3, 0.2],
  [4, 0.1],
])('Of %i series a bar takes %d of its group', (series, share) => {
  const {bar, group} = barLayout({width: 700, groups: 7, series, letters: 10, longest: 0});
  expect(group).toBe(100);
  expect(bar / group).toBeCloseTo(share);
});

it('leaves each bar a line of letters, beyond the width of the screen if need be', () => {
  const room = {width: 370, groups: 7, letters: 10, longest: 40};
  expect(barLayout({...room, series: 4}).group * 7).toBeCloseTo(370);
  const {group, pitch} = barLayout({...room, series: 6});
  expect(group * 7).toBeGreaterThan(370);
  expect(pitch).toBeGreaterThanOrEqual(10);
});
