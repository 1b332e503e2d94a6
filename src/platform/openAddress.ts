import {Linking} from 'react-native';

/**
 * Hands a web, mailto:, tel:, store or map address to the app that handles it.
 * Tells whether one took it; what nobody can open is left alone.
 */
export const openAddress = async (address: string | null | undefined) => {
  try {
    await Linking.openURL(address ?? '');
    return true;
  } catch {
    return false;
  }
};
