/*
 * Ties image paths to the pictures that stand for them: each helper is called once, as the module
 * loads, so a lookup by path gives the Picture it returned, and a path not listed gives undefined.
 */
import {header, scene, seal, squareScene} from '../scenes';
import type {Picture} from '../shapes';

export const scenePictures: Record<string, Picture> = {
  'Images/CommonIcon/screens_header_bg.png': header(),
  'Images/success-icon.png': seal('check-bold', '#62D62B', '#259E0B'),
  'Images/illustration-404.png': squareScene({main: 'compass', left: 'cactus', right: 'world-map'}),
  'Images/illustration-no-internet.png': squareScene({main: 'satellite-antenna', left: 'cloud', right: 'cloud', blob: 1}),
  'Images/illustration-something-went-wrong.png': squareScene({main: 'toolbox', left: 'gear', right: 'wrench', blob: 2}),
  'Images/CommonIcon/no_syllabus_found.png': scene({main: 'open-book', left: 'pencil', right: 'books'}),
};
