/*
 * Shows the event that was last stored on the phone under selectedEvent. The props don't carry the
 * event itself but say which fields of the stored record hold its name and date; readEvent picks
 * these out, and the page renders once that is done. The rows below the date come from the fixed
 * samples and are the same for every event.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import {useEffect, useState} from 'react';
import {Image, ScrollView, StyleSheet, Text, View} from 'react-native';

import attachmentIcon from '@/Assets/Images/attachment-theme-icon.png';
import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import bellIcon from '@/Assets/Images/clock-theme-icon.png';
import placeIcon from '@/Assets/Images/places.png';
import eventPicture from '@/Assets/Images/TimeTableImages/timeTableImage.png';
import userIcon from '@/Assets/Images/user-theme-icon.png';
import {formatDay} from '@/lib/dates';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

const place = 'Sunrise Events Pvt. Ltd., 21 Lake Road, Dehradun 248001';

/** Samples: the record of an event holds nothing of this yet. */
const samples = [
  {label: 'Location', text: place, icon: placeIcon},
  {label: 'Alert', text: '30 minutes ago', icon: bellIcon},
  {
    label: 'Events Description',
    text: 'Students, parents and teachers spend the day together. There are stalls, games and a stage programme.',
    icon: calendarIcon,
  },
  {label: 'Attachment', text: place, icon: attachmentIcon},
  {label: 'Posted By', text: 'Asha Verma', icon: userIcon},
];

/**
 * Names of fields in the stored record, such as "title" and "start", not the values found there.
 */
export type EventFields = {name: string; date: string};
/**
 * The same shape as EventFields, but with the texts that go on the screen.
 */
type Shown = {name: string; date: string};

const unknownEvent: Shown = {name: 'N/A', date: 'N/A'};

/** What the phone keeps as the selected event; its record's fields have other names for staff. */
const readEvent = async (fields: EventFields): Promise<Shown> => {
  try {
    // The cast checks nothing. Text that isn't JSON makes the parse throw, and a stored null
    // throws when its field is read; both end in the catch below.
    const event = JSON.parse((await AsyncStorage.getItem('selectedEvent')) ?? '') as Record<
      string,
      string | undefined
    >;
    const date = formatDay(event[fields.date], 'dddd, DD MMM');
    // The date decides: without one the whole event counts as unknown, even if it has a name. A
    // record with a date but no name still shows its date.
    return date ? {name: event[fields.name] ?? '', date} : unknownEvent;
  } catch {
    return unknownEvent;
  }
};

/** One event on a page of its own, under the header of either side. */
export const EventPage = ({name, date}: EventFields) => {
  const [event, setEvent] = useState<Shown>();
  // Reads on mount and when the field names change, not when selectedEvent is written again, so
  // the record has to be stored before this page opens. readEvent catches its own failures, so the
  // promise needs no catch here.
  useEffect(() => {
    void readEvent({name, date}).then(setEvent);
  }, [name, date]);
  // Nothing shows until the record is read, so "N/A" doesn't flash up before a known event.
  return (
    event && (
      <ScrollView contentContainerStyle={styles.page}>
        <Image source={eventPicture} resizeMode="contain" style={styles.picture} />
        <Text accessibilityRole="header" style={styles.name}>
          {event.name}
        </Text>
        <Text style={styles.date}>{event.date}</Text>
        {samples.map(({label, text, icon}) => (
          <View key={label} style={styles.row}>
            <Image source={icon} resizeMode="contain" style={styles.icon} />
            <View style={styles.texts}>
              <Text style={styles.label}>{label}</Text>
              <Text style={texts.body}>{text}</Text>
            </View>
          </View>
        ))}
      </ScrollView>
    )
  );
};

const styles = StyleSheet.create({
  page: {padding: 20, gap: 6},
  picture: {alignSelf: 'center', width: 120, height: 120},
  name: {...texts.heading, textAlign: 'center'},
  date: {...texts.name, marginBottom: 16, textAlign: 'center', color: '#4a9379'},
  row: {flexDirection: 'row', gap: 14, paddingVertical: 8},
  icon: {width: 22, height: 22, marginTop: 2},
  texts: {flex: 1},
  label: {...texts.value, color: Colors.quietText},
});
