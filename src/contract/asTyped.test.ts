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
