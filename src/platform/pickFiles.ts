import {getDocumentAsync} from 'expo-document-picker';
import {Platform} from 'react-native';
import ImagePicker, {type Image} from 'react-native-image-crop-picker';

import {
  PickCancelled,
  type CameraOptions,
  type DocumentOptions,
  type Frame,
  type GalleryOptions,
  type PickedFile,
} from './pickedFile';

/** Every phone and computer can show a JPEG, which a photo of an iPhone otherwise is not. */
export const camera = {mediaType: 'photo', forceJpg: true} as const;

export const throwCancel = (error: unknown): never => {
  const isCancelled = (error as {code?: string}).code === 'E_PICKER_CANCELLED';
  throw isCancelled ? new PickCancelled('User cancelled image selection') : error;
};

export const recordOf = ({path, mime, size}: Image, filename?: string | null): PickedFile => ({
  name:
    mime === 'image/jpeg'
      ? filename?.replace(/\.(heic|heif|png|webp)$/i, '.jpg')
      : filename || undefined,
  type: mime,
  size,
  uri: path.startsWith('/') ? `file://${path}` : path,
});

/** A photo stays whole when the user doesn't want to cut it, and when it can't be cut: others were picked with it. */
const offerCropping = async (photo: Image, frame: Frame, quality?: number) => {
  if (frame === 'whole') {
    return recordOf(photo, photo.filename);
  }
  try {
    const cropped = await ImagePicker.openCropper({
      ...camera,
      path: photo.path,
      compressImageQuality: quality,
      ...(frame === 'free'
        ? {
            freeStyleCropEnabled: true,
            // The package shrinks to 200 by 200 points unless it is told a size, on iOS only.
            ...(Platform.OS === 'ios' && {width: photo.width, height: photo.height}),
          }
        : frame),
    });
    return recordOf(cropped, photo.filename);
  } catch {
    return recordOf(photo, photo.filename);
  }
};

export const pickPhotos = async ({several = true, frame = 'free'}: GalleryOptions = {}): Promise<
  PickedFile[]
> => {
  const photos = await (
    several
      ? ImagePicker.openPicker({...camera, multiple: true, maxFiles: 20})
      : ImagePicker.openPicker(camera).then(photo => [photo])
  ).catch(throwCancel);
  const records: PickedFile[] = [];
  for (const photo of photos) {
    records.push(await offerCropping(photo, frame));
  }
  return records;
};

export const takePhoto = async ({
  front = false,
  frame = 'free',
  quality,
}: CameraOptions = {}): Promise<PickedFile> =>
  offerCropping(
    await ImagePicker.openCamera({
      ...camera,
      useFrontCamera: front,
      compressImageQuality: quality,
    }).catch(throwCancel),
    frame,
    quality,
  );

/** iOS answers while its picker still slides away; a pop-up that closes meanwhile could stay, unseen, over the screen. */
const pickerGone = () =>
  new Promise<void>(gone => setTimeout(gone, Platform.OS === 'ios' ? 600 : 0));

export const pickDocuments = async ({several = false, types}: DocumentOptions = {}): Promise<
  PickedFile[]
> => {
  const {assets} = await getDocumentAsync({type: types, multiple: several});
  await pickerGone();
  if (!assets) {
    throw new PickCancelled('User canceled document picker');
  }
  return assets.map(({name, mimeType = 'application/octet-stream', size = 0, uri}) => ({
    name,
    type: mimeType,
    size,
    uri,
  }));
};
