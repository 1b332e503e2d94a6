import {Directory, Paths} from 'expo-file-system';

/** Where files opened from mails and circulars lie: apart from the app's own, and unseen by the Files app. */
export const openedFiles = () => new Directory(Paths.cache, 'opened');

/** What the user of an iPhone downloads: the Files app shows it, and it stays, as on Android. */
export const downloadedFiles = () => new Directory(Paths.document, 'Tavlora');

/** Where Android's picker keeps the photos that were taken or cut in the app, and copies of chosen ones. */
const takenPhotos = () => new Directory(Paths.cache, 'react-native-image-crop-picker');

const forget = (folder: Directory) => {
  try {
    if (folder.exists) {
      folder.delete();
    }
  } catch {
    // One is open in another app; the next sign-out takes it along.
  }
};

/** The next user of the phone finds none of them. */
export const forgetOpenedFiles = () => forget(openedFiles());
export const forgetTakenPhotos = () => forget(takenPhotos());
