import {View, type ViewStyle} from 'react-native';

import type {FadeInProps} from './FadeIn';

const opening = (rise: number, delay: number) =>
  ({
    animationKeyframes: {'0%': {opacity: 0, transform: `translateY(${rise}px)`}},
    animationDuration: '160ms',
    animationDelay: `${delay}ms`,
    animationFillMode: 'backwards',
    animationTimingFunction: 'ease-out',
  }) as ViewStyle;

/** The browser's own animation, which leaves nothing behind once it has ended. */
export const FadeIn = ({rise = 12, delay = 0, style, children}: FadeInProps) => (
  <View style={[style, opening(rise, delay)]}>{children}</View>
);
