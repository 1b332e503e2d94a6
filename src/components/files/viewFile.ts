import {Platform} from 'react-native';

import {staysInFront} from '@/components/states/staysInFront';
import {wentWrong} from '@/lib/failureText';
import {safeFileName} from '@/lib/safeFileName';
import {debugLog} from '@/platform/debugLog';
import {showToast} from '@/platform/toast';
import {openFile} from '@/platform/transfer';

const failureText = (error: unknown) =>
  (error as {code?: string}).code === 'ENOAPP'
    ? 'No app on this phone can open this file.'
    : wentWrong;

/** iPhones have no common folder of downloads, but an app that shows what each app keeps. */
const downloads = Platform.OS === 'ios' ? 'the Files app' : 'the downloads';

const opening = new Set<string>();

/**
 * Opens a file in another app: a stored one is fetched first, a picked or downloaded one lies ready.
 * When the user has gone on to another page meanwhile, a toast tells where it is.
 */
export const viewFile = async (fileName: string, url: string, isAwaited = staysInFront()) => {
  // On a slow network people tap again; the first tap is still at work.
  if (!url || opening.has(url)) {
    return;
  }
  opening.add(url);
  try {
    const late = await openFile(url, safeFileName(fileName), isAwaited);
    if (late) {
      const place = late.isInDownloads ? `is in ${downloads}` : 'is ready to be opened again';
      showToast({text: `“${fileName}” ${place}.`});
    }
  } catch (error) {
    debugLog('viewFile', error);
    showToast({kind: 'danger', text: failureText(error)});
  } finally {
    opening.delete(url);
  }
};
