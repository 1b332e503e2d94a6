import type {FacePhoto} from './facePhoto';
import {pickPhotos, takePhoto} from './pickFiles.web';

const side = 300;

/** A browser has no cropper: it takes the middle of the photo. */
export const pickFace = async (from: 'camera' | 'gallery'): Promise<FacePhoto> => {
  const photo = from === 'camera' ? await takePhoto() : (await pickPhotos({several: false}))[0]!;
  const whole = await createImageBitmap(await (await fetch(photo.uri)).blob());
  URL.revokeObjectURL(photo.uri);
  const {width, height} = whole;
  const edge = Math.min(width, height);
  const canvas = Object.assign(document.createElement('canvas'), {width: side, height: side});
  canvas
    .getContext('2d')!
    .drawImage(whole, (width - edge) / 2, (height - edge) / 2, edge, edge, 0, 0, side, side);
  whole.close();
  const cut = await new Promise<Blob>((resolve, reject) =>
    canvas.toBlob(
      blob => (blob ? resolve(blob) : reject(new Error('The photo could not be cut'))),
      'image/jpeg',
      0.9,
    ),
  );
  return {uri: URL.createObjectURL(cut), type: cut.type, size: cut.size, modified: Date.now()};
};
