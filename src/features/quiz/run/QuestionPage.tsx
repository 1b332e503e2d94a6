import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {useIsSettled} from '@/components/states/useIsSettled';

/** The shown question over its buttons. The second tap of a quick finger on "Next" answers nothing here. */
export const QuestionPage = ({children}: {children: ReactNode}) => (
  <View pointerEvents={useIsSettled() ? 'auto' : 'none'} style={styles.page}>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.question}>
      {children}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({page: {flex: 1}, question: {padding: 16, gap: 16}});
