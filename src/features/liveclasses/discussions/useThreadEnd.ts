import type {FlashListRef} from '@shopify/flash-list';
import {useEffect, useEffectEvent, useRef} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

import type {ThreadRow} from './thread';

const near = 60;

/**
 * Keeps the newest comment in sight when the keyboard or a notice takes room from the thread, and shows
 * users what they have just written, wherever they were reading.
 */
export const useThreadEnd = (length: number, endsWithOwn: boolean) => {
  const list = useRef<FlashListRef<ThreadRow>>(null);
  const isThere = useRef(true);
  const lengthBefore = useRef(0);
  const goThere = (animated: boolean) =>
    requestAnimationFrame(() => void list.current?.scrollToEnd({animated}));

  const follow = useEffectEvent(() => {
    if (endsWithOwn && lengthBefore.current) {
      goThere(true);
    }
    lengthBefore.current = length;
  });
  useEffect(() => follow(), [length]);

  return {
    list,
    onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
      const {contentOffset, contentSize, layoutMeasurement} = nativeEvent;
      isThere.current = contentOffset.y + layoutMeasurement.height > contentSize.height - near;
    },
    onLayout: () => {
      if (isThere.current) {
        goThere(false);
      }
    },
  };
};
