import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {clockText} from './rootTime';
import {startStopwatch} from './stopwatch';

type Props = {
  /** seconds; a new value starts the countdown anew */
  duration: number | string;
  setRootTimer?: (seconds: number) => void;
  setIsTimeOver?: (isOver: true) => void;
  setIsTimeNegative?: (isNegative: true) => void;
  /** says nothing each second */
  isfromConsolidate?: boolean;
};

const Countdown = ({duration, ...tell}: Props & {duration: number}) => {
  const [remaining, setRemaining] = useState(duration);

  const report = useEffectEvent((left: number) => {
    if (!tell.isfromConsolidate) {
      tell.setRootTimer?.(left);
    }
  });
  const end = useEffectEvent(() => tell.setIsTimeOver?.(true));
  const isNegative = useEffectEvent(() => tell.setIsTimeNegative?.(true));

  useEffect(() => {
    report(duration);
    if (duration <= 0) {
      if (duration < 0) {
        isNegative();
      }
      return;
    }
    let timer: ReturnType<typeof setTimeout>;
    let last = duration;
    const step = () => {
      clearTimeout(timer);
      const passed = stopwatch.read();
      const left = Math.max(0, duration - Math.floor(passed / 1000));
      if (left !== last) {
        last = left;
        setRemaining(left);
        report(left);
      }
      if (left) {
        timer = setTimeout(step, 1000 - (passed % 1000));
      } else {
        stopwatch.stop();
        end();
      }
    };
    const stopwatch = startStopwatch(step);
    timer = setTimeout(step, 1000);
    return () => {
      clearTimeout(timer);
      stopwatch.stop();
    };
  }, [duration]);

  const used = remaining >= duration ? 0 : 100 - ((remaining + 1) / duration) * 100;
  return (
    <View
      accessible
      accessibilityRole="timer"
      accessibilityLabel={`Time left ${clockText(remaining)}`}
      style={styles.frame}
    >
      <View style={[styles.used, {width: `${used}%`}]} />
      <Text maxFontSizeMultiplier={mostGrowth} style={[texts.name, styles.time]}>
        {clockText(remaining)}
      </Text>
    </View>
  );
};

/** The countdown of a test, over a bar that fills as the time is used. */
export const QuizTimer = ({duration, ...tell}: Props) => {
  const seconds = Math.trunc(Number(duration)) || 0;
  return <Countdown key={seconds} duration={seconds} {...tell} />;
};

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    height: 32,
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.primary,
    borderRadius: 6,
    backgroundColor: Colors.white,
  },
  used: {position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: `${Colors.primary}40`},
  time: {
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
});
