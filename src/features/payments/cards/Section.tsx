import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

type Props = {title: string; action?: ReactNode; children?: ReactNode};

/** A part of a fee page: its heading, a choice beside it, its cards. */
export const Section = ({title, action, children}: Props) => (
  <View style={styles.section}>
    <View style={[styles.top, useLargeLetters() && styles.below]}>
      <Text accessibilityRole="header" style={[texts.heading, styles.title]}>
        {title}
      </Text>
      {action}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: {gap: 10},
  // Whatever is chosen, the choice stays at the right: a long one breaks the title instead.
  top: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 40},
  below: {flexWrap: 'wrap'},
  title: {flexGrow: 1, flexShrink: 1},
});
