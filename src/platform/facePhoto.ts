import ImagePicker from 'react-native-image-crop-picker';

import {PickCancelled} from './pickedFile';

export type FacePhoto = {uri: string; type: string; size: number; modified: number};

const side = 300;

/** A photo cut to a square of 300 pixels. Who closes the camera, the gallery or the cropper sends none. */
export const pickFace = async (from: 'camera' | 'gallery'): Promise<FacePhoto> => {
  const open = from === 'camera' ? ImagePicker.openCamera : ImagePicker.openPicker;
  try {
    const {path, mime, size, modificationDate} = await open({
      mediaType: 'photo',
      forceJpg: true,
      cropping: true,
      width: side,
      height: side,
    });
    return {
      uri: path.startsWith('/') ? `file://${path}` : path,
      type: mime,
      size,
      modified: Number(modificationDate) || Date.now(),
    };
  } catch (error) {
    throw (error as {code?: string}).code === 'E_PICKER_CANCELLED'
      ? new PickCancelled('User cancelled image selection')
      : error;
  }
};
