import {useRef, type ReactNode} from 'react';
import {ScrollView, StyleSheet, View, type LayoutChangeEvent} from 'react-native';

import {Colors} from '@/styling/variables';

type Props = {above: ReactNode; below?: ReactNode; children: ReactNode};

/** A scrolling page whose form moves up, button included, when the keyboard takes its room. */
export const FormScroll = ({above, below, children}: Props) => {
  const page = useRef<ScrollView>(null);
  const form = useRef({y: 0, height: 0});
  const showForm = ({nativeEvent}: LayoutChangeEvent) => {
    const {y, height} = form.current;
    const hidden = y + height - nativeEvent.layout.height;
    page.current?.scrollTo({y: Math.min(Math.max(hidden, 0), y)});
  };
  return (
    <ScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      onLayout={showForm}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      {above}
      <View
        onLayout={({nativeEvent}) => void (form.current = nativeEvent.layout)}
        style={styles.form}
      >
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
