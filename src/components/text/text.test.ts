import {appConfig} from '@/settings';
import {getColor} from '@/styling/statusColours';
import {Colors} from '@/styling/variables';

import {schoolAddress} from './schoolAddress';
import {getLearningSubjectIcon, SetSubjectImage} from './subjects';

it('finds subjects whatever their case, each family by its own names', () => {
  expect(SetSubjectImage('MATHS')).toBe(SetSubjectImage('mathematics'));
  expect(SetSubjectImage(' maths')).toBe(SetSubjectImage(undefined));
  expect(SetSubjectImage('science')).toBe(SetSubjectImage(''));
  expect(getLearningSubjectIcon('Science')).toEqual(getLearningSubjectIcon('biology'));
  expect(getLearningSubjectIcon('computer science')).toEqual(getLearningSubjectIcon(null));
});

it('gives every fourth card the same colours', () => {
  expect(getColor(4)).toEqual(getColor(0));
  expect(getColor(7).textColor).toBe(Colors.themePink);
  expect(getColor(-1)).toEqual(getColor(3));
});

it.each([
  ['/uploads/q.png', `${appConfig.api.host}/uploads/q.png`],
  ['../uploads/q.png', `${appConfig.api.host}/uploads/q.png`],
  ['https://x.example/q.png', 'https://x.example/q.png'],
])('finds %s on its server', (address, whole) => expect(schoolAddress(address)).toBe(whole));
