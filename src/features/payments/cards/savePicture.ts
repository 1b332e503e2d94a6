import {Image} from 'react-native';

import {overHttps} from '@/lib/requestAddress';
import {showDialog} from '@/platform/alert';
import {saveToPhotos} from '@/platform/photos';

/** Fails for anything but a picture, such as the page that some schools keep at a challan's address. */
const checkPicture = (address: string) =>
  new Promise((resolve, reject) =>
    Image.getSize(address, resolve, () => reject(new Error('This is no picture'))),
  );

/** Saves a picture among the phone's photos and says what came of it. */
export const savePicture = async (address: string | Promise<string>) => {
  try {
    const picture = overHttps(await address);
    await checkPicture(picture);
    await saveToPhotos(picture);
    showDialog({message: 'Image saved successfully.'});
  } catch {
    showDialog({message: 'The image could not be saved.'});
  }
};
