/*
 * Gathers the small helpers that read, compare or complete what people type and what servers send.
 * Each table calls one helper, or two of the same shape, and none keeps anything between rows.
 */
import {codeIn, hasNumber, mobileNumber} from './digits';
import {isTextOf} from './html/htmlText';
import {inCapitals} from './inCapitals';
import {matchesText} from './matchesText';
import {sameId} from './sameId';
import {wholeAddress} from './wholeAddress';

// Zero is a real id, so only null and undefined count as missing, and two missing ids are still
// not the same.
it.each([
  [1, '1', true],
  ['7', 7, true],
  [1, 2, false],
  [0, undefined, false],
  [undefined, null, false],
])('compares the ids %s and %s', (one, other, same) => {
  expect(sameId(one, other)).toBe(same);
});

it('searches the given fields, numbers too', () => {
  const student = {name: 'Aarav Sharma', rollno: 17, mobile: undefined};
  expect(matchesText(student, ['name', 'rollno', 'mobile'], ' SHARMA ')).toBe(true);
  expect(matchesText(student, ['rollno'], '17')).toBe(true);
  // A missing field is compared as an empty text, not as the word "undefined".
  expect(matchesText(student, ['mobile'], 'undefined')).toBe(false);
  // An empty search matches before any field is looked at.
  expect(matchesText(student, ['mobile'], '')).toBe(true);
  expect(matchesText({name: "Women's Day 2026-27"}, ['name'], 'women’s day 2026–27')).toBe(true);
  // One character here, while NFD writes it as two; `comparable` normalizes both sides to the same
  // form.
  const zoya = '\u095Bोया';
  expect(matchesText({name: zoya}, ['name'], zoya.normalize('NFD'))).toBe(true);
});

it('begins each word with a capital, also behind a bracket, and leaves the rest alone', () => {
  expect(inCapitals('view NCERT books (class 9/practice)')).toBe(
    'View NCERT Books (Class 9/Practice)',
  );
});

it.each([
  ['www.youtube.com/watch?v=abc_EFG-123', 'https://www.youtube.com/watch?v=abc_EFG-123'],
  ['school.example:8080/film.mp4', 'https://school.example:8080/film.mp4'],
  ['http://school.example/film.mp4', 'http://school.example/film.mp4'],
  ['file:///cache/film.mp4', 'file:///cache/film.mp4'],
  [' school.example?page=2 ', 'https://school.example?page=2'],
  ['see page 12', 'see page 12'],
  [undefined, ''],
])('completes %s', (address, whole) => expect(wholeAddress(address)).toBe(whole));

// Digits of other scripts count, but zeros alone are no number.
it.each([
  ['9876543210', true],
  ['1098', true],
  ['९८७६५ ४३२१०', true],
  ['0', false],
  ['000 000 0000', false],
  ['N/A', false],
  ['', false],
  [undefined, false],
])('%j holds a number: %s', (phone, holds) => expect(hasNumber(phone)).toBe(holds));

// "9198765432" already has ten digits, so its 91 is no country code. A number that is incomplete
// or from another country comes back exactly as typed, blanks included.
it.each([
  [mobileNumber, '+91 98765 43210', '9876543210'],
  [mobileNumber, '098765-43210', '9876543210'],
  [mobileNumber, '\u202a+91 98765\u201143210\u202c', '9876543210'],
  [mobileNumber, '९८७६५ ४३२१०', '9876543210'],
  [mobileNumber, '9198765432', '9198765432'],
  [mobileNumber, '+91 98765 ', '+91 98765 '],
  [mobileNumber, '+971 50 123 4567', '+971 50 123 4567'],
  [codeIn, 'Your OTP is 4829. Valid for 10 minutes', '4829'],
  [codeIn, '٤٨٢٩', '4829'],
  [codeIn, 'a1-b2c', 'a1b2'],
  [codeIn, '48291', '4829'],
])('%p reads what was typed or pasted: %s', (read, text, expected) => {
  // The 4 is the length of a code: "48291" is cut to "4829". Mobile numbers keep their ten digits
  // despite it.
  expect(read(text, 4)).toBe(expected);
});

// The typed text has a blank line and an emoji, yet it matches with one line break, with
// paragraphs, or with "????" at its end. A text that stops at "If b<a" does not match.
it.each([
  ['If b<a then a>b.\nProve it.', true],
  ['<p>If b&lt;a then a&gt;b.</p><p>Prove it.</p>', true],
  ['If b<a then a>b. Prove it. ????', true],
  ['If b<a', false],
  [undefined, false],
])('knows what was typed in %s', (stored, isTyped) =>
  expect(isTextOf(stored, 'If b<a then a>b.\n\nProve it. 🙂')).toBe(isTyped),
);
