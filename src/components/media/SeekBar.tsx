/*
 * Draws a slider with the time reached and the full length below it. It holds no position of its
 * own: moves go out through the callbacks, and the slider follows when a new `currentTime` comes
 * in.
 */
import {StyleSheet, Text, View} from 'react-native';

import {mediaTime} from '@/lib/mediaTime';
import {Slider} from '@/platform/Slider';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/**
 * Apart from `color` these are the fields that `useSeeking` returns, so its result can be spread
 * into the bar.
 */
type Props = {
  currentTime: number;
  /**
   * In seconds, like `currentTime`. At 0 the slider is disabled, and its maximum becomes 1 so that
   * the range isn't empty.
   */
  duration: number;
  onSlideStart: () => void;
  onSlideComplete: () => void;
  onSlideCapture: (slide: {seekTime: number}) => void;
  /** of the times and of the part still to come; white, for films */
  color?: string;
};

/** Where a film or a sound is, to be moved by a finger. */
export const SeekBar = ({
  currentTime,
  duration,
  onSlideStart,
  onSlideComplete,
  onSlideCapture,
  color = Colors.white,
}: Props) => (
  <View style={styles.bar}>
    <Slider
      label="Position"
      valueText={`${mediaTime(currentTime)} of ${mediaTime(duration)}`}
      value={currentTime}
      maximum={Math.max(duration, 1)}
      disabled={!duration}
      colours={[Colors.primary, color]}
      onSlideStart={onSlideStart}
      onSlide={seekTime => onSlideCapture({seekTime})}
      onSlideComplete={onSlideComplete}
    />
    <View style={styles.times}>
      <Text style={[styles.time, {color}]}>{mediaTime(currentTime)}</Text>
      <Text style={[styles.time, {color}]}>{mediaTime(duration)}</Text>
    </View>
  </View>
);

/**
 * Digits of equal width keep the times from shifting as they count.
 */
const styles = StyleSheet.create({
  bar: {width: '100%'},
  times: {flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8},
  time: {...texts.fact, fontVariant: ['tabular-nums']},
});
