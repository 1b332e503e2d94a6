import Slider from '@react-native-community/slider';
import {StyleSheet, Text, View} from 'react-native';

import {Colors, FontFamily} from '@/styling/variables';

import {mediaTime} from './mediaTime';

type Props = {
  currentTime: number;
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
      accessibilityLabel="Position"
      accessibilityValue={{text: `${mediaTime(currentTime)} of ${mediaTime(duration)}`}}
      minimumValue={0}
      maximumValue={Math.max(duration, 1)}
      step={1}
      value={currentTime}
      disabled={!duration}
      onSlidingStart={onSlideStart}
      onSlidingComplete={onSlideComplete}
      onValueChange={seekTime => onSlideCapture({seekTime})}
      minimumTrackTintColor={Colors.primary}
      maximumTrackTintColor={color}
      thumbTintColor={Colors.primary}
      style={styles.slider}
    />
    <View style={styles.times}>
      <Text style={[styles.time, {color}]}>{mediaTime(currentTime)}</Text>
      <Text style={[styles.time, {color}]}>{mediaTime(duration)}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: {width: '100%'},
  slider: {width: '100%', height: 36},
  times: {flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8},
  time: {fontFamily: FontFamily.sfMedium, fontSize: 13, fontVariant: ['tabular-nums']},
});
