import type {Picture} from './shapes';
import {backgroundPictures} from './table/backgrounds';
import {brandPictures} from './table/brand';
import {featurePictures} from './table/features';
import {filePictures} from './table/files';
import {iconPictures} from './table/icons';
import {scenePictures} from './table/scenes';

/** Every picture of the app by its file under src/Assets. */
export const pictures: Record<string, Picture> = {
  ...backgroundPictures,
  ...brandPictures,
  ...featurePictures,
  ...filePictures,
  ...iconPictures,
  ...scenePictures,
};
