/** Draws the pictures that the demo school serves: `npx tsx demo-school/draw-files.ts`. */
import {writeFileSync} from 'node:fs';
import {join} from 'node:path';

import {Resvg} from '@resvg/resvg-js';

import {icon} from '../scripts/pictures/icons';

/**
 * The two weights that the texts below use, 700 and 800. They are read from node_modules, so the
 * font package must be installed.
 */
const fonts = ['700Bold/Nunito_700Bold', '800ExtraBold/Nunito_800ExtraBold'].map(name =>
  join(__dirname, `../node_modules/@expo-google-fonts/nunito/${name}.ttf`),
);

/**
 * Wraps the content in an SVG whose viewBox equals its size, so one unit is one pixel, and
 * replaces the picture of that name in `files`, a folder that has to exist. Content goes in as it
 * is: an ampersand in a title would have to be escaped first.
 */
const draw = (name: string, width: number, height: number, content: string) => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;
  // System fonts stay out, so the lettering does not depend on the machine that draws it.
  const font = {fontFiles: fonts, loadSystemFonts: false, defaultFontFamily: 'Nunito'};
  writeFileSync(join(__dirname, 'files', `${name}.png`), new Resvg(svg, {font}).render().asPng());
};

/**
 * Icon and background of each face. `visitors.ts` builds its picture names from man or woman and a
 * number from 1 to 3, so the six teachers must keep their names.
 */
const portraits: Record<string, [string, string]> = {
  'boy-1': ['boy-medium', '#cfe8ff'],
  'boy-2': ['boy-medium-dark', '#ffe3c2'],
  'boy-3': ['man-student-medium', '#d8f3dc'],
  'boy-4': ['man-curly-hair-medium', '#e4dcff'],
  'girl-1': ['girl-medium', '#ffd9e0'],
  'girl-2': ['woman-curly-hair-medium-dark', '#d3f2ee'],
  'girl-3': ['girl-medium-dark', '#fff0b8'],
  'girl-4': ['woman-student-medium', '#dbe6ff'],
  'teacher-man-1': ['man-teacher-medium', '#e3edf7'],
  'teacher-man-2': ['man-office-worker-medium-dark', '#fde8d7'],
  'teacher-man-3': ['man-teacher-medium-dark', '#dff3e4'],
  'teacher-woman-1': ['woman-teacher-medium', '#fbe1ec'],
  'teacher-woman-2': ['woman-office-worker-medium', '#e0f0fb'],
  'teacher-woman-3': ['woman-teacher-medium-dark', '#efe6fb'],
};
// An icon 164 wide at x = 18 leaves 18 on the right as well. It sits a little low, with 26 above
// and 10 below.
for (const [name, [face, ground]] of Object.entries(portraits)) {
  draw(
    name,
    200,
    200,
    `<rect width="200" height="200" fill="${ground}"/>${icon(face, 18, 26, 164)}`,
  );
}

/**
 * Symmetrical about x = 100, the middle of the sheet, which lets the logos shrink it without
 * moving it sideways.
 */
const shield = 'M100 14 L176 38 V104 C176 148 142 174 100 190 C58 174 24 148 24 104 V38 Z';
const logos: Record<string, [string, string, string]> = {
  'logo-greenvalley': ['deciduous-tree', '#1d6f42', '#e9f7ee'],
  'logo-riverside': ['sailboat', '#14588f', '#e6f3fb'],
  'logo-ashoka': ['sun', '#9a3b1f', '#fff2e3'],
};
// The shield is painted twice, and the smaller one covers all but a rim. Scaling by .9 comes
// before the shift by 10, so the middle stays at 10 + 90 = 100, while the left edge moves from 24
// to 10 + 21.6 = 31.6.
for (const [name, [emblem, line, ground]] of Object.entries(logos)) {
  draw(
    name,
    200,
    200,
    `<path d="${shield}" fill="${line}"/><path d="${shield}" fill="${ground}" transform="translate(10 10) scale(.9)"/>${icon(emblem, 52, 44, 96)}`,
  );
}

/** Posters that go with circulars, news and mails. */
const posters: Record<string, [string, string, string, string]> = {
  'sports-day': ['Annual Sports Day', 'running-shoe', '#0f6bb2', '#5bc0f8'],
  'science-fair': ['Science Fair', 'microscope', '#3d348b', '#9d8df1'],
  'annual-day': ['Annual Day', 'performing-arts', '#8a1c4a', '#f28fb0'],
  'book-fair': ['Book Fair', 'books', '#8a4b08', '#f6c177'],
  'festival-mela': ['Festival Mela', 'diya-lamp', '#7a2e0b', '#ffb347'],
  'tree-planting': ['Plant a Tree', 'seedling', '#1b5e3a', '#8fd694'],
  'cricket-final': ['Inter-House Cricket', 'cricket-game', '#155e63', '#76c7c0'],
  'art-exhibition': ['Art Exhibition', 'artist-palette', '#5a2a82', '#d9a5f3'],
};
// The table names dark before light, but the gradient runs from light at the top to dark at the
// bottom, so the white title stands out there. Icon and circle share a centre: 110 + 130 = 240 and
// 135 + 130 = 265. The id `g` may recur, because each poster is a document of its own.
for (const [name, [title, emblem, dark, light]] of Object.entries(posters)) {
  draw(
    name,
    480,
    640,
    `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs>
    <rect width="480" height="640" fill="url(#g)"/><circle cx="240" cy="265" r="170" fill="#fff" opacity=".22"/>
    ${icon(emblem, 110, 135, 260)}
    <text x="240" y="528" fill="#fff" font-family="Nunito" font-weight="800" font-size="42" text-anchor="middle">${title}</text>
    <text x="240" y="576" fill="#fff" font-family="Nunito" font-weight="700" font-size="22" text-anchor="middle" opacity=".85">All parents are welcome</text>`,
  );
}

/** One that somebody put into a text itself, with more pixels than any phone is wide. */
draw(
  'open-house',
  1080,
  1527,
  `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#ffd166"/><stop offset="1" stop-color="#e76f51"/></linearGradient></defs>
  <rect width="1080" height="1527" fill="url(#g)"/><rect x="40" y="40" width="1000" height="1447" rx="36" fill="#fff" opacity=".9"/>
  ${icon('school', 290, 150, 500)}
  <g font-family="Nunito" font-weight="700" fill="#7a2e0b" text-anchor="middle">
  <text x="540" y="820" font-size="128" font-weight="800">Open House</text>
  <text x="540" y="930" font-size="56">Saturday, 9 am to 1 pm</text>
  ${['Laboratories and library', 'Music in the courtyard', 'Questions to our teachers']
    .map((line, at) => `<text x="540" y="${1090 + at * 90}" font-size="50">${line}</text>`)
    .join('')}
  <text x="540" y="1420" font-size="40" opacity=".8">Bring your friends and neighbours</text></g>`,
);

/** A fee bill that the school keeps as a picture. */
const bill = [
  ['Tuition Fee', '12450.50'],
  ['Transport Fee', '3600.25'],
  ['Activity Fee', '930.15'],
];
// Rows stand 70 apart, at 240, 310 and 380; a fourth would fall at 450, onto the box of the total.
// The total is typed in and not added up, so it has to follow each change of `bill`: 12450.50 +
// 3600.25 + 930.15 = 16980.90.
draw(
  'fee-challan',
  720,
  900,
  `<rect width="720" height="900" fill="#fff"/><rect width="720" height="150" fill="#133965"/>
  ${icon('deciduous-tree', 40, 35, 80)}
  <g font-family="Nunito" font-weight="700" font-size="26" fill="#0f2641">
  <text x="145" y="72" fill="#fff" font-weight="800" font-size="36">Fee Challan</text>
  <text x="145" y="110" fill="#fff" opacity=".8">School copy</text>
  ${bill
    .map(
      ([name, sum], at) =>
        `<text x="50" y="${240 + at * 70}">${name}</text><text x="670" y="${240 + at * 70}" text-anchor="end">${sum}</text>
        <path d="M50 ${265 + at * 70}H670" stroke="#d5dde7" stroke-width="2"/>`,
    )
    .join('')}
  <rect x="40" y="450" width="640" height="80" rx="12" fill="#e6f7fe"/>
  <text x="60" y="500" font-weight="800">Total</text>
  <text x="660" y="500" font-weight="800" text-anchor="end">16980.90</text>
  <text x="50" y="600" font-size="22" opacity=".7">To be paid at the school office or in the app.</text>
  <text x="50" y="830" font-size="22" opacity=".7">Stamp and signature</text>
  <path d="M50 790H330" stroke="#0f2641" stroke-width="2"/></g>`,
);
