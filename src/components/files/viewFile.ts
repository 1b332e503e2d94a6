import {debugLog} from '@/platform/debugLog';
import {openFile} from '@/platform/transfer';

import {safeFileName} from './safeFileName';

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
  } finally {
    opening.delete(url);
  }
};
