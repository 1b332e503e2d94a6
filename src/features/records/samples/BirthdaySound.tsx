import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {MonthHead} from '@/components/popups/MonthHead';
import {LinkText} from '@/components/text/LinkText';
import {useToday} from '@/components/text/useToday';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

const weekdays = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'];

/** A day that steps back and forward, with its weekday marked. */
export default function BirthdaySound({navigation}: ScreenProps<'BirthdaySound'>) {
  const today = useToday();
  const [isOpen, setIsOpen] = useState(false);
  const [day, setDay] = useState(today);
  return (
    <View style={globalStyles.page}>
      <HeaderWithOutIcon text3="Teacher Calender" onPress={() => navigation.goBack()} />
      <View style={styles.content}>
        <LinkText
          text="Get Date and Year"
          role="button"
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.switch}
        />
        {isOpen && (
          <>
            <MonthHead unit="day" onStep={by => setDay(day.add(by, 'day'))}>
              <Text accessibilityLiveRegion="polite" style={texts.heading}>
                {day.format('DD, MMMM, YYYY')}
              </Text>
            </MonthHead>
            {weekdays.map((name, place) => (
              <Text key={name} style={place === day.day() ? styles.chosen : texts.body}>
                {name}
              </Text>
            ))}
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6, padding: 16},
  switch: {margin: 0},
  chosen: {...texts.body, color: Colors.primaryText},
});
