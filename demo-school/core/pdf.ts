/**
 * Writes a PDF by hand as one string. The text is wrapped into rows of at most 78 characters,
 * escaped and drawn, and the numbered objects are followed by a table of where each begins. A word
 * longer than the width keeps a row to itself.
 */
const lines = (text: string, width: number) =>
  text.split(' ').reduce<string[]>((rows, word) => {
    const last = rows.at(-1);
    return last !== undefined && last.length + word.length < width
      ? [...rows.slice(0, -1), `${last} ${word}`]
      : [...rows, word];
  }, []);

const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&');

/** A one-page PDF with a title and a paragraph. */
export const pdf = (title: string, text: string): Buffer => {
  const rows = lines(text, 78).map(row => `(${escaped(row)}) Tj T*`);
  const drawing = [
    '0.09 0.25 0.45 rg 0 792 595 50 re f',
    `BT /F1 22 Tf 1 0 0 1 50 730 Tm 0.06 0.15 0.25 rg (${escaped(title)}) Tj ET`,
    `BT /F2 12 Tf 18 TL 1 0 0 1 50 695 Tm ${rows.join(' ')} ET`,
  ].join('\n');
  // The position gives the number: the sixth entry is the `6 0 R` that the page names as its
  // contents.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 6 0 R /Resources << /Font << /F1 4 0 R /F2 5 0 R >> >> >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // Taken before the object is appended: the first begins at 9, right after the header.
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  // Latin-1 writes one byte per character, so the string lengths used above hold as byte offsets.
  return Buffer.from(file, 'latin1');
};
