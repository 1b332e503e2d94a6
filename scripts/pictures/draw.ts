/*
 * Draws the pictures of the table into the app's asset folder as PNG files, lays them out on
 * sheets, or checks that code, folder and table agree. The first argument picks the task. Drawing
 * and sheets share one path: choose filters the table by path, render turns the SVG body into
 * pixels, and encode packs those with the encoder that the picture asks for. The check draws
 * nothing; it compares the paths named in the source with the files and the table.
 */
import {existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {dirname, join, relative, resolve, sep} from 'node:path';

import {Resvg} from '@resvg/resvg-js';

import {schoolColour} from '../../src/styling/schoolColour';
import {font} from './font';
import {encodeFlat, encodeSmooth} from './png';
import type {Picture} from './shapes';
import {writeSheets} from './sheet';
import {pictures} from './table';

const usage = `npx tsx scripts/pictures/draw.ts [TEXT]                  draws all pictures, or those whose path holds the text
npx tsx scripts/pictures/draw.ts --check                 finds pictures that the app names and nobody draws
npx tsx scripts/pictures/draw.ts --sheet FOLDER [TEXT]   lays them out with their names, to look at them`;

const source = join(__dirname, '../../src');
const assets = join(source, 'Assets');

const render = ({width, height, body}: Picture) =>
  new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${body}</svg>`,
    {font},
  ).render();

const encode = (one: Picture) => {
  const {pixels, width, height} = render(one);
  return (one.smooth ? encodeSmooth : encodeFlat)(pixels, width, height);
};

/**
 * Without a text the empty string is looked for, which every path includes, so all pictures are
 * chosen.
 */
const choose = (text = '') => Object.entries(pictures).filter(([path]) => path.includes(text));

/** The browser's first page turns a ring before any code is there, so the school's colour stands in its file. */
const colourFirstPage = () => {
  // Every six-digit hex colour in the page is replaced, not just the ring's. Another colour
  // written that way in index.html would turn into the school's colour at the next drawing.
  const file = join(source, '../public/index.html');
  const page = readFileSync(file, 'utf8');
  writeFileSync(file, page.replace(/#[\da-f]{6}/g, schoolColour.toLowerCase()));
};

const draw = (text?: string) => {
  colourFirstPage();
  for (const [path, one] of choose(text)) {
    const file = join(assets, path);
    mkdirSync(dirname(file), {recursive: true});
    writeFileSync(file, encode(one));
  }
  console.log(`${choose(text).length} pictures drawn`);
};

/**
 * Tells whether a picture is mostly white. The channels are already multiplied with alpha, so
 * clear pixels add nothing to either sum and half-clear ones count half. The darkest channel is
 * what counts: an opaque grey of 240 passes, as 0.94 * 255 is 239.7, while 239 does not.
 */
const isLight = (pixels: Uint8Array) => {
  let [light, alpha] = [0, 0];
  for (let i = 0; i < pixels.length; i += 4) {
    light += Math.min(pixels[i]!, pixels[i + 1]!, pixels[i + 2]!);
    alpha += pixels[i + 3]!;
  }
  return light > 0.94 * alpha;
};

const layOut = (folder = join(tmpdir(), 'pictures'), text?: string) =>
  writeSheets(
    folder,
    choose(text).map(([path, one]) => {
      const {pixels, width, height} = render(one);
      return {path, width, height, png: encode(one), isLight: isLight(pixels)};
    }),
  );

const filesUnder = (folder: string): string[] =>
  readdirSync(folder, {withFileTypes: true}).flatMap(entry =>
    entry.isDirectory() ? filesUnder(join(folder, entry.name)) : [join(folder, entry.name)],
  );

/** An Android build knows a picture by the small letters, digits and folders of its path alone. */
const androidName = (path: string) =>
  path
    .toLowerCase()
    .replaceAll('/', '_')
    .replace(/[^a-z0-9_]/g, '');

/** A picture is sound when its file stands in the folder and this script can draw it again. */
const check = () => {
  // Keyed by the picture's path, so one named in several files is reported once, with the last
  // file that names it.
  const wanted = new Map<string, string>();
  for (const file of filesUnder(source).filter(name => /\.tsx?$/.test(name))) {
    // Finds quoted paths such as "@/Assets/a.png" or "../../Assets/a.png" and keeps what follows
    // "Assets/", which is the form of the table's keys.
    for (const [, path] of readFileSync(file, 'utf8').matchAll(
      /['"`](?:@|(?:\.\.?\/)+)\/?Assets\/([^'"`]+\.png)['"`]/g,
    )) {
      wanted.set(path!, file);
    }
  }
  const names = new Map<string, string>();
  // Two paths clash when Android's name for them is the same: "Home/bus-1.png" and "home/bus1.png"
  // both become "home_bus1png". Each path is compared with the last one that had its name.
  const clashes = Object.keys(pictures).flatMap(path => {
    const other = names.get(androidName(path));
    names.set(androidName(path), path);
    return other ? [`${path} and ${other} are one picture to Android`] : [];
  });
  // Three kinds of fault: clashing names, pictures named in code without a file, and files that
  // the table doesn't know. The separators are turned into "/" because the table's keys use it on
  // every system.
  const faults = [
    ...clashes,
    ...[...wanted]
      .filter(([path]) => !existsSync(join(assets, path)))
      .map(([path, file]) => `${path} is missing; ${file} names it`),
    ...filesUnder(assets)
      .map(file => relative(assets, file).replaceAll(sep, '/'))
      .filter(path => !pictures[path])
      .map(path => `${path} is no picture of the table`),
  ];
  console.log(
    faults.join('\n') || `${wanted.size} pictures are named in the app, and all are there`,
  );
  // A code of 1 lets a calling script stop on faults.
  process.exitCode = faults.length ? 1 : 0;
};

/**
 * Anything that is no known flag is taken as the filter text, and no argument at all draws
 * everything. For the sheet, a missing folder stays undefined, so that layOut uses its own
 * default.
 */
const [first, ...rest] = process.argv.slice(2);
if (first === '--help') console.log(usage);
else if (first === '--check') check();
else if (first === '--sheet') layOut(rest[0] && resolve(rest[0]), rest[1]);
else draw(first);
