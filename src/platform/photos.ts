import {File, Paths} from 'expo-file-system';
import {Asset, requestPermissionsAsync} from 'expo-media-library';

import {requestAddress} from '@/lib/requestAddress';

/** Saves a picture, stored on the server or made on the phone, among the user's photos. */
export const saveToPhotos = async (address: string) => {
  const {granted} = await requestPermissionsAsync(true);
  if (!granted) {
    throw new Error('Saving photos is not allowed');
  }
  if (!/^https?:/i.test(address)) {
    await Asset.create(address);
    return;
  }
  const copy = await File.downloadFileAsync(requestAddress(address), Paths.cache, {
    idempotent: true,
  });
  try {
    await Asset.create(copy.uri);
  } finally {
    copy.delete();
  }
};
