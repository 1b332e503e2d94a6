/*
 * Reads two icon sets from their packages once, when the module loads, and hands out single icons
 * as nested SVG elements to be put into a larger drawing. An unknown name throws, so a typo stops
 * the drawing instead of leaving a gap.
 */
import {readFileSync} from 'node:fs';

type IconSet = {
  icons: Record<string, {body: string} | undefined>;
  aliases?: Record<string, {parent: string}>;
};

const readSet = (name: string, size: number) => {
  const set = JSON.parse(
    readFileSync(require.resolve(`@iconify-json/${name}/icons.json`), 'utf8'),
  ) as IconSet;
  return (icon: string) => {
    // An alias is followed for one step to its parent. If neither is there, the lookup ends in
    // undefined and the error below.
    const found = set.icons[icon] ?? set.icons[set.aliases?.[icon]?.parent ?? ''];
    if (!found) throw new Error(`The icon set ${name} has no icon "${icon}"`);
    return {body: found.body, size};
  };
};

/**
 * The number is the side of the square in which the set's icons are drawn; icon needs it for its
 * viewBox.
 */
const coloured = readSet('fluent-emoji-flat', 32);
const lines = readSet('ph', 256);

/** A coloured icon at a place of the drawing. */
export const icon = (name: string, x: number, y: number, size: number) => {
  const {body, size: box} = coloured(name);
  return `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 ${box} ${box}">${body}</svg>`;
};

/** A one-coloured icon; `-bold`, `-fill` and `-duotone` after its name choose its weight. */
export const glyph = (name: string, x: number, y: number, size: number, colour: string) => {
  const {body} = lines(name);
  // The viewBox cuts 8 units off each side of the 256 box, so the icon comes out slightly larger
  // than its set draws it. Visible overflow keeps strokes that reach into that margin. The colour
  // is set as "color", which parts drawn in currentColor take up.
  return `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="8 8 240 240" overflow="visible" color="${colour}">${body}</svg>`;
};
