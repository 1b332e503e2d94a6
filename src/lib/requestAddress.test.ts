/*
 * Checks the two steps between a stored address and a request: `overHttps` changes the scheme
 * where it can, and `requestAddress` also encodes what a network refuses.
 */
import {overHttps, requestAddress} from './requestAddress';

const place = 'https://school.example/files';

// Encoding turns "100%25" into "100%2525", and the "%25" before two hex digits goes back to "%",
// so nothing is encoded twice. In "100% done" no such digits follow, so "%25" stays.
it.each([
  ['Term 1 [final].pdf', 'Term%201%20%5Bfinal%5D.pdf'],
  ['Term%201.pdf?v=a%2Bb&x=1', 'Term%201.pdf?v=a%2Bb&x=1'],
  ['100% done.pdf', '100%25%20done.pdf'],
  ['100%25.pdf', '100%25.pdf'],
  ['Fee Chart #2.pdf', 'Fee%20Chart%20%232.pdf'],
  ['Chart.pdf#page=2', 'Chart.pdf#page=2'],
])('the file %j is asked for as %j', (file, asked) => {
  expect(requestAddress(`${place}/${file}`)).toBe(`${place}/${asked}`);
});

// A row with one address expects it back unchanged, through the default of `asked`.
it.each([
  ['http://school.example/photo.jpg', 'https://school.example/photo.jpg'],
  ['HTTP://files.school.example', 'https://files.school.example'],
  ['http://school.example:8080/photo.jpg'],
  ['http://192.168.1.20/photo.jpg?of=school.example'],
  ['http://localhost/photo.jpg'],
  ['file:///cache/http://school.example/photo.jpg'],
])(
  'what lies at %j is fetched from there by https where that can be',
  (address, asked = address) => {
    expect(overHttps(address)).toBe(asked);
  },
);
