/*
 * Scrolls a list so that the focused field stays in view when the keyboard takes away room. Focus
 * merely notes the field; the measuring starts when the surrounding view loses height, so that
 * view needs the whole result, the ref as well as the handlers.
 */
import type {FlashListRef} from '@shopify/flash-list';
import {useRef, type RefObject} from 'react';
import type {FocusEvent, HostInstance, LayoutChangeEvent, View} from 'react-native';

const margin = 24;
const smallestKeyboard = 100;

/**
 * For a list whose rows hold text fields: the one being written in moves above the keyboard. The result
 * belongs to the view around the list.
 */
export const useFieldInSight = <Row>(list: RefObject<FlashListRef<Row> | null>) => {
  const frame = useRef<View>(null);
  const field = useRef<HostInstance>(null);
  const height = useRef(0);

  const show = () =>
    frame.current?.measureInWindow((_x, top, _width, room) =>
      field.current?.measureInWindow((_left, fieldTop, _fieldWidth, fieldHeight) => {
        const above = fieldTop - margin - top;
        const below = fieldTop + fieldHeight + margin - (top + room);
        // For a frame from 100 to 500 and a field from 450 to 490, `below` is 14 and `above` 326,
        // so the list moves by 14. `above` is the limit, so a tall field keeps its top in sight;
        // when negative, it scrolls back.
        const way = Math.min(above, Math.max(below, 0));
        if (way !== 0) {
          const offset = (list.current?.getAbsoluteLastScrollOffset() ?? 0) + way;
          list.current?.scrollToOffset({offset, animated: true});
        }
      }),
    );
  return {
    ref: frame,
    onFocus: ({target}: FocusEvent) => void (field.current = target as unknown as HostInstance),
    onBlur: () => void (field.current = null),
    onLayout: ({nativeEvent}: LayoutChangeEvent) => {
      // The first layout compares with 0 and a growing view gives a negative loss, so neither
      // scrolls.
      const before = height.current;
      height.current = nativeEvent.layout.height;
      if (field.current && before - height.current > smallestKeyboard) {
        show();
      }
    },
  };
};
