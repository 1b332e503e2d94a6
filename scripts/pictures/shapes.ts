import {buttonColours} from '../../src/styling/colours';
import {shade} from '../../src/styling/schoolColour';
import {Colors} from '../../src/styling/variables';
import {glyph, icon} from './icons';

export type Picture = {
  width: number;
  height: number;
  body: string;
  /** opaque, with gradients so wide that they need full colour */
  smooth?: boolean;
};

/** Drawings are measured in points of the screen; a picture holds three pixels for each. */
export const picture = (width: number, height: number, body: string, density = 3): Picture => ({
  width: Math.round(width * density),
  height: Math.round(height * density),
  body: `<svg width="100%" height="100%" viewBox="0 0 ${width} ${height}">${body}</svg>`,
});

export const colours = {
  white: Colors.white,
  text: Colors.text,
  primary: Colors.primary,
  secondary: Colors.secondary,
  dark: Colors.darkBlue,
  navy: Colors.themeNavyBlue,
  orange: Colors.themeWarning,
  violet: Colors.themeInfo,
  green: Colors.themeSuccess,
  pink: Colors.themePink,
  red: Colors.error,
  grey: '#8A9BB0',
  off: buttonColours.off,
  /** dark grounds where light falls on them, from bright to deep, and the light itself */
  royal: '#2A6DB5',
  deep: '#1F5A9C',
  gleam: '#5FB4F5',
  mist: shade('#E3F3FD'),
};

/** Light and deep end of each tile colour: the light falls from the top left everywhere. */
export const tints = {
  sky: [shade('#1FC3FF'), shade('#0482DB')],
  violet: ['#9A86FF', '#6444F2'],
  orange: ['#FFB347', '#F07C12'],
  green: ['#62D62B', '#259E0B'],
  pink: ['#F48CFF', '#C634DC'],
  red: ['#FF7A86', '#EE2B3B'],
  navy: ['#2F6DB0', colours.dark],
  teal: ['#35D6C8', '#0B9A97'],
  grey: ['#A9B7C8', '#76879B'],
} satisfies Record<string, [light: string, deep: string]>;
export type Tint = keyof typeof tints;

let gradients = 0;
export const gradient = (from: string, to: string, direction = 'x1="0" y1="0" x2="1" y2="1"') => {
  const id = `g${++gradients}`;
  return {
    fill: `url(#${id})`,
    define: `<linearGradient id="${id}" ${direction}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`,
  };
};

export const glow = (
  x: number,
  y: number,
  rx: number,
  ry: number,
  colour: string,
  opacity: number,
) => {
  const id = `g${++gradients}`;
  return (
    `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${opacity}"/>` +
    `<stop offset=".5" stop-color="${colour}" stop-opacity="${opacity * 0.4}"/>` +
    `<stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>` +
    `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#${id})"/>`
  );
};

const corner = 0.29;

const tileBody = (name: string, tint: Tint, size: number) => {
  const [light, deep] = tints[tint];
  const {fill, define} = gradient(light, deep);
  const inner = size * 0.66;
  const inset = (size - inner) / 2;
  return (
    `${define}<rect width="${size}" height="${size}" rx="${size * corner}" fill="${fill}"/>` +
    glyph(name, inset, inset, inner, '#ffffff')
  );
};

/** Feature tile: white icon on its colour. */
export const tile = (name: string, tint: Tint, size = 64) =>
  picture(size, size, tileBody(name, tint, size));

/** The pale ground of quiet tiles, and the colour that drawings on it take. */
export const tileGround = (tint: Tint, size: number) => ({
  ground: `<rect width="${size}" height="${size}" rx="${size * corner}" fill="${tints[tint][0]}" fill-opacity=".17"/>`,
  deep: tints[tint][1],
});

/** The quiet sister of the tile: coloured icon on a pale ground. */
export const paleTile = (name: string, tint: Tint, size = 44) => {
  const {ground, deep} = tileGround(tint, size);
  const inner = size * 0.66;
  const inset = (size - inner) / 2;
  return picture(size, size, ground + glyph(`${name}-duotone`, inset, inset, inner, deep));
};

/** Round ground with a white icon, for marks on lists and maps. */
export const disc = (name: string, tint: Tint, size = 40) => {
  const {fill, define} = gradient(...tints[tint]);
  const inner = size * 0.56;
  const inset = (size - inner) / 2;
  return picture(
    size,
    size,
    `${define}<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${fill}"/>` +
      glyph(name, inset, inset, inner, '#ffffff'),
  );
};

/** Line icon in one colour. */
export const line = (name: string, colour: string, size = 26) =>
  picture(size, size, glyph(name, 0, 0, size, colour));

/** Coloured icon alone. */
export const solo = (name: string, size = 64) => picture(size, size, icon(name, 0, 0, size));

/** Coloured drawing on a pale tile: meals, books, payments. */
export const drawnTile = (name: string, tint: Tint, size = 64) => {
  const inset = size * 0.17;
  return picture(
    size,
    size,
    tileGround(tint, size).ground + icon(name, inset, inset, size - inset * 2),
  );
};
