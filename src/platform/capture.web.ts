import type {captureView as onPhone} from './capture';

/** The address is one that only this page can read. */
export const captureView: typeof onPhone = async view => {
  const {captureRef} = await import('react-native-view-shot');
  const picture = await captureRef(view, {format: 'png', result: 'data-uri'});
  return URL.createObjectURL(await (await fetch(picture)).blob());
};
