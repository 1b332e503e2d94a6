/*
 * Plays the layout of a phone with 2.75 pixels to a point, feeding the foot's height back into the
 * content's length until it settles.
 */
import {act, renderHook} from '@testing-library/react-native';
import type {LayoutChangeEvent} from 'react-native';

import {shrunkAt, useFoot} from './CollapsingHeader';

it('comes to rest where a phone rounds to odd pixels', () => {
  const rounded = (length: number) => Math.round(length * 2.75) / 2.75;
  const {result} = renderHook(useFoot);
  const footHeight = () => (result.current.foot?.props as {style: {height: number}})?.style.height;
  act(() =>
    result.current.scroller.onLayout({
      nativeEvent: {layout: {height: rounded(600)}},
    } as LayoutChangeEvent),
  );
  const told: number[] = [];
  // Stops once a length repeats; the limit of nine ends a foot that keeps swinging. Here it goes
  // 0, about 631.3, then about 670.
  for (let length = 0; length !== told.at(-1) && told.length < 9;) {
    told.push(length);
    length = rounded(631.1 + rounded(footHeight() ?? 0));
    act(() => result.current.scroller.onContentSizeChange(0, length));
  }
  expect(told.length).toBeLessThan(4);
  expect(footHeight()).toBeCloseTo(600 + shrunkAt - 631.1, 0);
});
