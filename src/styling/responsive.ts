import {Dimensions, Platform} from 'react-native';

/**
 * Screens are designed on a frame of 414 by 874 points; the window is measured once, at start. A phone
 * can lie on its side then: a push message starts the app while the user watches a film in another.
 */
const measured = Dimensions.get('window');
const isTurned = Platform.OS !== 'web' && measured.width > measured.height;
const [width, height] = isTurned
  ? [measured.height, measured.width]
  : [measured.width, measured.height];

export const screenWidth = width;
export const screenHeight = height;

/** So much larger at most: labels set into a border, words beside others. It is a phone's largest ordinary setting. */
export const mostGrowth = 1.35;

export const dynamicSize = (n: number) => (n * width) / 414;
export const getFontSize = dynamicSize;
export const wpx = (n: number) => (n / 414) * width;
export const hpx = (n: number) => (n / 874) * height;
export const wp = (percent: number) => (percent / 100) * width;
export const hp = (percent: number) => (percent / 100) * height;
