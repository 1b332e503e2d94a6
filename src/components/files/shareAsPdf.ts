import {Platform} from 'react-native';

import {askForStorage} from '@/platform/permissions';
import {circulars} from '@/Store/slices/circulars';
import {store} from '@/Store/store';

import {createPdfFromHtml} from './createPdfFromHtml';
import {onShare} from './onShare';

const rationale = {
  title: 'Storage Permission',
  message: 'Tavlora needs access to your Storage ',
  buttonNeutral: 'Ask Me Later',
  buttonNegative: 'Cancel',
  buttonPositive: 'OK',
};

/** From a page to the share sheet. Resolves with false when the user refuses the storage permission. */
export const shareAsPdf = async (html: string, title: string, message: string) => {
  if (!(await askForStorage(rationale))) {
    return false;
  }
  const {setShareDownloadLoading} = circulars.actions;
  // Elsewhere the busy view would stand in the way of the share sheet or the print dialog.
  store.dispatch(setShareDownloadLoading(Platform.OS === 'android'));
  const pdf = await createPdfFromHtml(html, title).finally(() =>
    store.dispatch(setShareDownloadLoading(false)),
  );
  if (pdf) {
    await onShare(`file://${pdf.filePath}`, message);
  }
  return true;
};
