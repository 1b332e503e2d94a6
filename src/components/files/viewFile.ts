import {wentWrong} from '@/components/states/failureText';
import {debugLog} from '@/platform/debugLog';
import {showToast} from '@/platform/toast';
import {openFile} from '@/platform/transfer';

import {safeFileName} from './safeFileName';

const failureText = (error: unknown) =>
  (error as {code?: string}).code === 'ENOAPP'
    ? 'No app on this phone can open this file.'
    : wentWrong;

const opening = new Set<string>();

/** Opens a file in another app: a stored one is fetched first, a picked or downloaded one lies ready. */
export const viewFile = async (fileName: string, url: string) => {
  // On a slow network people tap again; the first tap is still at work.
  if (!url || opening.has(url)) {
    return;
  }
  opening.add(url);
  try {
    await openFile(url, safeFileName(fileName));
  } catch (error) {
    debugLog('viewFile', error);
    showToast({kind: 'danger', text: failureText(error)});
  } finally {
    opening.delete(url);
  }
};
