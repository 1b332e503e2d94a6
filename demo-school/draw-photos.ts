/** Takes the gallery's photos, in the size that cameras give them: `npx tsx demo-school/draw-photos.ts`. */
import {join} from 'node:path';

import {chromium} from 'playwright-core';

import {icon} from '../scripts/pictures/icons';
import {ensureBrowser} from '../scripts/support/project';

/**
 * The first colour of `sky` is at the top. A thing is an icon's name, x, y and size, in the order
 * in which `icon` takes them, because the tuple is spread into the call. Later things cover
 * earlier ones.
 */
type Scene = {sky: [string, string]; ground: string; things: [string, number, number, number][]};

/** Drawn on a sheet of 400 by 300, or upright. */
const scenes: Record<string, Scene> = {
  field: {
    sky: ['#8fd0ff', '#e8f7ff'],
    ground: '#6cbf5a',
    things: [
      ['school', 20, 60, 120],
      ['deciduous-tree', 300, 70, 100],
      ['person-running-medium', 150, 150, 110],
      ['woman-running-medium-dark', 250, 165, 105],
      ['soccer-ball', 90, 235, 36],
    ],
  },
  stage: {
    sky: ['#4a1d5e', '#b0427a'],
    ground: '#8a5a3a',
    things: [
      ['performing-arts', 150, 20, 100],
      ['woman-dancing-medium', 60, 110, 150],
      ['man-dancing-medium-dark', 200, 110, 150],
      ['musical-notes', 320, 60, 50],
    ],
  },
  garden: {
    sky: ['#ffe9b0', '#fff8e6'],
    ground: '#8ac26a',
    things: [
      ['sun', 310, 15, 70],
      ['sunflower', 30, 150, 110],
      ['seedling', 150, 190, 70],
      ['woman-farmer-medium', 220, 120, 140],
      ['butterfly', 160, 80, 50],
    ],
  },
  classroom: {
    sky: ['#dbe9f5', '#f3f8fc'],
    ground: '#c8a27a',
    things: [
      ['woman-teacher-medium', 30, 70, 150],
      ['microscope', 200, 150, 100],
      ['test-tube', 300, 160, 80],
      ['globe-showing-asia-australia', 270, 40, 80],
    ],
  },
  portrait: {
    sky: ['#bfe3d0', '#eefaf3'],
    ground: '#5b8f76',
    things: [
      ['trophy', 90, 40, 120],
      ['man-student-medium', 40, 190, 150],
      ['woman-student-medium-dark', 130, 200, 150],
    ],
  },
};

/**
 * Lays out each scene as an SVG page in a browser and takes a screenshot of it. Scenes come one
 * after another, and each page is closed before the next opens, so only one of these big pages is
 * held at a time.
 */
const run = async () => {
  const browser = await chromium.launch({executablePath: ensureBrowser(), args: ['--no-sandbox']});
  for (const [name, {sky, ground, things}] of Object.entries(scenes)) {
    // The name alone makes a scene upright. Times 10, the sheets give 3000 by 4000 or 4000 by 3000
    // pixels.
    const [width, height] = name === 'portrait' ? [300, 400] : [400, 300];
    const page = await browser.newPage({
      viewport: {width, height},
      deviceScaleFactor: 10, // twelve million pixels
    });
    // The ground begins at 0.7 of the height on both sides, and the control point at 0.62 lifts
    // its middle by half the difference: on a height of 300, from 210 to 198. `display:block`
    // avoids the gap below an inline picture.
    await page.setContent(
      `<body style="margin:0"><svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" style="display:block">
      <defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset="1" stop-color="${sky[1]}"/></linearGradient></defs>
      <rect width="${width}" height="${height}" fill="url(#sky)"/>
      <path d="M0 ${height * 0.7}Q${width / 2} ${height * 0.62} ${width} ${height * 0.7}V${height}H0z" fill="${ground}"/>
      ${things.map(thing => icon(...thing)).join('')}</svg>`,
    );
    // The ending .jpg picks the format, and `quality` has a meaning for that format.
    await page.screenshot({path: join(__dirname, `files/camera-${name}.jpg`), quality: 60});
    await page.close();
  }
  await browser.close();
};

void run();
