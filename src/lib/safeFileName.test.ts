/*
 * Pins down what is left of a name on disk: `safeFileName` drops folders first, `fileNameOfTitle`
 * keeps every part.
 */
import {fileNameOfTitle, safeFileName} from './safeFileName';

// "%2F" is no separator here, so only its "%" is replaced and the dots before it stay.
it.each([
  ['report.pdf', 'report.pdf'],
  ['backup.tar.gz', 'backup.tar.gz'],
  ['../../databases/store.db', 'store.db'],
  ['..\\..\\boot.ini', 'boot.ini'],
  ['..%2F..%2Fstore.db', '..-2F..-2Fstore.db'],
  ['photo\u202egnp.apk', 'photo-gnp.apk'],
  ['[Urgent] notes [2].pdf', '(Urgent) notes (2).pdf'],
  ['notes/', 'untitled'],
  ['..', 'untitled'],
  [undefined, 'untitled'],
  [`${'क'.repeat(300)}.pdf`, `${'क'.repeat(80)}.pdf`],
])('the file name %j is saved as %j', (name, saved) => {
  expect(safeFileName(name)).toBe(saved);
});

it('keeps the words of a title and drops half a character at its cut end', () => {
  expect(fileNameOfTitle('Fees 2023/24: due')).toBe('Fees 2023-24- due');
  // The cut at 12 falls inside the cup, which takes two code units after the 11 of "Sports day ".
  expect(fileNameOfTitle('Sports day \u{1F3C6}'.slice(0, 12))).toBe('Sports day');
});
