import {isAddress} from './addressRule';

it.each([
  ['greenvalley.example', true],
  ['WWW.Greenvalley.example.', true],
  ['https://user:pa%20ss@erp.school.example:8080/a//b;c=1?next=/home?#top', true],
  ['ftp://विद्या.भारत/', true],
  ['192.168.1.20:8080/', true],
  ['www.192.168.1.20', true],
  ['192.168.1.256', false],
  ['192.168.01.20', false],
  ['user@www.192.168.1.20', false],
  ['greenvalley', false],
  ['green valley.example', false],
  ['greenvalley.example2', false],
  ['-greenvalley.example', false],
  ['greenvalley.example:80a', false],
  ['greenvalley.example//', false],
  ['greenvalley.example/100%', false],
  ['greenvalley.example#a#b', false],
  ['mailto:office@greenvalley.example/x y', false],
  ['', false],
])('%s is an address: %s', (text, expected) => {
  expect(isAddress(text)).toBe(expected);
});
