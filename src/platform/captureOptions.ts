import type {RefObject} from 'react';
import {Platform, type View} from 'react-native';

export type CaptureOptions = {
  /** of the picture, which is then a JPEG for sending often; an iPhone's keeps the size of the view */
  width?: number;
};

const sizeOf = (view: RefObject<View | null>) =>
  new Promise<{width: number; height: number}>((resolve, reject) => {
    if (!view.current) {
      reject(new Error('There is no view'));
    }
    view.current?.measure((_x, _y, width, height) => resolve({width, height}));
  });

export const formatOf = async (view: RefObject<View | null>, {width}: CaptureOptions) => {
  if (!width) {
    return {format: 'png'} as const;
  }
  if (Platform.OS === 'ios') {
    // A page that another one covers comes out blank unless it is rendered this way, which cuts off what a
    // smaller picture has no room for.
    return {format: 'jpg', quality: 0.3, useRenderInContext: true} as const;
  }
  const size = await sizeOf(view);
  // The package wants both sides.
  const height = Math.round((width * size.height) / size.width);
  return {format: 'jpg', quality: 0.6, width, height} as const;
};
