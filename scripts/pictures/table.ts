import type {Picture} from './shapes';
import {featurePictures} from './table/features';
import {filePictures} from './table/files';
import {iconPictures} from './table/icons';
import {scenePictures} from './table/scenes';

/** Every picture of the app by its file under src/Assets. */
export const pictures: Record<string, Picture> = {...featurePictures, ...filePictures, ...iconPictures, ...scenePictures};
