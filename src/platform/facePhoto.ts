import ImagePicker from 'react-native-image-crop-picker';

import type {PickedFile} from './pickedFile';
import {camera, recordOf, throwCancel} from './pickFiles';

export type FacePhoto = PickedFile & {modified: number};

const side = 300;

/** A photo cut to a square of 300 pixels. Who closes the camera, the gallery or the cropper sends none. */
export const pickFace = async (from: 'camera' | 'gallery'): Promise<FacePhoto> => {
  const open = from === 'camera' ? ImagePicker.openCamera : ImagePicker.openPicker;
  const photo = await open({...camera, cropping: true, width: side, height: side}).catch(
    throwCancel,
  );
  return {...recordOf(photo), modified: Number(photo.modificationDate) || Date.now()};
};
