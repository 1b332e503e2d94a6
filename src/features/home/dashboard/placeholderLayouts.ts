import {screenWidth as W, wpx} from '@/styling/responsive';

type Shape = {
  left: number;
  top: number;
  width: number;
  height: number;
  radius: number;
  colour?: string;
};

type PlaceholderLayout = {
  blocks: number;
  /** the caller may ask for another number of blocks */
  takesRows?: boolean;
  width: number;
  height: number;
  side?: number;
  gap?: number;
  colour?: string;
  shapes: Shape[];
};

const box = (left: number, top: number, width: number, height: number, radius = 6): Shape => ({
  left,
  top,
  width,
  height,
  radius,
});
const circle = (x: number, y: number, r: number) => box(x - r, y - r, r * 2, r * 2, r);

/** Bars below each other, each `step` shorter than the one above. */
const bars = (left: number, top: number, width: number, heights: number[], step = 20) => {
  let y = top;
  return heights.map((height, index) => {
    const bar = box(left, y, width - index * step, height, height / 2);
    y += height + 8;
    return bar;
  });
};

const listRow: PlaceholderLayout = {
  blocks: 12,
  takesRows: true,
  width: W - 20,
  height: 60,
  gap: 5,
  shapes: [circle(40, 30, 30), ...bars(84, 12, W - 130, [10, 6, 5])],
};
const paragraph = (width: number) => bars(10, 12, width - 20, [10, 10, 10], 0);
const compactRow: PlaceholderLayout = {
  ...listRow,
  gap: wpx(3),
  shapes: [circle(30, 30, 20), ...bars(64, 18, W - 160, [10, 6])],
};
const column = (W - 56) / 4;

/** The drawings that stand in for content on its way, by number. */
export const placeholderLayouts: Record<number, PlaceholderLayout> = {
  /** cards with a header */
  0: {
    blocks: 6,
    width: W - 56,
    height: 200,
    side: 28,
    gap: 28,
    shapes: [
      box(0, 0, 40, 40, 8),
      box(52, 8, 140, 10, 5),
      box(52, 26, 80, 6, 3),
      box(0, 52, W - 56, 148, 10),
    ],
  },
  /** list rows with a picture */
  1: listRow,
  /** cards with a button */
  2: {
    blocks: 5,
    width: W - 56,
    height: 200,
    side: 28,
    gap: 20,
    shapes: [{...box(0, 0, W - 56, 190, 10), colour: '#F1F5F9'}, box(W - 56 - 96, 140, 80, 34, 8)],
  },
  /** rows of feature tiles */
  3: {
    blocks: 8,
    takesRows: true,
    width: W - 56,
    height: wpx(100),
    side: 28,
    shapes: [0, 1, 2, 3].flatMap(index => {
      const centre = column * (index + 0.5);
      return [circle(centre, wpx(32), wpx(30)), box(centre - 30, wpx(72), 60, 6, 3)];
    }),
  },
  /** a profile's header */
  4: {
    blocks: 1,
    takesRows: true,
    width: W - 20,
    height: 150,
    shapes: [circle(65, 75, 50), ...bars(132, 38, W - 180, [18, 12, 10, 6])],
  },
  5: {blocks: 1, width: wpx(300), height: 80, shapes: paragraph(wpx(300))},
  6: {blocks: 1, takesRows: true, width: W - 20, height: 60, shapes: paragraph(W - 20)},
  7: {...listRow, blocks: 3, takesRows: false, gap: 10},
  8: {...listRow, blocks: 8, takesRows: false, gap: 10, colour: '#FBDCE6'},
  /** a film or song */
  9: {
    blocks: 1,
    takesRows: true,
    width: W,
    height: 100,
    shapes: [box(14, 14, 72, 72, 8), ...bars(100, 16, W - 130, [10, 10, 10, 10])],
  },
  11: {
    blocks: 1,
    width: W - 20,
    height: 90,
    shapes: [circle(45, 45, 35), ...bars(96, 16, W - 140, [10, 10, 10, 8])],
  },
  /** a bar chart */
  12: {
    blocks: 1,
    width: W - 40,
    height: 130,
    shapes: Array.from({length: 16}, (_, index) => {
      const height = 40 + ((index * 37) % 80);
      return box(10 + index * 20, 130 - height, 10, height, 3);
    }),
  },
  13: {blocks: 1, width: wpx(300), height: 80, gap: 10, shapes: paragraph(wpx(300))},
  14: compactRow,
  /** with an icon at its end */
  15: {...compactRow, shapes: [...compactRow.shapes, circle(W - 50, 30, 15)]},
};
