import {useEffect, useState, type ReactNode} from 'react';
import {Animated, Easing} from 'react-native';

/** Turns its content for as long as it is rendered, without work for the app's own thread. */
export const Spin = ({children}: {children: ReactNode}) => {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1100,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [turn]);
  const rotate = turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '360deg']});
  return <Animated.View style={{transform: [{rotate}]}}>{children}</Animated.View>;
};
