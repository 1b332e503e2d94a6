import {Dimensions} from 'react-native';

/** Screens are designed on a frame of 414 by 874 points; the window is measured once, at start. */
const {width, height} = Dimensions.get('window');

export const screenWidth = width;
export const screenHeight = height;

export const dynamicSize = (n: number) => (n * width) / 414;
export const getFontSize = dynamicSize;
export const wpx = (n: number) => (n / 414) * width;
export const hpx = (n: number) => (n / 874) * height;
export const wp = (percent: number) => (percent / 100) * width;
export const hp = (percent: number) => (percent / 100) * height;
