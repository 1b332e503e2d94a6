import {useRef, type Dispatch, type RefObject, type SetStateAction} from 'react';
import {StyleSheet, View, type GestureResponderEvent, type LayoutChangeEvent} from 'react-native';
import Svg, {Path, Rect} from 'react-native-svg';

import type {FileToSend} from '@/platform/formFile';
import {Colors} from '@/styling/variables';

import {pathOf, type Point, type Stroke} from './strokes';

/** What was drawn on a pad, as a PNG with a white ground. */
export const pictureOf = (drawing: RefObject<Svg | null>) =>
  new Promise<FileToSend>((resolve, reject) => {
    if (!drawing.current) {
      reject(new Error('There is no drawing'));
    }
    drawing.current?.toDataURL(base64 =>
      resolve({
        uri: `data:image/png;base64,${base64}`,
        name: 'signature.png',
        type: 'image/png',
      }),
    );
  });

const pointOf = ({nativeEvent}: GestureResponderEvent): Point => [
  Math.round(nativeEvent.locationX * 10) / 10,
  Math.round(nativeEvent.locationY * 10) / 10,
];

type Props = {
  strokes: readonly Stroke[];
  setStrokes: Dispatch<SetStateAction<readonly Stroke[]>>;
  drawing: RefObject<Svg | null>;
};

/** A white field to write on with a finger, which it does not give away while it writes. */
export const SignaturePad = ({strokes, setStrokes, drawing}: Props) => {
  const width = useRef(0);
  /** On a phone that was turned, the picture would hold only a part of what was written. */
  const emptyTurned = ({nativeEvent: {layout}}: LayoutChangeEvent) => {
    if (width.current && Math.abs(layout.width - width.current) > 1) {
      setStrokes([]);
    }
    width.current = layout.width;
  };
  return (
    <View
      aria-label="Signature"
      onLayout={emptyTurned}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={event => {
        const point = pointOf(event);
        setStrokes(before => [...before, [point]]);
      }}
      onResponderMove={event => {
        // A resting second finger would draw lines between the two.
        if (event.nativeEvent.touches.length < 2) {
          const point = pointOf(event);
          setStrokes(before => [...before.slice(0, -1), [...(before.at(-1) ?? []), point]]);
        }
      }}
      style={[styles.pad, ownTouch]}
    >
      <Svg ref={drawing} width="100%" height="100%" pointerEvents="none">
        <Rect width="100%" height="100%" fill={Colors.white} />
        {strokes.map((stroke, place) => (
          <Path
            key={place}
            d={pathOf(stroke)}
            fill="none"
            stroke={Colors.text}
            strokeWidth={4}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ))}
      </Svg>
    </View>
  );
};

/** A browser would scroll or reload the page. */
const ownTouch = {touchAction: 'none', userSelect: 'none'} as object;

const styles = StyleSheet.create({pad: {flex: 1, overflow: 'hidden'}});
