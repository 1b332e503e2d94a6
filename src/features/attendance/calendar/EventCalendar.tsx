/*
 * Draws a month grid as the head of a list of its events. The entries colour the days, while the
 * tapped day and the search text narrow the rows below, so the grid keeps its colours whatever is
 * filtered. The parent owns month, entries and search; this component keeps just the tapped day
 * and where the list's heading lies.
 */
import type {FlashListRef} from '@shopify/flash-list';
import dayjs, {type Dayjs} from 'dayjs';
import {useEffect, useRef, useState, type ReactNode} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import noEvents from '@/Assets/Images/CommonIcon/ptm_no_data_found.png';
import {MonthGrid} from '@/components/popups/MonthGrid';
import type {BodyStateProps} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import {useToday} from '@/components/text/useToday';
import {sixWeeksOf} from '@/lib/days';
import {matchesText} from '@/lib/matchesText';
import {texts} from '@/styling/texts';
import {Colors, FontFamily} from '@/styling/variables';

import {dayColours, fromDay, type CalendarEntry} from './calendarEntries';
import {EventRow} from './EventRow';

type Props = BodyStateProps & {
  /** any day of the month shown */
  month: Dayjs;
  entries: readonly CalendarEntry[];
  search: string;
  /** What a search finds comes into view: the keyboard would cover it. For a field outside this list. */
  followsSearch?: boolean;
  /** the month's name and what changes it */
  children: ReactNode;
};

/** A month with its events: a tap on a day leaves those from then on, a second one brings all back. */
export const EventCalendar = ({
  month,
  entries,
  search,
  followsSearch = false,
  children,
  ...state
}: Props) => {
  const today = useToday();
  const list = useRef<FlashListRef<CalendarEntry>>(null);
  // Distance of the "Events" heading from the top of the head, set by its onLayout. A ref will do,
  // as no rendering depends on it.
  const eventsAt = useRef(0);
  // Runs at every change of the text: with one it goes to the heading, and once the text is
  // cleared back to the top, where the grid is.
  useEffect(() => {
    if (followsSearch) {
      list.current?.scrollToOffset({offset: search ? eventsAt.current : 0, animated: false});
    }
  }, [followsSearch, search]);
  const [tapped, setTapped] = useState<Dayjs>();
  // A day tapped in another month is passed over, not forgotten: tap 12 May and step to June, and
  // all of June's rows show; step back and 12 May is chosen again.
  const chosen = tapped?.isSame(month, 'month') ? tapped : undefined;
  const colours = dayColours(entries, month);
  // With a day chosen, an entry whose last day couldn't be read drops out; without one it stays.
  // An event of 10 to 14 May is still listed after a tap on the 12th.
  const rows = fromDay(entries, chosen).filter(entry =>
    matchesText(entry, ['title', 'firstDay', 'lastDay', 'kind'], search),
  );
  const dayCell = (date: Date) => {
    // Six weeks reach into the neighbouring months. Those days leave here, before the colour
    // lookup, because colours is keyed by day number alone: the 30th of April would otherwise take
    // the colour of the 30th of May.
    if (date.getMonth() !== month.month()) {
      return (
        <View style={styles.cell} aria-hidden>
          <Text style={[styles.number, styles.outside]}>{date.getDate()}</Text>
        </View>
      );
    }
    const day = dayjs(date);
    const isToday = day.isSame(today, 'day');
    // The check for chosen is needed: dayjs reads undefined as now, so without it today would look
    // chosen whenever nothing is.
    const isChosen = !!chosen && day.isSame(chosen, 'day');
    const colour = colours.get(date.getDate());
    return (
      <Pressable
        role="button"
        aria-label={day.format('D MMMM YYYY') + (isToday ? ', today' : '')}
        aria-selected={isChosen}
        onPress={() => setTapped(isChosen ? undefined : day)}
        style={styles.cell}
      >
        <View style={[styles.disc, isToday && styles.today, isChosen && styles.chosen]}>
          <Text style={[styles.number, colour ? {color: colour} : null]}>{date.getDate()}</Text>
        </View>
      </Pressable>
    );
  };
  // isWhole looks at entries and not at rows, so it stays true when a search or a tapped day
  // leaves no row.
  return (
    <ListBody
      {...state}
      inPlace
      listRef={list}
      rows={rows}
      isWhole={entries.length > 0}
      renderRow={entry => <EventRow entry={entry} search={search} />}
      head={
        <View style={styles.head}>
          {children}
          <View style={styles.grid}>
            <MonthGrid weeks={sixWeeksOf(month.year(), month.month())}>{dayCell}</MonthGrid>
          </View>
          <Text
            accessibilityRole="header"
            onLayout={({nativeEvent}) => (eventsAt.current = nativeEvent.layout.y)}
            style={styles.heading}
          >
            Events
          </Text>
        </View>
      }
      empty={{
        imgSource: noEvents,
        heading: 'No events found',
        searchNotFoundPageStyle: styles.empty,
      }}
    />
  );
};

/**
 * The grid's height has room for six weeks in every month, so the list below doesn't move on a
 * step. The disc has a transparent border from the start, so choosing a day changes a colour and
 * not a size. The 40 after the primary colour is its opacity in hex, 64 of 255 or about a quarter.
 */
const styles = StyleSheet.create({
  head: {paddingTop: 8},
  grid: {height: 30 + 6 * 44, marginHorizontal: 10},
  cell: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.transparent,
  },
  today: {backgroundColor: `${Colors.primary}40`},
  chosen: {borderColor: Colors.primary},
  number: {...texts.name, fontFamily: FontFamily.pfBold},
  outside: {opacity: 0.2},
  heading: {...texts.heading, marginTop: 12, marginHorizontal: 16, color: Colors.primary},
  empty: {minHeight: 0, paddingVertical: 20},
});
