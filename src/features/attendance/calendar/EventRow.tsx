/*
 * Draws one calendar entry as a row: its first day with the weekday, a dot in the entry's colour,
 * then title and detail, with the search text highlighted in each of them. An entry without a
 * readable first day has no weekday.
 */
import {StyleSheet, Text, View} from 'react-native';

import {highlightWord} from '@/components/text/highlightWord';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import type {CalendarEntry} from './calendarEntries';

/** An event in the list under its month. */
export const EventRow = ({entry, search}: {entry: CalendarEntry; search: string}) => (
  <View style={styles.row}>
    <View style={styles.date}>
      <Text style={texts.value}>{highlightWord(entry.firstDay, search)}</Text>
      <Text style={texts.small}>{highlightWord(entry.first?.format('ddd') ?? '', search)}</Text>
    </View>
    <View style={[styles.dot, {backgroundColor: entry.colour}]} />
    <View style={styles.texts}>
      <Text style={texts.name}>{highlightWord(entry.title, search)}</Text>
      <Text style={texts.detail}>{highlightWord(entry.detail, search)}</Text>
    </View>
  </View>
);

/**
 * The date column has a fixed width, so dots and titles line up from row to row; the texts take
 * what is left.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: Colors.line,
  },
  date: {width: 52},
  dot: {width: 7, height: 7, borderRadius: 4},
  texts: {flex: 1},
});
