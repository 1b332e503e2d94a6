import {debugLog} from '@/platform/debugLog';
import {openShareSheet} from '@/platform/share';

/** Opens the phone's share sheet with a file of the phone, a message, or both. */
export const onShare = async (url = '', message = '') => {
  try {
    await openShareSheet({title: 'Share Circular', subject: 'SHARE', message, url});
  } catch (error) {
    debugLog('onShare', error);
  }
};
