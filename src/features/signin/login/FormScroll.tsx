import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {Colors} from '@/styling/variables';

import {useFormInView} from './useFormInView';

type Props = {above: ReactNode; below?: ReactNode; children: ReactNode};

/** A scrolling page around a form that stays above the keyboard. */
export const FormScroll = ({above, below, children}: Props) => {
  const {page, form} = useFormInView();
  return (
    <ScrollView
      {...page}
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      {above}
      <View {...form} style={styles.form}>
        {children}
      </View>
      {below}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: {backgroundColor: Colors.white},
  content: {flexGrow: 1},
  form: {gap: 24, paddingTop: 24, paddingHorizontal: 15, paddingBottom: 15},
});
