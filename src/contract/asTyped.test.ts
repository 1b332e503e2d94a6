import {readdirSync, readFileSync} from 'node:fs';

import {asTyped} from './asTyped';

const contract = readdirSync(__dirname)
  .filter(file => !file.startsWith('asTyped'))
  .map(file => readFileSync(`${__dirname}/${file}`, 'utf8'))
  .join('\n');

test('switches, counts and ids stay numbers, whatever their names end in', () => {
  const figures = [...contract.matchAll(/(\w+)\??: (?:Switch|Count|Id|number|boolean|\d)\b/g)];
  const names = figures.map(([, name]) => name!);
  expect(names).toContain('all_type_attachment_in_mobile');
  const record = Object.fromEntries(names.map(name => [name, 0]));
  const changed = Object.entries(asTyped(record)).filter(([, value]) => value !== 0);
  expect(changed).toEqual([]);
});

test('what a server writes in place of an empty list is one; an empty text leaves none, others stay', () => {
  const held = {
    image_array: '[{"id":1}]',
    marchantdetails: '\\{"a":1}',
    data: '86%',
    summary_data: {},
    library: 'Main',
    // heads of pay
    'Extra Periods': '1500.00',
    Attendance: '500',
  };
  const missing = {leaves: '', library_data: '', feeinstallmentarray: 'No Record Found'};
  const empty = {topiclist: {}, homework_array: 'No Record Found in 2026-27', observation_data: {}};
  expect(asTyped({...missing, ...empty, ...held})).toStrictEqual({
    ...held,
    topiclist: [],
    homework_array: [],
    observation_data: [],
  });
});

test('no text of the contract is taken for a list, but for those that hold JSON', () => {
  const texts = [...contract.matchAll(/(\w+)\??: (?:string|Id)\b(?!\[)/g)].map(([, name]) => name!);
  expect(texts).toContain('totalpaidsalary');
  const kept = asTyped(Object.fromEntries(texts.map(name => [name, 'x'])));
  const lost = texts.filter(name => kept[name] !== 'x');
  expect(lost).toEqual(['leaveTypeArray']);
});
