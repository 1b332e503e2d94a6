import type {Picture} from './shapes';
import {backgroundPictures} from './table/backgrounds';
import {brandPictures} from './table/brand';
import {emptyPictures} from './table/empty';
import {featurePictures} from './table/features';
import {filePictures} from './table/files';
import {headerPictures} from './table/headers';
import {iconPictures} from './table/icons';
import {otherPictures} from './table/others';
import {subjectPictures} from './table/subjects';
import {tilePictures} from './table/tiles';

/** Every picture of the app by its file under src/Assets. */
export const pictures: Record<string, Picture> = {
  ...backgroundPictures,
  ...brandPictures,
  ...emptyPictures,
  ...featurePictures,
  ...filePictures,
  ...headerPictures,
  ...iconPictures,
  ...otherPictures,
  ...subjectPictures,
  ...tilePictures,
};
