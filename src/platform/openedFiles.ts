import {Directory, Paths} from 'expo-file-system';

/** Where files opened from mails and circulars lie: apart from the app's own. */
export const openedFiles = () => new Directory(Paths.document, 'Tavlora');

/** The next user of the phone finds none of them. */
export const forgetOpenedFiles = () => {
  try {
    const folder = openedFiles();
    if (folder.exists) {
      folder.delete();
    }
  } catch {
    // One is open in another app; the next sign-out takes it along.
  }
};
