import {useEffect, useState, type ReactNode} from 'react';
import {Animated, Platform, type StyleProp, type ViewStyle} from 'react-native';

/** What opens over a screen fades in, rising by `rise`; it goes away at once. */
export const FadeIn = ({
  rise = 12,
  style,
  children,
}: {
  rise?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) => {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const opening = Animated.timing(shown, {
      toValue: 1,
      duration: 160,
      useNativeDriver: Platform.OS !== 'web',
    });
    opening.start();
    return () => opening.stop();
  }, [shown]);
  const translateY = shown.interpolate({inputRange: [0, 1], outputRange: [rise, 0]});
  return (
    <Animated.View style={[style, {opacity: shown, transform: [{translateY}]}]}>
      {children}
    </Animated.View>
  );
};
