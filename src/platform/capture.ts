import type {RefObject} from 'react';
import type {View} from 'react-native';

import {formatOf, type CaptureOptions} from './captureOptions';

/**
 * Takes a picture of what a view shows now, and gives its address: a file of the phone. The view needs
 * `collapsable={false}` and a background of its own.
 */
export const captureView = async (
  view: RefObject<View | null>,
  options: CaptureOptions = {},
): Promise<string> => {
  const {captureRef} = await import('react-native-view-shot');
  const file = await captureRef(view, {...(await formatOf(view, options)), result: 'tmpfile'});
  // iOS gives the bare path.
  return file.startsWith('/') ? `file://${file}` : file;
};
