import type {ReactNode} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import {texts} from '@/styling/texts';

/** The heads over a list of `TimedCard`s. */
export const TimedHeads = ({name}: {name: string}) => (
  <View style={[styles.line, styles.heads]}>
    <Text style={[texts.label, styles.time]}>Time</Text>
    <Text style={[texts.label, styles.room]}>{name}</Text>
  </View>
);

type Props = {
  time: string;
  colours: {borderColor: string; backgroundColor: string};
  onPress: () => void;
  children: ReactNode;
};

/** A time, and beside it the card of what was marked then. */
export const TimedCard = ({time, colours, onPress, children}: Props) => (
  <View style={styles.line}>
    <Text style={[texts.fact, styles.time]}>{time}</Text>
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.card, styles.room, colours, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12, paddingHorizontal: 16},
  heads: {marginTop: 4, marginBottom: 8},
  time: {width: '22%'},
  room: {flex: 1},
  card: {gap: 6, padding: 14, borderWidth: 1, borderRadius: 12},
  pressed: {opacity: 0.6},
});
