import {Vibration} from 'react-native';

import {safeFileName} from '@/lib/safeFileName';
import {hideMessage} from '@/platform/toast';
import {saveToDownloads} from '@/platform/transfer';
import {circulars} from '@/Store/slices/circulars';
import {store} from '@/Store/store';

/** Saves a stored file among the phone's downloads; `data` is where it lies, for `viewFile`. */
export const downloadFile = async (fileName: string | undefined, url: string) => {
  if (!fileName || !url) {
    throw new Error('Nothing to download');
  }
  return {data: await saveToDownloads(safeFileName(fileName), url)};
};

/** The same with a short buzz, and the app-wide notice "Downloading...", which a failure takes away. */
export const downloadWithNotice = async (fileName: string | undefined, url: string) => {
  const {setIsFileDownloading} = circulars.actions;
  Vibration.vibrate(200);
  store.dispatch(setIsFileDownloading(true));
  try {
    return await downloadFile(fileName, url);
  } catch (failure) {
    hideMessage('Downloading...');
    throw failure;
  } finally {
    store.dispatch(setIsFileDownloading(false));
  }
};
