/**
 * Floors before padding, so 125.9 seconds reads "02:05", and a lone digit gains a zero.
 */
const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** Minutes and whole seconds: "02:05", "100:05". */
export const mediaTime = (seconds: number) =>
  `${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}`;
