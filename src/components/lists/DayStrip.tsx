import type {Dayjs} from 'dayjs';
import {useEffect, useRef, useState} from 'react';
import {Platform, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import {useToday} from '@/components/text/useToday';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  /** `weekOf(day)` or `monthOf(day)` of `stripDays` */
  days: readonly Dayjs[];
  chosen?: Dayjs;
  onChoose: (day: Dayjs, index: number) => void;
  /** weekdays alone, for what is the same every week */
  isWeekly?: boolean;
};

/** A strip of days. A week fits on every phone; a longer strip scrolls to the chosen day. */
export const DayStrip = ({days, chosen, onChoose, isWeekly}: Props) => {
  const today = useToday();
  const strip = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const scrolls = days.length > 7;
  const position = chosen ? days.findIndex(day => day.isSame(chosen, 'day')) : -1;
  const first = days[0]?.valueOf();
  useEffect(() => {
    if (width) {
      const middle = Math.max(position, 0) * (cellWidth + gap) + cellWidth / 2;
      strip.current?.scrollTo({x: Math.max(middle + side - width / 2, 0), animated: false});
    }
  }, [position, first, width]);
  const cells = days.map((day, index) => {
    const isChosen = index === position;
    const isToday = day.isSame(today, 'day');
    const ink = isChosen ? styles.white : isToday && styles.violet;
    return (
      <Pressable
        key={day.valueOf()}
        role="radio"
        aria-checked={isChosen}
        aria-label={day.format(isWeekly ? 'dddd' : 'dddd, D MMMM') + (isToday ? ', today' : '')}
        onPress={() => onChoose(day, index)}
        style={({pressed}) => [
          styles.cell,
          scrolls ? styles.fixed : styles.shared,
          isToday && styles.today,
          isChosen && styles.chosen,
          pressed && styles.pressed,
        ]}
      >
        {!isWeekly && (
          <Text maxFontSizeMultiplier={mostGrowth} style={[texts.name, ink]}>
            {day.date()}
          </Text>
        )}
        <Text
          maxFontSizeMultiplier={isWeekly ? 1.2 : mostGrowth}
          style={[texts.small, isWeekly && texts.fact, ink]}
        >
          {day.format('ddd')}
        </Text>
      </Pressable>
    );
  });
  return scrolls ? (
    <ScrollView
      ref={strip}
      horizontal
      nestedScrollEnabled
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {cells}
    </ScrollView>
  ) : (
    <View role="radiogroup" style={[styles.strip, styles.row]}>
      {cells}
    </View>
  );
};

/** In a browser a swipe beyond the strip's end would turn the page of tabs around it. */
const staysInStrip = Platform.OS === 'web' && ({overscrollBehaviorX: 'contain'} as object);

const cellWidth = 50;
const gap = 6;
const side = 16;
const violet = '#7057FA';

const styles = StyleSheet.create({
  strip: {flexGrow: 0, ...staysInStrip},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap,
    height: 86,
    paddingHorizontal: side,
  },
  cell: {
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  fixed: {width: cellWidth},
  shared: {flex: 1},
  today: {borderColor: violet},
  chosen: {height: 70, borderColor: violet, backgroundColor: violet},
  pressed: {opacity: 0.7},
  white: {color: Colors.white},
  violet: {color: violet},
});
