import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, Text, View, type ViewStyle} from 'react-native';

import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListCard} from '@/components/lists/ListCard';
import {ListBody} from '@/components/states/ListBody';

const rows = Array.from({length: 8}, (_, row) => row);
const nothing = () => undefined;
const text = <Text> </Text>;

export type SampleListProps = {onEnd: () => void};

/** A list as most screens have one, blank and unseen; it is gone again at once. */
export const SampleList = ({onEnd}: SampleListProps) => {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const timer = setTimeout(end, 300);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View aria-hidden style={styles.page}>
      <ActionHeader onSearch />
      <ListBody
        reload={async () => undefined}
        rows={rows}
        renderRow={() => (
          <ListCard onPress={nothing} footer={text}>
            {text}
            {text}
          </ListCard>
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: {...StyleSheet.absoluteFill, visibility: 'hidden'} as ViewStyle,
});
