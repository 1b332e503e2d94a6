/*
 * Packs raw RGBA pixels into PNG files, in one of two ways. The flat way counts the colours,
 * splits them into at most 256 groups, and stores one palette index a pixel. The smooth way keeps
 * red, green and blue of each pixel and stores rows as differences, which compress well. Both hand
 * their rows, each led by its filter byte, to the same function, which adds the header and the
 * chunks.
 */
import {crc32, deflateSync} from 'node:zlib';

/**
 * A group of colours with the number of pixels of each at the same index. error is the largest
 * spread among the four channels.
 */
type Box = {colours: number[]; weights: number[]; error: number};

/**
 * A colour is one 32-bit number with red in the lowest byte and alpha in the highest; these are
 * the shifts to its four parts.
 */
const channels = [0, 8, 16, 24];
const part = (colour: number, shift: number) => (colour >>> shift) & 255;

/**
 * The error is the weighted sum of squared distances from the mean. Values 10 and 20 with weights
 * 1 and 3 have the sum 70, the mean 17.5 and the error 1300 - 4900 / 4 = 75. A box must hold at
 * least one colour, or the mean would be 0 / 0.
 */
const statistics = ({colours, weights}: Box) =>
  channels.map(shift => {
    let total = 0;
    let sum = 0;
    let squares = 0;
    colours.forEach((colour, index) => {
      const value = part(colour, shift);
      const weight = weights[index]!;
      total += weight;
      sum += weight * value;
      squares += weight * value * value;
    });
    return {shift, mean: sum / total, error: squares - (sum * sum) / total};
  });

/**
 * A single colour keeps the error 0 without any calculation, so rounding can't make it look worth
 * splitting.
 */
const box = (colours: number[], weights: number[]): Box => {
  const result = {colours, weights, error: 0};
  if (colours.length > 1) result.error = Math.max(...statistics(result).map(({error}) => error));
  return result;
};

/**
 * Parts the box at the mean of its most spread channel; what equals the mean goes to the low half.
 * With 10 and 20 around 17.5, each ends in its own half. A half without colours is dropped.
 */
const split = (whole: Box): Box[] => {
  const {shift, mean} = statistics(whole).reduce((a, b) => (b.error > a.error ? b : a));
  const half = (low: boolean) => {
    const kept = whole.colours
      .map((_, index) => index)
      .filter(i => part(whole.colours[i]!, shift) <= mean === low);
    return box(
      kept.map(i => whole.colours[i]!),
      kept.map(i => whole.weights[i]!),
    );
  };
  return [half(true), half(false)].filter(({colours}) => colours.length);
};

/** At most 256 colours that stand for all of the picture, the translucent ones first. */
const choosePalette = (counts: Map<number, number>): number[] => {
  // Puts the four rounded means back into one number. The final ">>> 0" is needed because an alpha
  // of 128 or more sets the sign bit, and a negative number would not match the others.
  const average = (one: Box) =>
    statistics(one).reduce(
      (colour, {shift, mean}) => (colour | (Math.round(mean) << shift)) >>> 0,
      0,
    );
  let boxes = [box([...counts.keys()], [...counts.values()])];
  // Splits the worst box again and again until there are 256, or until no box has any spread left;
  // a picture with few colours therefore keeps them exactly.
  while (boxes.length < 256) {
    const worst = boxes.reduce((a, b) => (b.error > a.error ? b : a));
    if (worst.error <= 0) break;
    boxes = [...boxes.filter(one => one !== worst), ...split(worst)];
  }
  // Equal means are merged. The order by alpha matters to encodeFlat, which stores alpha only for
  // the front of the palette.
  return [...new Set(boxes.map(average))].sort((a, b) => part(a, 24) - part(b, 24));
};

/**
 * Squared distance over all four channels; of equally near colours the first wins.
 */
const nearest = (palette: number[], colour: number) => {
  let best = 0;
  let bestDistance = Infinity;
  palette.forEach((candidate, index) => {
    let distance = 0;
    for (const shift of channels) distance += (part(candidate, shift) - part(colour, shift)) ** 2;
    if (distance < bestDistance) [best, bestDistance] = [index, distance];
  });
  return best;
};

/**
 * A chunk is length, name, data and checksum. The length counts the data alone, while the checksum
 * covers the name as well.
 */
const chunk = (name: string, data: Uint8Array) => {
  const body = Buffer.concat([Buffer.from(name), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
};

/** Undoes the multiplication with alpha that the pixels carry. */
const plain = (colour: number) =>
  [0, 8, 16].map(shift =>
    Math.min(255, Math.round((part(colour, shift) * 255) / (part(colour, 24) || 255))),
  );

/**
 * kind is PNG's colour type: 3 for a palette, 2 for red, green and blue. The 8 before it is the
 * bit depth, and the three header bytes left at zero mean the standard compression and filtering,
 * without interlacing.
 */
const file = (width: number, height: number, kind: number, parts: Buffer[], rows: Buffer) => {
  const head = Buffer.alloc(13);
  head.writeUInt32BE(width, 0);
  head.writeUInt32BE(height, 4);
  head.set([8, kind], 8);
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', head),
    ...parts,
    chunk('IDAT', deflateSync(rows, {level: 9, memLevel: 9})),
    chunk('IEND', new Uint8Array()),
  ]);
};

/** One byte a pixel: a quarter of the size, and in icons and flat scenes the eye sees no difference. */
export const encodeFlat = (pixels: Uint8Array, width: number, height: number) => {
  const points = new Uint32Array(width * height);
  const counts = new Map<number, number>();
  for (let i = 0; i < points.length; i++) {
    const colour = channels.reduce(
      (sum, shift, channel) => (sum | (pixels[i * 4 + channel]! << shift)) >>> 0,
      0,
    );
    points[i] = colour;
    counts.set(colour, (counts.get(colour) ?? 0) + 1);
  }
  const palette = choosePalette(counts);
  // The search through the palette runs once for each different colour instead of once for each
  // pixel.
  const places = new Map([...counts.keys()].map(colour => [colour, nearest(palette, colour)]));
  // One extra byte a row holds the filter, and zero, meaning none, is already there. At width 4,
  // pixel 5 goes to byte 5 + 1 + 1 = 7: row 1 starts at byte 5 with its filter.
  const rows = Buffer.alloc((width + 1) * height);
  points.forEach((colour, i) => {
    rows[i + Math.floor(i / width) + 1] = places.get(colour)!;
  });
  // The translucent colours come first in the palette, so this list lines up with its first
  // entries, and PNG takes the rest as opaque. Without any, the chunk is left out.
  const translucent = palette.map(colour => part(colour, 24)).filter(alpha => alpha < 255);
  const parts = [chunk('PLTE', Buffer.from(palette.flatMap(plain)))];
  if (translucent.length) parts.push(chunk('tRNS', Buffer.from(translucent)));
  return file(width, height, 3, parts, rows);
};

/** Full colour for opaque pictures with wide gradients, where a palette would show bands. */
export const encodeSmooth = (pixels: Uint8Array, width: number, height: number) => {
  const rows: Buffer[] = [];
  // The row above the first one counts as all zeros, as PNG has it.
  let above = Buffer.alloc(width * 3);
  for (let y = 0; y < height; y++) {
    // Takes three of the four bytes of each pixel. Alpha is lost here, which is why the picture
    // must be opaque.
    const row = Buffer.from(
      Array.from(
        {length: width * 3},
        (_, i) => pixels[(y * width + Math.floor(i / 3)) * 4 + (i % 3)]!,
      ),
    );
    // each row is stored as its difference to the pixel at the left or above, whichever is smaller
    const filtered = [1, 2].map(filter => {
      // Filter 1 subtracts the pixel at the left, three bytes back, and filter 2 the one above.
      // The bytes wrap around: 5 - 10 is stored as 251, and a reader adding 10 gets 5 again.
      const difference = row.map(
        (value, i) => value - (filter === 2 ? above[i]! : (row[i - 3] ?? 0)),
      );
      // A wrapped byte counts by its distance from zero, so 251 counts as 5. The smaller sum is a
      // cheap guess at which row compresses better; on a tie the left filter stays.
      const size = difference.reduce((sum, value) => sum + Math.min(value, 256 - value), 0);
      return {size, bytes: Buffer.concat([Buffer.from([filter]), difference])};
    });
    rows.push(filtered.reduce((a, b) => (b.size < a.size ? b : a)).bytes);
    above = row;
  }
  return file(width, height, 2, [], Buffer.concat(rows));
};
