export type Point = readonly [x: number, y: number];
/** Where a finger went between touching the pad and leaving it. */
export type Stroke = readonly Point[];

/** Points that lie closer than this are no writing but a tap. */
const shortest = 20;

export const isSigned = (strokes: readonly Stroke[]) =>
  strokes.some(([first, ...others]) =>
    others.some(([x, y]) => first && Math.hypot(x - first[0], y - first[1]) > shortest),
  );

/** A stroke as an SVG path: through the middles between its points, so that a quick one is round too. */
export const pathOf = ([first, ...others]: Stroke) => {
  const middles = others.map(([x, y], at) => {
    const [toX, toY] = others[at + 1] ?? [x, y];
    return `Q${x} ${y} ${(x + toX) / 2} ${(y + toY) / 2}`;
  });
  // A lone point becomes a dot.
  return first ? `M${first[0]} ${first[1]}${middles.join('') || 'h0.1'}` : '';
};
