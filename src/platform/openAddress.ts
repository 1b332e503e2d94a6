import {Linking} from 'react-native';

import {dialled} from '@/lib/dialled';

import {appAddresses} from './appAddresses';

/**
 * Hands a web, mailto:, tel:, store or map address to the app that handles it.
 * Tells whether one took it; what nobody can open is left alone.
 */
export const openAddress = async (address: string | null | undefined) => {
  for (const each of appAddresses(dialled(address ?? ''))) {
    try {
      await Linking.openURL(each);
      return true;
    } catch {
      // the next one may open
    }
  }
  return false;
};

/** Whether an address opens without another press: a browser wants one shortly before. */
export const opensNow = () => true;
