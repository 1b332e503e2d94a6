import {StyleSheet, Text, View} from 'react-native';

import {useAnnounced} from '@/platform/announce';
import {FadeIn} from '@/platform/FadeIn';
import {Spin} from '@/platform/Spin';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {quick} from './CoveringPanel';

/** Shows in its own place that something loads; all around it stays in reach. */
export const BusyView = ({title = 'Loading'}: {title?: string}) => (
  <View
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={title}
    {...useAnnounced(title, quick)}
    aria-busy
    style={styles.place}
  >
    <FadeIn rise={0} delay={quick} style={styles.content}>
      <Spin>
        <View style={styles.ring} />
      </Spin>
      <Text style={styles.title}>{title}</Text>
    </FadeIn>
  </View>
);

const styles = StyleSheet.create({
  place: {flex: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center', padding: 20},
  content: {alignItems: 'center', gap: 14},
  ring: {
    width: 40,
    height: 40,
    borderWidth: 4,
    borderRadius: 20,
    borderColor: `${Colors.primary}26`,
    borderTopColor: Colors.primary,
  },
  title: {...texts.fact, textAlign: 'center', color: Colors.quietText},
});
