/*
 * Builds the outdoor pictures from small SVG pieces: trees, clouds, the school and cards with
 * icons. The pieces return strings, and their order in the string is their depth, since SVG paints
 * later elements over earlier ones. The pale hills serve both page feet, and one scene of the
 * school's day serves both banners, moved down for the taller one.
 */
import {shade} from '../../src/styling/schoolColour';
import {icon} from './icons';
import {colours, gradient, picture, tints, type Picture} from './shapes';

/**
 * x and y mark the foot of the trunk, and everything grows upwards from there. At size 100 the
 * trunk is 40 high and the crown reaches from 28 to 104 above the foot, so the two overlap by 12
 * and no gap shows. The last ellipse is a pale light on the crown's upper left.
 */
const tree = (x: number, y: number, size: number, colour: string) =>
  `<rect x="${x - size * 0.05}" y="${y - size * 0.4}" width="${size * 0.1}" height="${size * 0.4}" rx="2" fill="#7A5638"/>` +
  `<ellipse cx="${x}" cy="${y - size * 0.66}" rx="${size * 0.28}" ry="${size * 0.38}" fill="${colour}"/>` +
  `<ellipse cx="${x - size * 0.08}" cy="${y - size * 0.74}" rx="${size * 0.14}" ry="${size * 0.22}" fill="#fff" fill-opacity=".16"/>`;

/**
 * x and y move the drawing's origin, not its middle; scale enlarges the cloud to the right and
 * downwards from there.
 */
const cloud = (x: number, y: number, scale: number, opacity: number) =>
  `<path transform="translate(${x} ${y}) scale(${scale})" d="M16 36a12 12 0 0 1 0-24 18 18 0 0 1 34-3 13.500 13.500 0 0 1 4 27z" fill="#fff" fill-opacity="${opacity}"/>`;

/**
 * Fills a grid row by row, with x and y as the upper left corner of the first window. Panes of 15
 * x 21 at steps of 24 and 33 leave gaps of 9 and 12.
 */
const windows = (x: number, y: number, columns: number, rows: number) =>
  Array.from({length: columns * rows}, (_, i) => {
    // In a grid of two columns, i = 3 is column 1 of row 1: 24 to the right and 33 down.
    const left = x + (i % columns) * 24;
    const top = y + Math.floor(i / columns) * 33;
    return `<rect x="${left}" y="${top}" width="15" height="21" rx="3" fill="#8FD6F8"/><path d="M${left + 3} ${top + 14}l9-9" stroke="#fff" stroke-opacity=".7" stroke-width="2"/>`;
  }).join('');

/** The school in a box of 240 x 190, its floor at the bottom edge. */
const school = () => {
  // Each gradient comes as a definition and a fill that refers to it. Both definitions must go
  // into the returned string, or wall and roof would have no paint to refer to.
  const wall = gradient('#FFFFFF', '#DCEBF7', 'x1="0" y1="0" x2="0" y2="1"');
  const roof = gradient(...tints.orange, 'x1="0" y1="0" x2="0" y2="1"');
  return (
    wall.define +
    roof.define +
    // wings
    `<rect x="8" y="100" width="224" height="90" fill="${wall.fill}"/>` +
    `<path d="M2 100l12-17h212l12 17z" fill="${colours.secondary}"/>` +
    windows(21, 113, 2, 2) +
    windows(180, 113, 2, 2) +
    // front with gable, clock and door
    `<rect x="74" y="72" width="92" height="118" fill="#fff"/>` +
    `<path d="M62 76l58-42 58 42z" fill="${roof.fill}"/>` +
    `<path d="M120 34V4" stroke="${colours.text}" stroke-width="2.500" stroke-linecap="round"/><path d="M121 5h24l-6 7 6 7h-24z" fill="${colours.primary}"/>` +
    `<circle cx="120" cy="62" r="10" fill="#fff"/><path d="M120 56v6l4 3" stroke="${colours.secondary}" stroke-width="2" fill="none" stroke-linecap="round"/>` +
    windows(84, 88, 1, 1) +
    windows(113, 88, 1, 1) +
    windows(141, 88, 1, 1) +
    `<path d="M100 190v-42a20 20 0 0 1 40 0v42z" fill="${colours.secondary}"/><path d="M120 190v-61" stroke="${tints.navy[0]}" stroke-width="2"/>` +
    `<circle cx="115" cy="162" r="1.800" fill="${tints.orange[0]}"/><circle cx="125" cy="162" r="1.800" fill="${tints.orange[0]}"/>` +
    `<rect x="66" y="186" width="108" height="4" rx="2" fill="#B9CFE2"/>`
  );
};

/**
 * The group is moved first and then turned, so the card turns around its upper left corner, not
 * its middle. The shadow is the same square, moved by 1 and 5 and painted first. The icon takes 64
 * % of the side with 18 % left free all around.
 */
const card = (name: string, x: number, y: number, size: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">` +
  `<rect x="1" y="5" width="${size}" height="${size}" rx="${size * 0.29}" fill="${colours.text}" fill-opacity=".18"/>` +
  `<rect width="${size}" height="${size}" rx="${size * 0.29}" fill="#fff"/>${icon(name, size * 0.18, size * 0.18, size * 0.64)}</g>`;

/**
 * Both hills span the width of 414 and close at y = 188. That is the full height of meadowFoot;
 * schoolRunFoot is only 120 high and therefore lifts them by 68. A change to the lower edge must
 * keep both in step.
 */
const paleHills =
  `<path d="M0 118C70 66 140 82 207 98s140 8 207-34v124H0z" fill="${shade('#E6F5FD')}"/>` +
  `<path d="M0 150c80-36 160-30 230-14s130 6 184-20v72H0z" fill="${shade('#CFEBFB')}"/>`;

/** Quiet foot of the password pages: the white page runs into it from above. */
export const meadowFoot = () =>
  picture(
    414,
    188,
    paleHills +
      tree(58, 148, 66, '#8ED3A0') +
      tree(92, 150, 46, '#A7DFB3') +
      tree(356, 136, 74, '#8ED3A0') +
      `<ellipse cx="207" cy="160" rx="62" ry="6" fill="${colours.navy}" fill-opacity=".12"/>` +
      icon('shield', 157, 56, 100) +
      icon('locked-with-key', 226, 108, 48),
    2.5,
  );

/** Decoration at the foot of a page, with the thing that the page is about. */
export const schoolRunFoot = (name: string) =>
  picture(
    414,
    120,
    `<g transform="translate(0 -68)">${paleHills}${tree(50, 150, 54, '#A7DFB3')}${tree(366, 138, 62, '#8ED3A0')}</g>` +
      `<ellipse cx="297" cy="92" rx="32" ry="4" fill="${colours.navy}" fill-opacity=".12"/>` +
      icon(name, 268, 38, 58),
    2,
  );

/**
 * The banners paint their background with "url(#sky)", so the id and this definition belong
 * together. Below 85 % of the height the last colour simply goes on.
 */
const sky = `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${colours.dark}"/><stop offset=".4" stop-color="#2379C4"/><stop offset=".85" stop-color="#86D6FA"/></linearGradient>`;

/** The school and what arrives from it, in a box of 414 x 552 whose top is open sky. */
const schoolDay = () => {
  // The definition is placed in the result below; the meadow's path refers to it.
  const meadow = gradient('#7BD64B', '#3FA51D', 'x1="0" y1="0" x2="0" y2="1"');
  // From back to front: light discs, clouds, far hills, trees, school, meadow, path, near trees,
  // bus and cards. The school's box ends at y = 438, while the meadow begins at 436 at the edges
  // and rises to 425 in the middle, so it covers the foot of the building. Painted earlier, it
  // would leave the building's lower edge standing on top of the grass.
  return (
    meadow.define +
    `<circle cx="207" cy="330" r="230" fill="#fff" fill-opacity=".06"/><circle cx="207" cy="330" r="165" fill="#fff" fill-opacity=".08"/>` +
    cloud(24, 196, 0.9, 0.5) +
    cloud(322, 158, 1.1, 0.45) +
    cloud(170, 106, 0.7, 0.25) +
    `<path d="M0 410C60 366 130 372 190 396s150 10 224-30v190H0z" fill="#2C86C7" fill-opacity=".55"/>` +
    tree(44, 432, 92, '#2E9A4E') +
    tree(376, 430, 104, '#2E9A4E') +
    `<svg x="77" y="232" width="260" height="206" viewBox="0 0 240 190">${school()}</svg>` +
    `<path d="M0 436q207-22 414 0v116H0z" fill="${meadow.fill}"/>` +
    `<path d="M184 430h46l60 122H124z" fill="#F4E3C3"/>` +
    tree(78, 446, 62, '#46B35F') +
    tree(344, 446, 58, '#46B35F') +
    '<ellipse cx="67" cy="484" rx="42" ry="5" fill="#1F6B12" fill-opacity=".35"/>' +
    icon('bus', 28, 413, 78) +
    card('bell', 52, 150, 58, -9) +
    card('incoming-envelope', 302, 204, 54, 9) +
    card('calendar', 184, 136, 50, 4) +
    card('trophy', 338, 118, 46, -6)
  );
};

/** First thing a person sees. The outer tenth may be cut off. */
export const banner = (): Picture => ({
  ...picture(
    414,
    552,
    `${sky}<rect width="414" height="552" fill="url(#sky)"/>${schoolDay()}`,
    2.5,
  ),
  smooth: true,
});

/** The same day as a full-screen picture, with room for a name in the sky. */
export const tallBanner = (name: string): Picture => ({
  ...picture(
    414,
    874,
    `${sky}<rect width="414" height="874" fill="url(#sky)"/><g transform="translate(0 322)">${schoolDay()}</g>${name}`,
    2,
  ),
  smooth: true,
});
