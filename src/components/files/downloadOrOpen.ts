import {staysInFront} from '@/components/states/staysInFront';
import {wentWrong} from '@/lib/failureText';
import {debugLog} from '@/platform/debugLog';
import {openAddress} from '@/platform/openAddress';
import {showToast} from '@/platform/toast';

import {downloadFile} from './downloadFile';
import {viewFile} from './viewFile';

/** Downloads a file and hands it to the app that opens it. */
export const downloadAndOpen = async (name: string, url: string, download = downloadFile) => {
  const isAwaited = staysInFront();
  try {
    const {data} = await download(name, url);
    await viewFile(name, data, isAwaited);
  } catch (error) {
    debugLog('download', error);
    showToast({kind: 'danger', text: wentWrong});
  }
};

/** Leaves a stored file to the browser: its server says what it is. */
export const openInBrowser = async (url: string) => {
  if (!(await openAddress(url))) {
    showToast({kind: 'danger', text: 'No app on this phone can open this file.'});
  }
};

/** A name without a plain ending tells nobody how to open the file: then the system gets its address. */
export const downloadOrOpen = async (name: string, url: string, download = downloadFile) => {
  if (name.split('.').length === 2) {
    await downloadAndOpen(name, url, download);
  } else {
    await openInBrowser(url);
  }
};
