import {Children, type ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View, type TextProps} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import {StatusPalette} from '@/styling/statusColours';
import {Colors, FontFamily} from '@/styling/variables';

/** A page of samples below each other. */
export const SamplePage = ({children}: {children: ReactNode}) => (
  <SafeAreaView style={styles.page}>
    <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
  </SafeAreaView>
);

/** A piece in one of its states. `isWide` gives it the whole width of the screen. */
export const Sample = ({
  name,
  isWide,
  children,
}: {
  name: string;
  isWide?: boolean;
  children?: ReactNode;
}) => (
  <View>
    <Text style={styles.name}>{name}</Text>
    {Children.count(children) > 0 && <View style={!isWide && styles.room}>{children}</View>}
  </View>
);

/** What a screen would write into a piece. */
export const Words = ({children, ...text}: TextProps) => (
  <Text {...text} style={[styles.words, text.style]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  words: {fontFamily: FontFamily.sfRegular, fontSize: 16, color: Colors.text},
  page: {flex: 1, backgroundColor: Colors.white},
  content: {gap: 22, paddingVertical: 15},
  name: {
    paddingHorizontal: 15,
    marginBottom: 12,
    fontFamily: FontFamily.sfMedium,
    fontSize: 12,
    color: StatusPalette.title_color,
  },
  room: {paddingHorizontal: 15},
});
