import type {FormPart} from '@/services/http/uploadForm';

import {acceptanceOf, isCode, rejectionOf} from './consentFacts';
import {isSigned, type Stroke} from './strokes';

test.each([
  ['1234', 1234, true],
  ['1234', '1234', true],
  [' 1234 ', '1234', true],
  ['0123', '0123', true],
  ['123', '0123', false],
  ['1235', 1234, false],
  ['', '', false],
  ['', undefined, false],
  ['undefined', undefined, false],
  ['', 0, false],
])('%j for the code %j: %j', (typed, sent, expected) => {
  expect(isCode(typed, sent)).toBe(expected);
});

const form = {id: 7, declaration_detail_wh: 'Bring a "hat"\nand water'};
const texts = (parts: FormPart[]) =>
  parts.flatMap(([name, value]) => (typeof value === 'object' ? [name] : [`${name}=${value}`]));

test('a rejection sends plain texts, an acceptance JSON, both the word null for no remarks', () => {
  expect(texts(rejectionOf(form))).toEqual([
    'statusid=3',
    'updated_declaration_detail=Details',
    'remarks=null',
    'id=7',
  ]);
  const file = {uri: 'data:', name: 'signature.png', type: 'image/png'};
  expect(texts(acceptanceOf({...form, remarks: 'Soon'}, 2, file))).toEqual([
    'file',
    'statusid=2',
    String.raw`updated_declaration_detail="Bring a \"hat\"\nand water"`,
    'remarks="Soon"',
    'id=7',
  ]);
  expect(texts(acceptanceOf(form, 2, file))).toContain('remarks=null');
});

test.each<[string, Stroke[], boolean]>([
  ['nothing', [], false],
  ['a tap', [[[50, 50]]], false],
  ['a tap of an unsteady finger', [[[50, 50], [53, 48]]], false], // prettier-ignore
  ['taps far from each other', [[[50, 50]], [[150, 50]]], false],
  ['a line', [[[50, 50]], [[50, 50], [70, 60], [90, 50]]], true], // prettier-ignore
])('%s', (_, strokes, expected) => {
  expect(isSigned(strokes)).toBe(expected);
});
