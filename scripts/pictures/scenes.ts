import {shade} from '../../src/styling/schoolColour';
import {glyph, icon} from './icons';
import {colours, glow, gradient, picture, type Picture} from './shapes';

const {navy, primary, white} = colours;

const ring = (x: number, y: number, radius: number, opacity: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="#fff" stroke-opacity="${opacity}"/>`;

const dot = (x: number, y: number, radius: number, colour: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}" fill-opacity="${opacity}"/>`;

/** The lights and rings of every page header. They fade out before the edges, so that no cut shows. */
const headerLights =
  glow(300, 70, 250, 70, '#3F8BD8', 0.5) +
  glow(336, 74, 100, 66, '#4FA4EE', 0.3) +
  ring(336, 72, 48, 0.12) +
  ring(336, 72, 62, 0.07) +
  dot(272, 52, 3, primary, 0.9) +
  dot(394, 44, 2.5, colours.orange, 0.9) +
  dot(285, 108, 2, colours.pink, 0.8) +
  dot(396, 100, 3.5, '#ffffff', 0.16);

/** Page header: the title stands at the left, the icon of the feature at the right. */
export const header = (name?: string) =>
  picture(
    414,
    140,
    `<rect width="414" height="140" fill="${navy}"/>${headerLights}${name ? icon(name, 298, 34, 76) : ''}`,
  );

/** Deep blue ground for white text, with a few large quiet shapes. */
export const deepBackground = (
  width: number,
  height: number,
  from = colours.deep,
  to: string = navy,
): Picture => {
  const {fill, define} = gradient(from, to);
  const unit = Math.min(width, height * 1.6);
  const circle = (x: number, y: number, share: number, opacity: number) =>
    `<circle cx="${width * x}" cy="${height * y}" r="${unit * share}" fill="${colours.gleam}" fill-opacity="${opacity}"/>`;
  const drawn = picture(
    width,
    height,
    `${define}<rect width="${width}" height="${height}" fill="${fill}"/>` +
      circle(0.98, 0.02, 0.42, 0.1) +
      circle(0.98, 0.02, 0.26, 0.1) +
      circle(0.04, 1.02, 0.3, 0.08) +
      circle(0.62, 1.1, 0.2, 0.06),
    2,
  );
  return {...drawn, smooth: true};
};

/** White page with a breath of colour at two corners. */
export const paleBackground = (
  width: number,
  height: number,
  ground = '<rect width="100%" height="100%" fill="#fff"/>',
) =>
  picture(
    width,
    height,
    ground +
      `<circle cx="${width * 0.98}" cy="${height * 0.06}" r="${width * 0.34}" fill="${primary}" fill-opacity=".06"/>` +
      `<circle cx="${width * 0.98}" cy="${height * 0.06}" r="${width * 0.2}" fill="${primary}" fill-opacity=".06"/>` +
      `<circle cx="${width * 0.02}" cy="${height * 0.94}" r="${width * 0.3}" fill="${colours.violet}" fill-opacity=".05"/>`,
    2,
  );

const blobs = [
  'M46 104C40 60 84 26 132 30c34 3 50-14 84-6 44 10 60 50 50 88-9 34-44 62-96 60-30-1-46 10-74 2-28-8-46-38-50-70z',
  'M40 92c4-42 44-68 88-66 30 1 52 12 82 8 40-4 66 28 62 66-4 42-42 72-90 70-34 1-50-2-78 2-40 4-68-38-64-80z',
  'M52 74c16-36 60-52 98-44 26 6 40-8 70 2 42 14 58 62 40 98-16 32-56 44-92 38-28-5-44 10-74 4C50 164 34 114 52 74z',
];

export type Scene = {
  /** the coloured icon in the middle */
  main: string;
  /** small companions at the left and the right */
  left: string;
  right: string;
  /** which ground it stands on */
  blob: number;
};

const spark = (x: number, y: number, size: number, colour: string) =>
  `<path d="M${x} ${y - size}q${size * 0.18} ${size * 0.82} ${size} ${size}q${-size * 0.82} ${size * 0.18} ${-size} ${size}q${-size * 0.18} ${-size * 0.82} ${-size} ${-size}q${size * 0.82} ${-size * 0.18} ${size} ${-size}z" fill="${colour}"/>`;

const sceneBody = ({main, left, right, blob}: Scene) => {
  const {fill, define} = gradient(shade('#F1FAFF'), colours.mist, 'x1="0" y1="0" x2="0.4" y2="1"');
  return (
    `${define}<path d="${blobs[blob]}" fill="${fill}"/>` +
    `<ellipse cx="153" cy="160" rx="76" ry="8" fill="${colours.navy}" fill-opacity=".1"/>` +
    icon(left, 56, 104, 48) +
    icon(right, 203, 102, 50) +
    icon(main, 101, 54, 104) +
    `<g transform="${blob === 1 ? 'translate(306 0) scale(-1 1)' : ''}">` +
    spark(232, 50, 9, colours.orange) +
    spark(70, 66, 7, primary) +
    dot(252, 88, 4, colours.violet, 0.7) +
    dot(88, 42, 3, colours.pink, 0.7) +
    dot(212, 32, 3, colours.green, 0.7) +
    '</g>'
  );
};

/** Empty lists: a friendly little scene on a soft ground. */
export const scene = (one: Scene) => picture(306, 200, sceneBody(one), 2.5);

/** The same scene for square places. */
export const squareScene = (one: Scene) =>
  picture(200, 200, `<g transform="translate(-25.5 16) scale(.82)">${sceneBody(one)}</g>`, 2.5);

/** A large round mark with soft rings around it: something went well or wrong. */
export const seal = (name: string, light: string, deep: string) => {
  const {fill, define} = gradient(light, deep);
  return picture(
    100,
    100,
    `${define}${dot(50, 50, 50, light, 0.14)}${dot(50, 50, 41, light, 0.2)}<circle cx="50" cy="50" r="32" fill="${fill}"/>` +
      glyph(name, 30, 30, 40, white),
  );
};
