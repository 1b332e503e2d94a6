import type {captureView as onPhone} from './capture';
import {formatOf} from './captureOptions';

/** The address is one that only this page can read. */
export const captureView: typeof onPhone = async (view, options = {}) => {
  const {captureRef} = await import('react-native-view-shot');
  const picture = await captureRef(view, {
    ...(await formatOf(view, options)),
    result: 'data-uri',
  });
  return URL.createObjectURL(await (await fetch(picture)).blob());
};
