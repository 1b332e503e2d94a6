import {ShowAlert} from '@/components/popups/ShowAlert';

import {downloadFile} from './downloadFile';

/** Saves a picture under a name of its own and says so. */
export const downloadFiles = async (url: string) => {
  const ending = /\.\w+$/.exec(url.replace(/[?#].*$/, ''))?.[0] ?? '';
  await downloadFile(`image_${Date.now()}${ending}`, url);
  ShowAlert('Image Downloaded Successfully.');
};
