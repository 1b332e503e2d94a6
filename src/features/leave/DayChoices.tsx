/*
 * Offers the choices of dayChoices as radio cards, each with a line of detail under its name. It
 * holds no state: the parent passes the chosen one in and hears of each tap through onChoose.
 */
import type {Dayjs} from 'dayjs';
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import {ChoiceMark} from '@/components/popups/ChoiceMark';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {dayChoices, type DayChoice} from './leaveDays';

type Props = {
  /**
   * While undefined, no card is marked and the children stay hidden.
   */
  chosen?: DayChoice;
  onChoose: (choice: DayChoice) => void;
  /**
   * Comes from the parent, so the dates shown here and the days it works out start from the same
   * day.
   */
  today: Dayjs;
  /** the fields of the days of one's own, which stand under "Custom" once that is chosen */
  children: ReactNode;
};

/** The ways to say for which days a leave is. */
export const DayChoices = ({chosen, onChoose, today, children}: Props) => {
  // The Record type makes the compiler ask for a text when a choice is added. On 31 December 2026
  // "Tomorrow" reads "01 Jan, 2027".
  const details: Record<DayChoice, string> = {
    Today: today.format('DD MMM, YYYY'),
    Tomorrow: today.add(1, 'day').format('DD MMM, YYYY'),
    Custom: 'Apply for multiple days?',
  };
  return (
    <View role="radiogroup" style={styles.choices}>
      {dayChoices.map(name => (
        <Pressable
          key={name}
          role="radio"
          aria-checked={chosen === name}
          onPress={() => onChoose(name)}
          style={[styles.choice, chosen === name && styles.chosen]}
        >
          <ChoiceMark chosen={chosen === name} />
          <View style={styles.texts}>
            <Text style={texts.name}>{name}</Text>
            <Text style={texts.detail}>{details[name]}</Text>
          </View>
        </Pressable>
      ))}
      {chosen === 'Custom' && children}
    </View>
  );
};

/**
 * The chosen style follows the plain one and changes colours only, so a card doesn't move when it
 * is picked.
 */
const styles = StyleSheet.create({
  choices: {gap: 10},
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.line,
  },
  texts: {flex: 1},
  chosen: {borderColor: Colors.primary, backgroundColor: Colors.tint},
});
