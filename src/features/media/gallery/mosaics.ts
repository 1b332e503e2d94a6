/**
 * A mosaic is two columns of two photos each, which interlock: the upper ones end at different
 * heights, and the lower ones take what their column has left.
 */
export type Mosaic = {
  /** the left column's share of the width, in percent */
  left: number;
  /** how high the upper photos are, left and right */
  tops: readonly [number, number];
  isReversed?: boolean;
  /** shows links as the pages they lead to, not as photos */
  hasPages?: boolean;
};

/** An album in the list takes these in turn, */
export const albumMosaics: readonly Mosaic[] = [
  {left: 38, tops: [156, 230], isReversed: true, hasPages: true},
  {left: 62, tops: [160, 230], hasPages: true},
  {left: 38, tops: [230, 144], hasPages: true},
  {left: 62, tops: [230, 146], hasPages: true},
];

/** and the photos of an opened album these. */
export const groupMosaics: readonly Mosaic[] = [
  {left: 50, tops: [144, 230], hasPages: true},
  {left: 62, tops: [144, 230]},
  {left: 38, tops: [230, 144]},
  {left: 62, tops: [230, 144]},
];

export const gap = 8;
const lowest = 230;
const full = 374 + gap;

/** Known before a photo has come, so that nothing jumps. */
export const heightOf = (count: number) => (count > 2 ? full : lowest);
