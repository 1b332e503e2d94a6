/*
 * Draws the maker's mark and name in the shapes that the app needs: launcher icon, splash,
 * favicon, notification and logo. Mark, wordmark and ground are separate string builders, so each
 * entry combines only the parts it wants and sets its own colours.
 */
import {tallBanner} from '../landscape';
import {colours, glow, gradient, picture, type Picture} from '../shapes';

const {white, secondary, primary, orange, dark} = colours;

/** The maker's mark in a box of 100: a child with open arms, an open book and a T at once. */
const markBody = (left: string, right: string, head: string) =>
  `<path d="M50 45C41 33 27 28 11 28a5 5 0 0 0-5 5v14a5 5 0 0 0 5 5c13 0 22 3 28 8v29a6 6 0 0 0 6 6h5z" fill="${left}"/>` +
  `<path d="M50 45C59 33 73 28 89 28a5 5 0 0 1 5 5v14a5 5 0 0 1-5 5c-13 0-22 3-28 8v29a6 6 0 0 1-6 6h-5z" fill="${right}"/>` +
  `<circle cx="50" cy="19" r="11" fill="${head}"/>`;

/**
 * The nested viewBox scales the box of 100 to any size. The default colours suit a dark ground, so
 * a caller on a light one must pass its own.
 */
const mark = (x: number, y: number, size: number, left = white, right = primary, head = orange) =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 100 100">${markBody(left, right, head)}</svg>`;

const wordmark = (x: number, y: number, size: number, colour: string, anchor = 'start') =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${colour}" text-anchor="${anchor}">Tavlora</text>`;

const ground = (size: number, radius = 0) => {
  const {fill, define} = gradient(colours.royal, colours.navy);
  return `${define}<rect width="${size}" height="${size}" rx="${radius}" fill="${fill}"/>`;
};

/**
 * Mark and name share the middle of a 220 wide picture: 45 + 130 / 2 = 110, which is also the
 * anchor of the text.
 */
const nameInWhite = mark(45, 10, 130) + wordmark(110, 200, 46, white, 'middle');
const splash = picture(220, 220, nameInWhite);

/**
 * Density 1 keeps pixels equal to the given size, so the icon is 1024 wide and not 3072. Its mark
 * is centred, 192 + 640 / 2 = 512; the adaptive foreground uses a smaller mark, 282 + 460 / 2 =
 * 512, and no ground, so the rest stays transparent.
 */
export const brandPictures: Record<string, Picture> = {
  'app/icon.png': picture(
    1024,
    1024,
    ground(1024) + glow(512, 420, 460, 460, colours.gleam, 0.3) + mark(192, 172, 640),
    1,
  ),
  'app/adaptive-foreground.png': picture(1024, 1024, mark(282, 272, 460), 1),
  'app/splash.png': splash,
  'app/favicon.png': picture(48, 48, ground(48, 11) + mark(5, 4, 38), 1),
  'app/notification.png': picture(96, 96, mark(4, 2, 88, white, white, white), 1),
  'Images/logo.png': picture(
    132,
    28,
    mark(0, 0, 28, secondary) + wordmark(33, 22.5, 26, secondary),
    4,
  ),
  'Images/splashlogo.png': splash,
  'Images/Splash/default.png': tallBanner(`<g transform="translate(97 130)">${nameInWhite}</g>`),
  'Images/microsoft.png': picture(
    28,
    28,
    [
      [2, 2, primary],
      [15, 2, dark],
      [2, 15, dark],
      [15, 15, primary],
    ]
      .map(
        ([x, y, colour]) =>
          `<rect x="${x}" y="${y}" width="11" height="11" rx="2" fill="${colour}"/>`,
      )
      .join(''),
  ),
};
