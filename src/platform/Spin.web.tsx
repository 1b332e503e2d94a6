import type {ReactNode} from 'react';
import {View, type ViewStyle} from 'react-native';

const turning = {
  animationKeyframes: {'0%': {transform: 'rotate(0deg)'}, '100%': {transform: 'rotate(360deg)'}},
  animationDuration: '1.1s',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as ViewStyle;

export const Spin = ({children}: {children: ReactNode}) => <View style={turning}>{children}</View>;
