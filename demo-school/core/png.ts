/*
 * Measures how much of a picture is drawn on. The compressed chunks are joined and inflated, each
 * row is restored from its filter with the help of the row above, and its pixels are compared with
 * the very first one. Rows must be taken from top to bottom, as each builds on the last.
 */
import {inflateSync} from 'node:zlib';

const magic = '\x89PNG\r\n\x1a\n';
const samples: Record<number, number> = {0: 1, 2: 3, 4: 2, 6: 4};

/** What each byte of a row adds to: the one before, above, their middle, or the nearest of three. */
const predict = (filter: number, left: number, up: number, corner: number) => {
  switch (filter) {
    case 1:
      return left;
    case 2:
      return up;
    case 3:
      return (left + up) >> 1;
    case 4: {
      // Distances from left + up - corner. With left 10, up 20 and corner 12 they are 8, 2 and 6,
      // so up is chosen; ties go to left, then up.
      const [toLeft, toUp, toCorner] = [up - corner, left - corner, left + up - 2 * corner];
      const [a, b, c] = [Math.abs(toLeft), Math.abs(toUp), Math.abs(toCorner)];
      return a <= b && a <= c ? left : b <= c ? up : corner;
    }
    default:
      return 0;
  }
};

/** How much of a PNG differs from its first pixel, from 0 to 1; nothing for what is no PNG. */
export const inkOf = (file: Buffer): number | undefined => {
  if (file.toString('latin1', 0, 8) !== magic) {
    return undefined;
  }
  const [width, height] = [file.readUInt32BE(16), file.readUInt32BE(20)];
  const size = samples[file[25]!] ?? 0;
  const chunks: Buffer[] = [];
  for (let at = 8; at + 8 <= file.length;) {
    const length = file.readUInt32BE(at);
    if (file.toString('latin1', at + 4, at + 8) === 'IDAT') {
      chunks.push(file.subarray(at + 8, at + 8 + length));
    }
    // Besides its data, a chunk has four bytes each for length, type and checksum.
    at += length + 12;
  }
  const data = inflateSync(Buffer.concat(chunks));
  const row = width * size;
  // The first row has nothing above it and counts on zeros.
  let above = Buffer.alloc(row);
  let [first, drawn] = [Buffer.alloc(0), 0];
  for (let y = 0; y < height; y++) {
    const start = y * (row + 1);
    const line = Buffer.from(data.subarray(start + 1, start + 1 + row));
    for (let x = 0; x < row; x++) {
      const [left, corner] = x < size ? [0, 0] : [line[x - size]!, above[x - size]!];
      // Bytes before x are already restored, as the filter needs; a sum past 255 wraps, so 250 +
      // 10 gives 4.
      line[x] = line[x]! + predict(data[start]!, left, above[x]!, corner);
    }
    first = y ? first : Buffer.from(line.subarray(0, size));
    for (let x = 0; x < row; x += size) {
      drawn += first.equals(line.subarray(x, x + size)) ? 0 : 1;
    }
    above = line;
  }
  return drawn / (width * height);
};
