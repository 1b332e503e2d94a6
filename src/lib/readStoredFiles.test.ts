/*
 * Feeds `readStoredFiles` the shapes in which a record can arrive and compares whole results, so
 * the order, name, address and type of a file all count. `notice` is the record as sent and `read`
 * is what it must become; rows without a `content_type` get their type from the ending of the
 * name. The last table checks `placeholderOf`, which is given a type alone.
 */
import {placeholderOf} from '@/components/files/fileTypes';

import {readStoredFiles} from './readStoredFiles';

/**
 * The two addresses differ, so a result shows which one was taken.
 */
const notice = {
  filename: 'notice.pdf',
  servingUrl: 'https://school.example/1',
  cloud_front_serving_url: 'https://copy.example/1',
  content_type: 'application/pdf',
};
const read = {name: 'notice.pdf', url: 'https://school.example/1', type: 'application/pdf'};

// In the last row "#" becomes "%23" before the name is cut at "?" or "#"; otherwise the name would
// end at "स ". Decoding then gives "स #2.pdf", while the address stays encoded.
it.each([
  ['a list', [notice], [read]],
  ['a numbered list', {0: notice, 2: notice}, [read, read]],
  ['the JSON text of a list', JSON.stringify([notice]), [read]],
  ['the JSON text of one file', JSON.stringify(notice), [read]],
  ['texts in a list', [JSON.stringify(notice), null, '{}'], [read]],
  [
    'JSON text with a bare backslash',
    String.raw`{"filename":"a\Notes.pdf","servingUrl":"https://school.example/2"}`,
    [{name: String.raw`a\Notes.pdf`, url: 'https://school.example/2', type: 'application/pdf'}],
  ],
  [
    'a meal menu',
    [{file_name: 'lunch.jpg', menu_image: 'https://school.example/3'}],
    [{name: 'lunch.jpg', url: 'https://school.example/3', type: 'image/jpeg'}],
  ],
  [
    'an address alone',
    {servingUrl: '', cloud_front_serving_url: 'https://copy.example/song.mp3?key=1'},
    [{name: 'song.mp3', url: 'https://copy.example/song.mp3?key=1', type: 'audio/mpeg'}],
  ],
  [
    'an encoded address with a "#"',
    {servingUrl: 'https://school.example/%E0%A4%B8%20#2.pdf'},
    [
      {
        name: 'स #2.pdf',
        url: 'https://school.example/%E0%A4%B8%20%232.pdf',
        type: 'application/pdf',
      },
    ],
  ],
])('reads %s', (_, value, files) => expect(readStoredFiles(value)).toEqual(files));

// The outer brackets are the table's own: `[[{}]]` hands over a list with one empty record, which
// has neither name nor address.
it.each([[undefined], [null], [''], ['{}'], ['[]'], ['{"filename":'], ['null'], [7], [[{}]]])(
  'finds no file in %j',
  value => expect(readStoredFiles(value)).toEqual([]),
);

it('prefers the address that is asked for', () => {
  expect(readStoredFiles(notice, 'cloud_front_serving_url')[0]?.url).toBe('https://copy.example/1');
});

// A parameter such as the charset doesn't hinder the match, but capitals do.
it.each([
  ['text/csv; charset=utf-8', 'csv'],
  ['text/html', 'text_format'],
  ['application/vnd.oasis.opendocument.text-web', 'text_format'],
  ['application/vnd.oasis.opendocument.chart', 'doc'],
  ['application/vnd.ms-excel', 'sheets'],
  ['application/x-tar', 'zip'],
  ['application/octet-stream', 'unknown'],
  ['APPLICATION/PDF', 'unknown'],
])('shows %s as %s', (type, placeholder) => expect(placeholderOf(type)).toBe(placeholder));
