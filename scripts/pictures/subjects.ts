/*
 * Draws a school subject as a coloured mark on a pale tile. A table gives each subject its tint
 * and one of three kinds of mark: a ready icon, a few letters set as text, or a path of strokes.
 * The function looks the subject up, takes ground and deep colour from the tint, and picks the way
 * to draw by the key that the entry holds.
 */
import {icon} from './icons';
import {picture, type Picture, type Tint, tileGround} from './shapes';

/**
 * Each entry carries a tint and one kind of mark; the key's presence tells the kinds apart, so a
 * fourth kind needs its own branch in subjectTile before the final return.
 */
type Drawing = {tint: Tint} & ({icon: string} | {letters: string} | {strokes: string});

/** Letters that the font lacks are drawn as strokes in a box of 100. */
const hindi =
  'M14 20H88M76 20V82M50 50H76M20 34q6-9 16-8 13 1 12 12-1 11-15 12 18 0 18 15 0 14-17 14-12 0-18-10';
const punjabi = 'M14 22H86M72 22V82M30 22V44q0 16 16 16H72';

const drawings = {
  accounts: {tint: 'green', icon: 'ledger'},
  activity: {tint: 'violet', icon: 'puzzle-piece'},
  all: {tint: 'violet', icon: 'books'},
  art: {tint: 'orange', icon: 'artist-palette'},
  biology: {tint: 'green', icon: 'microscope'},
  chemistry: {tint: 'teal', icon: 'test-tube'},
  computer: {tint: 'sky', icon: 'desktop-computer'},
  dance: {tint: 'pink', icon: 'ballet-shoes'},
  economics: {tint: 'green', icon: 'chart-increasing'},
  english: {tint: 'sky', letters: 'Aa'},
  environment: {tint: 'green', icon: 'seedling'},
  fashion: {tint: 'pink', icon: 'dress'},
  french: {tint: 'violet', letters: 'Fr'},
  generalKnowledge: {tint: 'orange', icon: 'light-bulb'},
  geography: {tint: 'sky', icon: 'globe-showing-asia-australia'},
  hindi: {tint: 'orange', strokes: hindi},
  history: {tint: 'orange', icon: 'classical-building'},
  homeScience: {tint: 'red', icon: 'cooking'},
  library: {tint: 'violet', icon: 'open-book'},
  maths: {tint: 'red', icon: 'abacus'},
  music: {tint: 'red', icon: 'guitar'},
  none: {tint: 'sky', icon: 'open-book'},
  physicalEducation: {tint: 'green', icon: 'running-shoe'},
  physics: {tint: 'violet', icon: 'magnet'},
  punjabi: {tint: 'teal', strokes: punjabi},
  sanskrit: {tint: 'orange', icon: 'scroll'},
  science: {tint: 'sky', icon: 'alembic'},
  socialStudies: {tint: 'orange', icon: 'world-map'},
  sociology: {tint: 'sky', icon: 'busts-in-silhouette'},
  sports: {tint: 'green', icon: 'soccer-ball'},
  yoga: {tint: 'violet', icon: 'person-in-lotus-position'},
} satisfies Record<string, Drawing>;

/**
 * Because the table is checked with satisfies, its exact keys survive, and a subject that has no
 * entry fails to compile.
 */
export type Subject = keyof typeof drawings;

/** The picture of a school subject on its pale tile. */
export const subjectTile = (name: Subject, size = 56): Picture => {
  const drawing: Drawing = drawings[name];
  const {ground, deep} = tileGround(drawing.tint, size);
  // At size 56 the margin is 9.52, which leaves 36.96 for the icon or the strokes.
  const inset = size * 0.17;
  const inner = size - inset * 2;
  if ('icon' in drawing)
    return picture(size, size, ground + icon(drawing.icon, inset, inset, inner));
  // Text is placed by its baseline, not its top: at size 56 that is y 36.96 with a font size of
  // 25.76, which makes capitals look centred.
  if ('letters' in drawing) {
    return picture(
      size,
      size,
      `${ground}<text x="${size / 2}" y="${size * 0.66}" font-size="${size * 0.46}" text-anchor="middle" fill="${deep}">${drawing.letters}</text>`,
    );
  }
  // Only strokes are left here. The inner viewBox scales the box of 100 to the tile, line width
  // included: at size 56 a stroke of 10 becomes about 3.7 points.
  return picture(
    size,
    size,
    `${ground}<svg x="${inset}" y="${inset}" width="${inner}" height="${inner}" viewBox="0 0 100 100"><path d="${drawing.strokes}" fill="none" stroke="${deep}" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/></svg>`,
  );
};
