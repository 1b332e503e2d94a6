import dayjs, {type Dayjs} from 'dayjs';
import {useState} from 'react';
import {FlatList, Pressable, StyleSheet, Text, View} from 'react-native';

import {useToday} from '@/components/text/useToday';
import {parseDay} from '@/lib/dates';
import {holdsChoice, isWithin, monthNames, weeksOf, yearsOf, type Bounds} from '@/lib/days';
import {mostGrowth} from '@/styling/responsive';
import {Colors, FontFamily} from '@/styling/variables';

import {MonthGrid} from './MonthGrid';
import {MonthHead} from './MonthHead';

/** A day as callers hold it: a date, a dayjs object, the server's text, or nothing. */
export type DayInput = Parameters<typeof parseDay>[0];

const toDay = (value: DayInput) => parseDay(value)?.toDate();

type MonthCalendarProps = {
  date?: DayInput;
  minDate?: DayInput;
  maxDate?: DayInput;
  /** puts a ring around the present day */
  marksToday?: boolean;
  /** Gets the start of the chosen day. */
  onDay: (day: Date) => void;
};

const Days = ({
  year,
  month,
  chosen,
  today,
  bounds,
  onDay,
}: {
  year: number;
  month: number;
  chosen?: Date;
  /** has a ring around it */
  today?: Dayjs;
  bounds: Bounds;
  onDay: (day: Date) => void;
}) => (
  <MonthGrid weeks={weeksOf(year, month)}>
    {day => {
      const isChosen = day.getTime() === chosen?.getTime();
      const isOut = !isWithin(day, bounds);
      return (
        <Pressable
          role="button"
          aria-label={dayjs(day).format('D MMMM YYYY')}
          aria-selected={isChosen}
          disabled={isOut}
          onPress={() => onDay(day)}
          style={styles.cell}
        >
          {({pressed}) => (
            <View
              style={[
                styles.disc,
                today?.isSame(day, 'day') && styles.today,
                pressed && styles.pressed,
                isChosen && styles.chosen,
              ]}
            >
              <Text style={[styles.day, isOut && styles.out, isChosen && styles.chosenText]}>
                {day.getDate()}
              </Text>
            </View>
          )}
        </Pressable>
      );
    }}
  </MonthGrid>
);

const Boxes = ({
  entries,
  columns,
  chosen,
  label,
  isOut,
  onChoose,
}: {
  entries: number[];
  columns: number;
  chosen: number;
  label: (entry: number) => string;
  isOut: (entry: number) => boolean;
  onChoose: (entry: number) => void;
}) => (
  <FlatList
    data={entries}
    numColumns={columns}
    keyExtractor={String}
    initialScrollIndex={
      entries.length > 24 ? Math.max(Math.floor(entries.indexOf(chosen) / columns) - 2, 0) : 0
    }
    getItemLayout={(_, index) => ({length: boxHeight, offset: boxHeight * index, index})}
    nestedScrollEnabled
    style={styles.boxes}
    renderItem={({item}) => (
      <Pressable
        role="button"
        aria-selected={item === chosen}
        disabled={isOut(item)}
        onPress={() => onChoose(item)}
        style={[styles.box, {width: `${100 / columns}%`}]}
      >
        {({pressed}) => (
          <View
            style={[styles.boxDisc, pressed && styles.pressed, item === chosen && styles.chosen]}
          >
            <Text
              style={[styles.day, isOut(item) && styles.out, item === chosen && styles.chosenText]}
            >
              {label(item)}
            </Text>
          </View>
        )}
      </Pressable>
    )}
  />
);

/** A month to pick a day from, weeks from Monday; a tap on the title leads to the years and their months. */
export const MonthCalendar = ({date, minDate, maxDate, marksToday, onDay}: MonthCalendarProps) => {
  const today = useToday();
  const chosen = toDay(date);
  const bounds = {min: toDay(minDate), max: toDay(maxDate)};
  const [shown, setShown] = useState(() => {
    const now = today.toDate();
    const start =
      chosen ??
      (bounds.max && bounds.max < now
        ? bounds.max
        : bounds.min && bounds.min > now
          ? bounds.min
          : now);
    return {year: start.getFullYear(), month: start.getMonth()};
  });
  const [view, setView] = useState<'days' | 'years' | 'months'>('days');
  const {year, month} = shown;
  const moved = (by: number) => {
    const first = new Date(year, month + by, 1);
    return {year: first.getFullYear(), month: first.getMonth()};
  };
  const isOut = (by: 1 | -1) => {
    const next = moved(by);
    return !holdsChoice(bounds, next.year, next.month);
  };
  return (
    <View>
      <MonthHead onStep={view === 'days' ? by => setShown(moved(by)) : undefined} isOut={isOut}>
        <Pressable
          role="button"
          aria-label={`${monthNames[month]} ${year}, choose another year`}
          onPress={() => setView(view === 'days' ? 'years' : 'days')}
          style={styles.title}
        >
          <Text maxFontSizeMultiplier={mostGrowth} style={styles.titleText}>
            {view === 'months' ? year : `${monthNames[month]} ${year}`}
          </Text>
          <View style={[styles.down, view !== 'days' && styles.up]} />
        </Pressable>
      </MonthHead>
      <View style={styles.body}>
        {view === 'days' && (
          <Days
            {...shown}
            chosen={chosen}
            today={marksToday ? today : undefined}
            bounds={bounds}
            onDay={onDay}
          />
        )}
        {view === 'years' && (
          <Boxes
            key="years"
            entries={yearsOf(bounds, year)}
            columns={4}
            chosen={year}
            label={String}
            isOut={() => false}
            onChoose={next => {
              setShown({year: next, month});
              setView('months');
            }}
          />
        )}
        {view === 'months' && (
          <Boxes
            key="months"
            entries={monthNames.map((_, index) => index)}
            columns={3}
            chosen={month}
            label={index => monthNames[index]!.slice(0, 3)}
            isOut={index => !holdsChoice(bounds, year, index)}
            onChoose={next => {
              setShown({year, month: next});
              setView('days');
            }}
          />
        )}
      </View>
    </View>
  );
};

const boxHeight = 50;
const text = {
  fontFamily: FontFamily.pfBold,
  color: Colors.text,
  textTransform: 'uppercase',
} as const;

const styles = StyleSheet.create({
  title: {flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 8, paddingHorizontal: 10},
  titleText: {...text, flexShrink: 1, fontSize: 16, opacity: 0.7},
  down: {
    width: 7,
    height: 7,
    marginTop: -4,
    borderRightWidth: 2,
    borderBottomWidth: 2,
    borderColor: Colors.text,
    opacity: 0.5,
    transform: [{rotate: '45deg'}],
  },
  up: {marginTop: 4, transform: [{rotate: '-135deg'}]},
  body: {height: 280}, // the same for months of four, five and six weeks, so that the arrows stay in place
  cell: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  disc: {width: 38, height: 38, borderRadius: 19, alignItems: 'center', justifyContent: 'center'},
  today: {borderWidth: 1, borderColor: Colors.primary},
  day: {...text, fontSize: 15, opacity: 0.75},
  pressed: {backgroundColor: `${Colors.primary}26`},
  out: {opacity: 0.22},
  chosen: {backgroundColor: Colors.primary},
  chosenText: {color: Colors.white, opacity: 1},
  boxes: {flex: 1},
  box: {height: boxHeight, alignItems: 'center', justifyContent: 'center'},
  boxDisc: {
    minWidth: 64,
    height: 38,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
