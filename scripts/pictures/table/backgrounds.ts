/*
 * Builds the large pictures that lie behind screens, sheets and banners, keyed by their file. Most
 * entries call a shared scene or landscape with a size and colours; the sheet, the strips, the
 * side shadow and the trophy are put together here from raw SVG. All of it is drawn once while the
 * module loads, so the helpers above the table must be defined before it. Several pictures use
 * density 2 in place of the usual 3, which keeps such wide surfaces smaller.
 */
import {shade} from '../../../src/styling/schoolColour';
import {banner, meadowFoot} from '../landscape';
import {deepBackground, paleBackground} from '../scenes';
import {colours, glow, gradient, picture, tints, type Picture} from '../shapes';
import {glyph, icon} from '../icons';

const {white, dark, primary} = colours;

/** Drawn behind a sheet of any height: rounded top corners, a tint where the round cross stands. */
const sheet = picture(
  414,
  420,
  `<clipPath id="sheet"><path d="M0 26A26 26 0 0 1 26 0h362a26 26 0 0 1 26 26v394H0z"/></clipPath>` +
    `<g clip-path="url(#sheet)"><rect width="414" height="420" fill="#fff"/>` +
    `<circle cx="392" cy="22" r="118" fill="${shade('#E9F6FE')}"/><circle cx="392" cy="22" r="76" fill="${shade('#D5EEFC')}"/>` +
    `<circle cx="6" cy="424" r="60" fill="${shade('#F1F9FE')}"/></g>`,
  2,
);

/**
 * A wide banner whose circles and optional icon all scale with the height. At height 100 the icon
 * starts at x 314 and y 12 and is 76 wide, so it ends 24 points before the right edge; without a
 * name only the ground and circles are drawn.
 */
const strip = (height: number, name?: string): Picture => {
  const {fill, define} = gradient(shade('#12A9F0'), dark, 'x1="0" y1="0" x2="1" y2="0.4"');
  const drawn = picture(
    414,
    height,
    `${define}<rect width="414" height="${height}" fill="${fill}"/>` +
      `<circle cx="380" cy="${height * 0.1}" r="${height * 0.9}" fill="#fff" fill-opacity=".06"/>` +
      `<circle cx="30" cy="${height * 1.1}" r="${height * 0.6}" fill="#fff" fill-opacity=".07"/>` +
      (name
        ? glyph(name, 414 - height, height * 0.12, height * 0.76, 'rgba(255,255,255,.22)')
        : ''),
    2,
  );
  // The picture helper has no parameter for this flag, so it is added to a copy; the gradient
  // across the full width is what calls for it.
  return {...drawn, smooth: true};
};

/**
 * Both ends share one colour on purpose: the shadow's entry below makes the first stop transparent
 * by replacing text in this markup. It replaces only the first match, so the second stop stays
 * opaque. If the way gradient writes its stops changes, the text no longer matches and the shadow
 * loses its fade without an error.
 */
const shadow = gradient(colours.text, colours.text, 'x1="0" y1="0" x2="1" y2="0"');

export const backgroundPictures: Record<string, Picture> = {
  'Images/Login.png': banner(),
  'Images/create-password-bg.png': meadowFoot(),
  'Images/header-bg.png': deepBackground(414, 240),
  'Images/splash-bg.png': deepBackground(414, 874, colours.royal),
  'Images/DashboardIcon/header.png': deepBackground(414, 240, '#1B5594'),
  'Images/DashboardIcon/Header1.png': deepBackground(414, 180, '#1B5594'),
  'Images/details-bg.png': deepBackground(414, 280, dark, colours.deep),
  'Images/profile-header-bg.png': deepBackground(414, 200, colours.deep),
  'Images/sidebar-bg.png': deepBackground(414, 874, dark, '#0F2E54'),
  'Images/db-gradient-bg.png': paleBackground(
    414,
    874,
    `<linearGradient id="page" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${shade('#E4F4FD')}"/><stop offset=".5" stop-color="#fff"/></linearGradient><rect width="414" height="874" fill="url(#page)"/>`,
  ),
  'Images/discover-services-bg.png': paleBackground(
    414,
    300,
    `<rect width="414" height="300" fill="${shade('#F0F8FE')}"/>`,
  ),
  'Images/bg-effect.png': paleBackground(414, 874, ''),
  'Images/blue-gradient-bg.png': strip(200),
  'Images/quiz-timer-banner.png': strip(100, 'timer-duotone'),
  'Images/dashboard-screen-shadow.png': picture(
    30,
    600,
    shadow.define.replace(
      `stop-color="${colours.text}"/>`,
      `stop-color="${colours.text}" stop-opacity="0"/>`,
    ) +
      `<path d="M30 0v600H18A18 18 0 0 1 0 582V18A18 18 0 0 1 18 0z" fill="${shadow.fill}" fill-opacity=".35"/>`,
    2,
  ),
  'Images/modal-bg.png': sheet,
  'Images/trophy-with-bg.png': picture(
    200,
    200,
    glow(100, 100, 100, 100, tints.orange[0], 0.5) +
      `<circle cx="100" cy="100" r="74" fill="#FFF3DF"/>` +
      icon('trophy', 46, 42, 108) +
      icon('party-popper', 136, 118, 44) +
      `<circle cx="44" cy="60" r="4" fill="${primary}"/><circle cx="160" cy="58" r="5" fill="${colours.pink}"/><circle cx="52" cy="146" r="4" fill="${colours.green}"/><circle cx="102" cy="18" r="3.500" fill="${white}"/>`,
  ),
};
