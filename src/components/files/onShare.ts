import {typeOfName} from '@/lib/typeOfName';
import {debugLog} from '@/platform/debugLog';
import {openShareSheet} from '@/platform/share';

/** Opens the phone's share sheet with a file of the phone, a message, or both. */
export const onShare = async (url = '', message = '') => {
  try {
    const type = typeOfName(url) || undefined;
    await openShareSheet({title: 'Share Circular', subject: 'SHARE', message, url, type});
  } catch (error) {
    debugLog('onShare', error);
  }
};
