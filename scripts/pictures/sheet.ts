/*
 * Turns finished drawings into numbered contact sheets, so that many pictures can be looked over
 * at once. The exported function splits the list into pages, has each page built as one SVG
 * string, and renders that string with Resvg to a PNG on disk. Pictures travel inside the SVG as
 * base64, so a page needs no image file while it renders, and the font is handed over for the
 * captions.
 */
import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

import {Resvg} from '@resvg/resvg-js';

import {font} from './font';
import {colours} from './shapes';

type Drawn = {path: string; width: number; height: number; png: Buffer; isLight: boolean};

const cell = {width: 190, height: 200, columns: 10, rows: 7};

const page = (drawings: Drawn[]) => {
  const cells = drawings.map(({path, width, height, png, isLight}, index) => {
    const x = (index % cell.columns) * cell.width;
    const y = Math.floor(index / cell.columns) * cell.height;
    // Shrinks to fit 170 by 140 but never enlarges: 414 by 280 gets 170 / 414 = 0.41 and lands at
    // about 170 by 115, while 48 by 48 keeps scale 1.
    const scale = Math.min(1, 170 / width, 140 / height);
    const name = path.replace(/^Images\//, '').replace(/\.png$/, '');
    // Folder and file name go on separate lines; without a slash, lastIndexOf gives -1, so the
    // first is empty and the second holds the whole name.
    const lines = [name.slice(0, name.lastIndexOf('/') + 1), name.slice(name.lastIndexOf('/') + 1)];
    return (
      `<rect x="${x + 4}" y="${y + 4}" width="182" height="152" rx="6" fill="${isLight ? colours.dark : '#ffffff'}" stroke="#d0d7e0"/>` +
      `<image x="${x + 95 - (width * scale) / 2}" y="${y + 80 - (height * scale) / 2}" width="${width * scale}" height="${height * scale}" href="data:image/png;base64,${png.toString('base64')}"/>` +
      lines
        .map(
          (text, row) =>
            `<text x="${x + 6}" y="${y + 171 + row * 15}" font-size="${text.length > 26 ? 10 : 13}">${text.replace('&', '&amp;')}</text>`,
        )
        .join('')
    );
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${cell.width * cell.columns}" height="${cell.height * cell.rows}" fill="${colours.text}"><rect width="100%" height="100%" fill="#f4f6f9"/>${cells.join('')}</svg>`;
};

/** Lays pictures out with their names; white icons stand on dark blue. */
export const writeSheets = (folder: string, drawings: Drawn[]) => {
  mkdirSync(folder, {recursive: true});
  const perPage = cell.columns * cell.rows;
  // With 70 cells to a page, 150 drawings start at 0, 70 and 140 and give sheets 1 to 3; an empty
  // list writes no sheet.
  for (let start = 0; start < drawings.length; start += perPage) {
    const file = join(folder, `sheet-${start / perPage + 1}.png`);
    writeFileSync(
      file,
      new Resvg(page(drawings.slice(start, start + perPage)), {font}).render().asPng(),
    );
    console.log(file);
  }
};
