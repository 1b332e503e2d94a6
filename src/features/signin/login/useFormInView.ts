import {useRef} from 'react';
import type {LayoutChangeEvent, ScrollView} from 'react-native';

/**
 * Moves a page's form up, button included, when the keyboard takes its room: `page` goes to the
 * scroll view, `form` to the view in it. `covered` is what a header hides of the page's top.
 */
export const useFormInView = (covered = 0) => {
  const scroll = useRef<ScrollView>(null);
  const place = useRef({y: 0, height: 0});
  const showForm = ({nativeEvent}: LayoutChangeEvent) => {
    const {y, height} = place.current;
    const hidden = y + height - nativeEvent.layout.height;
    scroll.current?.scrollTo({y: Math.max(Math.min(hidden, y - covered), 0)});
  };
  return {
    page: {ref: scroll, onLayout: showForm},
    form: {
      onLayout: ({nativeEvent}: LayoutChangeEvent) => void (place.current = nativeEvent.layout),
    },
  };
};
