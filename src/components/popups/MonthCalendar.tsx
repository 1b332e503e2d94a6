import dayjs from 'dayjs';
import {useState} from 'react';
import {FlatList, Pressable, StyleSheet, Text, View} from 'react-native';

import {parseDay} from '@/components/text/dates';
import {Colors, FontFamily} from '@/styling/variables';

import {holdsChoice, isWithin, monthNames, weeksOf, yearsOf, type Bounds} from './days';

/** A day as callers hold it: a date, a dayjs object, the server's text, or nothing. */
export type DayInput = Parameters<typeof parseDay>[0];

const toDay = (value: DayInput) => parseDay(value)?.toDate();

const weekdays = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

type MonthCalendarProps = {
  date?: DayInput;
  minDate?: DayInput;
  maxDate?: DayInput;
  /** Gets the start of the chosen day. */
  onDay: (day: Date) => void;
};

const Arrow = ({
  back,
  disabled,
  onPress,
}: {
  back?: boolean;
  disabled: boolean;
  onPress: () => void;
}) => (
  <Pressable
    role="button"
    aria-label={back ? 'Previous month' : 'Next month'}
    disabled={disabled}
    onPress={onPress}
    style={({pressed}) => [styles.arrow, pressed && styles.pressed, disabled && styles.out]}
  >
    <View style={[styles.chevron, back && styles.turned]} />
  </Pressable>
);

const Days = ({
  year,
  month,
  chosen,
  bounds,
  onDay,
}: {
  year: number;
  month: number;
  chosen?: Date;
  bounds: Bounds;
  onDay: (day: Date) => void;
}) => (
  <>
    <View style={styles.weekdays} aria-hidden>
      {weekdays.map(name => (
        <Text key={name} style={styles.weekday}>
          {name}
        </Text>
      ))}
    </View>
    {weeksOf(year, month).map((week, index) => (
      <View key={index} style={styles.week}>
        {week.map((day, weekday) => {
          if (!day) {
            return <View key={weekday} style={styles.cell} />;
          }
          const isChosen = day.getTime() === chosen?.getTime();
          const isOut = !isWithin(day, bounds);
          return (
            <Pressable
              key={weekday}
              role="button"
              aria-label={dayjs(day).format('D MMMM YYYY')}
              aria-selected={isChosen}
              disabled={isOut}
              onPress={() => onDay(day)}
              style={styles.cell}
            >
              {({pressed}) => (
                <View style={[styles.disc, pressed && styles.pressed, isChosen && styles.chosen]}>
                  <Text style={[styles.day, isOut && styles.out, isChosen && styles.chosenText]}>
                    {day.getDate()}
                  </Text>
                </View>
              )}
            </Pressable>
          );
        })}
      </View>
    ))}
  </>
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
export const MonthCalendar = ({date, minDate, maxDate, onDay}: MonthCalendarProps) => {
  const chosen = toDay(date);
  const bounds = {min: toDay(minDate), max: toDay(maxDate)};
  const [shown, setShown] = useState(() => {
    const today = new Date();
    const start =
      chosen ??
      (bounds.max && bounds.max < today
        ? bounds.max
        : bounds.min && bounds.min > today
          ? bounds.min
          : today);
    return {year: start.getFullYear(), month: start.getMonth()};
  });
  const [view, setView] = useState<'days' | 'years' | 'months'>('days');
  const {year, month} = shown;
  const moved = (by: number) => {
    const first = new Date(year, month + by, 1);
    return {year: first.getFullYear(), month: first.getMonth()};
  };
  const arrow = (by: number) => {
    const next = moved(by);
    return {disabled: !holdsChoice(bounds, next.year, next.month), onPress: () => setShown(next)};
  };
  return (
    <View>
      <View style={styles.head}>
        {view === 'days' ? <Arrow back {...arrow(-1)} /> : <View style={styles.arrow} />}
        <Pressable
          role="button"
          aria-label={`${monthNames[month]} ${year}, choose another year`}
          onPress={() => setView(view === 'days' ? 'years' : 'days')}
          style={styles.title}
        >
          <Text style={styles.titleText}>
            {view === 'months' ? year : `${monthNames[month]} ${year}`}
          </Text>
          <View style={[styles.down, view !== 'days' && styles.up]} />
        </Pressable>
        {view === 'days' ? <Arrow {...arrow(1)} /> : <View style={styles.arrow} />}
      </View>
      <View style={styles.body}>
        {view === 'days' && <Days {...shown} chosen={chosen} bounds={bounds} onDay={onDay} />}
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
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 4,
  },
  arrow: {width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center'},
  chevron: {
    width: 10,
    height: 10,
    marginLeft: -4,
    borderTopWidth: 2.5,
    borderRightWidth: 2.5,
    borderColor: Colors.primary,
    transform: [{rotate: '45deg'}],
  },
  turned: {marginLeft: 4, transform: [{rotate: '-135deg'}]},
  title: {flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 8, paddingHorizontal: 10},
  titleText: {...text, fontSize: 16, opacity: 0.7},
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
  weekdays: {flexDirection: 'row'},
  week: {flex: 1, flexDirection: 'row'},
  weekday: {
    ...text,
    flex: 1,
    height: 30,
    fontSize: 12,
    lineHeight: 24,
    textAlign: 'center',
    opacity: 0.5,
  },
  cell: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  disc: {width: 38, height: 38, borderRadius: 19, alignItems: 'center', justifyContent: 'center'},
  day: {...text, fontSize: 15, opacity: 0.75},
  pressed: {backgroundColor: 'rgba(0, 178, 244, 0.15)'},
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
