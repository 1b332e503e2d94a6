import {useEffect, useState, type ReactNode} from 'react';
import {Animated, type StyleProp, type ViewStyle} from 'react-native';

export type FadeInProps = {
  rise?: number;
  /** ms without a trace, for what may be gone again by then */
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** What opens over a screen fades in, rising by `rise`; it goes away at once. */
export const FadeIn = ({rise = 12, delay = 0, style, children}: FadeInProps) => {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const opening = Animated.timing(shown, {
      toValue: 1,
      duration: 160,
      delay,
      // Android's own driver ends the app when a piece goes before it has appeared.
      useNativeDriver: false,
    });
    opening.start();
    return () => opening.stop();
  }, [shown, delay]);
  const translateY = shown.interpolate({inputRange: [0, 1], outputRange: [rise, 0]});
  return (
    <Animated.View style={[style, {opacity: shown, transform: [{translateY}]}]}>
      {children}
    </Animated.View>
  );
};
