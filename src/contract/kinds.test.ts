import {
  amount,
  asSent,
  id,
  json,
  list,
  map,
  nonZero,
  number,
  orNull,
  places,
  record,
  reply,
  text,
  truthy,
  yes,
  type Kind,
} from './kinds';

const row = record({name: text, isOn: truthy}, {id});
const rows = list(row);
const numbers = list(number);

test.each<[string, Kind<unknown, unknown>, unknown, unknown]>([
  ['a list without some rows', rows, [null, {id: 1}, 'x', {id: '2'}], [{id: 1}, {id: '2'}]],
  ['a list that has lost a row on its way', rows, {'0': {id: 1}, '2': {id: 3}}, [{id: 1}, {id: 3}]],
  ['{} for an empty list', rows, {}, []],
  ['a sentence for an empty list', rows, 'No records found', []],
  ['a sentence that counts', rows, '0 records found', []],
  ['an empty text for a list', rows, '', undefined],
  ['null for a list', rows, null, undefined],
  ['rows that count by their places', places(row), [null, {id: 1}], [null, {id: 1}]],
  ['the same after a row was lost', places(row), {'1': {id: 1}}, [null, {id: 1}]],
  ['ids for the names of such rows', places(row), {'98765432': {id: 1}}, [{id: 1}]],
  ['[] for an empty record', row, [], {}],
  ['a sentence for a record', record({row}), {row: 'No record'}, {}],
  ['[] for an empty map', map(text), [], {}],
  ['a map with numbers for names', map(text), ['P', 'A'], {'0': 'P', '1': 'A'}],
  ['a map keeps every name', map(text), {Attendance: 'x', '7': 5}, {Attendance: 'x', '7': '5'}],
  ['a name that is a number', row, {id: 1, name: 1857}, {id: 1, name: '1857'}],
  ['what no text can show', row, {id: 1, name: {}}, {id: 1}],
  ['ids and amounts stay as they came', record({id, amount}), {id: '7', amount: '1,500.00'}, 0],
  ['figures to count with', numbers, [1, '2', ' 3.5', '', 'x', null], [1, 2, 3.5]],
  ['what no record names', row, {id: 1, other: null}, {id: 1, other: null}],
  ['null that tells something', record({at: orNull(text)}), {at: null}, {at: null}],
  ['what goes back', record({at: asSent()}), {at: 5}, {at: 5}],
  ['a list as JSON text', json(numbers), '[1,2]', [1, 2]],
  ['one with a stray backslash', json(list(text)), '\\["a"]', ['a']],
  ['a sentence for it', json(numbers), 'No fines', []],
  ['a refusal', reply(rows), {success: 0, message: 5, data: ''}, {success: false, message: '5'}],
])('%s', (_, kind, value, expected) => {
  const known = expected === 0 ? structuredClone(value) : expected;
  expect(kind(value)).toStrictEqual(known);
  expect(kind(structuredClone(known))).toStrictEqual(known);
});

test('damaged JSON is no empty list', () => {
  expect(() => json(rows)('[{"id":1')).toThrow(SyntaxError);
});

test.each([
  [true, true, true, true],
  [1, true, true, true],
  ['1', true, true, true],
  ['true', true, true, true],
  [2, true, true, false],
  ['Yes', true, true, false],
  ['0', true, false, false],
  ['false', true, false, false],
  ['', false, false, false],
  [0, false, false, false],
  [false, false, false, false],
  [null, undefined, undefined, undefined],
])('a switch sent as %p is on: any text %p, not zero %p, only true %p', (value, ...expected) => {
  expect([truthy, nonZero, yes].map(kind => kind(value))).toEqual(expected);
});
