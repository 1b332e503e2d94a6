import {useState, type ReactNode} from 'react';
import {StyleSheet, View, type LayoutRectangle} from 'react-native';
import {Gesture, GestureDetector, GestureHandlerRootView} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

const largest = 5;

const whole = {scale: 1, x: 0, y: 0};

const within = (value: number, limit: number) => {
  'worklet';
  return Math.min(Math.max(value, -limit), limit);
};

/** Two fingers or a double tap make the content larger, one finger moves it. A turned phone shows it whole. */
export const ZoomView = ({children}: {children: ReactNode}) => {
  const [room, setRoom] = useState<LayoutRectangle>({x: 0, y: 0, width: 0, height: 0});
  const now = useSharedValue(whole);
  const start = useSharedValue(whole);
  const {width, height} = room;

  const place = (scale: number, x: number, y: number) => {
    'worklet';
    return {
      scale,
      x: within(x, (width * (scale - 1)) / 2),
      y: within(y, (height * (scale - 1)) / 2),
    };
  };
  const remember = () => {
    'worklet';
    start.set(now.get());
  };
  /** The point under the fingers stays where it is. */
  const zoomAt = (scale: number, atX: number, atY: number) => {
    'worklet';
    const from = start.get();
    const growth = scale / from.scale;
    const [x, y] = [atX - width / 2, atY - height / 2];
    return place(scale, x - (x - from.x) * growth, y - (y - from.y) * growth);
  };

  const pinch = Gesture.Pinch()
    .onStart(remember)
    .onUpdate(({scale, focalX, focalY}) => {
      const wanted = Math.min(Math.max(start.get().scale * scale, 1), largest);
      now.set(zoomAt(wanted, focalX, focalY));
    });
  const pan = Gesture.Pan()
    .maxPointers(1)
    .onStart(remember)
    .onUpdate(({translationX, translationY}) => {
      const from = start.get();
      now.set(place(from.scale, from.x + translationX, from.y + translationY));
    });
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDistance(12)
    .maxDelay(250)
    .onEnd(({x, y}) => {
      remember();
      now.set(withTiming(now.get().scale > 1 ? whole : zoomAt(2.5, x, y)));
    });

  const zoomed = useAnimatedStyle(() => {
    const {scale, x, y} = now.get();
    return {transform: [{translateX: x}, {translateY: y}, {scale}]};
  });
  return (
    <GestureHandlerRootView
      style={styles.room}
      onLayout={event => {
        setRoom(event.nativeEvent.layout);
        now.set(whole);
      }}
    >
      <GestureDetector gesture={Gesture.Simultaneous(pinch, pan, doubleTap)}>
        <View collapsable={false} style={styles.content}>
          <Animated.View style={[styles.content, zoomed]}>{children}</Animated.View>
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
};

const styles = StyleSheet.create({
  room: {flex: 1, overflow: 'hidden'},
  content: {flex: 1},
});
