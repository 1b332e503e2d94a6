import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import {SharingModal} from '@/components/files/SharingModal';
import {ActionHeader, type ActionHeaderProps} from '@/components/headers/ActionHeader';
import {Separator} from '@/components/headers/Separator';
import {DateTimeRow} from '@/components/text/DateTimeRow';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

type Props = Pick<ActionHeaderProps, 'heading' | 'navigation' | 'onSharePress'> & {
  date: string;
  time?: string;
  title?: string;
  /** the text and what follows it */
  children: ReactNode;
};

/** One notice of the school in full: a circular or a piece of news. */
export const NoticePage = ({date, time, title, children, ...header}: Props) => (
  <View style={globalStyles.page}>
    <ActionHeader {...header} />
    <ScrollView contentContainerStyle={styles.content}>
      <DateTimeRow date={date} time={time} />
      <Separator />
      <Text selectable accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {children}
    </ScrollView>
    <SharingModal />
  </View>
);

const styles = StyleSheet.create({
  content: {paddingTop: 12, paddingHorizontal: 18, paddingBottom: 30},
  title: {...texts.title, marginVertical: 8},
});
