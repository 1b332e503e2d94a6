import type {ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';

const opening = (rise: number) =>
  ({
    animationKeyframes: {'0%': {opacity: 0, transform: `translateY(${rise}px)`}},
    animationDuration: '160ms',
    animationTimingFunction: 'ease-out',
  }) as ViewStyle;

/** The browser's own animation, which leaves nothing behind once it has ended. */
export const FadeIn = ({
  rise = 12,
  style,
  children,
}: {
  rise?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) => <View style={[style, opening(rise)]}>{children}</View>;
