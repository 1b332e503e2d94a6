import type {RefObject} from 'react';
import type {View} from 'react-native';

export type CaptureOptions = {
  /** of the picture; it is then a small JPEG, for one that is sent often */
  width?: number;
};

const sizeOf = (view: RefObject<View | null>) =>
  new Promise<{width: number; height: number}>((resolve, reject) => {
    if (!view.current) {
      reject(new Error('There is no view'));
    }
    view.current?.measure((_x, _y, width, height) => resolve({width, height}));
  });

/** The kit wants both sides of a picture that is smaller than its view. */
export const formatOf = async (view: RefObject<View | null>, {width}: CaptureOptions) => {
  if (!width) {
    return {format: 'png'} as const;
  }
  const drawn = await sizeOf(view);
  const height = Math.round((width * drawn.height) / drawn.width);
  // iOS leaves a page blank that another one covers, unless it is drawn this way.
  return {format: 'jpg', quality: 0.6, width, height, useRenderInContext: true} as const;
};
