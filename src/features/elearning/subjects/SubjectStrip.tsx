import type {ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

/** The tiles of the subjects side by side, to choose one. */
export const SubjectStrip = ({children}: {children: ReactNode}) => (
  <ScrollView
    horizontal
    accessibilityRole="tablist"
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.strip}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({strip: {gap: 10, paddingHorizontal: 16}});
