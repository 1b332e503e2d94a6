/*
 * Checks how a notice's body ends up in the HTML for its PDF.
 */
import {noticePdf} from '@/lib/html/noticePdf';

// Plain text is escaped and keeps its line breaks through `pre-line`; a body in paragraphs goes
// straight into `main`.
it.each([
  ['a plain text', 'If a<b and b<c\nthen a<c', /pre-line">If a&lt;b and b&lt;c\nthen a&lt;c</],
  ['words in bold', '<b>Read</b>\nchapter 3 &amp; 4', /pre-line"><b>Read<\/b>\nchapter 3 &amp; 4</],
  ['what an editor made', '<p>Read</p>\n<p>on</p>', /<main><p>Read<\/p>\n<p>on<\/p></],
])('writes %s as the screen shows it', (_, body, expected) => {
  expect(noticePdf({title: 'Homework', facts: [], body}, '')).toMatch(expected);
});
