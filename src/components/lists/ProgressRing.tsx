import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import Svg, {Circle} from 'react-native-svg';

import {Colors} from '@/styling/variables';

import {progressRole, shareOf, type ProgressProps} from './ProgressBar';

type Props = ProgressProps & {
  size?: number;
  thickness?: number;
  /** of the part that is not filled */
  ground?: string;
  /** stands in the middle, as a rule the figure */
  children?: ReactNode;
};

/** How much of something is done, as a ring that fills clockwise from the top. */
export const ProgressRing = ({
  value,
  label,
  colour = Colors.primary,
  size = 96,
  thickness = 10,
  ground = '#E7EBF0',
  children,
}: Props) => {
  const radius = (size - thickness) / 2;
  const round = 2 * Math.PI * radius;
  const share = shareOf(value);
  const circle = {cx: size / 2, cy: size / 2, r: radius, strokeWidth: thickness, fill: 'none'};
  return (
    <View {...progressRole(value, label)} style={{width: size, height: size}}>
      <Svg width={size} height={size}>
        <Circle {...circle} stroke={ground} />
        {share > 0 && (
          <Circle
            {...circle}
            stroke={colour}
            strokeLinecap="round"
            strokeDasharray={[round * share, round]}
            transform={`rotate(-90 ${size / 2} ${size / 2})`}
          />
        )}
      </Svg>
      <View style={styles.middle}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  middle: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
});
