import {StyleSheet, View} from 'react-native';

import {Spin} from '@/platform/Spin';
import {Colors} from '@/styling/variables';

import {CoveringPanel} from './CoveringPanel';

type Props = {title?: string; isModalVisible?: boolean; canLeave?: boolean};

/** Covers the screen while a request runs. */
export const LoadingModal = ({title = 'Loading', ...props}: Props) => (
  <CoveringPanel role="progressbar" title={title} {...props}>
    <Spin>
      <View style={styles.ring} />
      <View style={styles.head} />
    </Spin>
  </CoveringPanel>
);

const styles = StyleSheet.create({
  ring: {
    width: 76,
    height: 76,
    borderWidth: 6,
    borderRadius: 38,
    borderColor: `${Colors.primary}26`,
    borderTopColor: Colors.primary,
    borderLeftColor: Colors.primary,
    transform: [{rotate: '-45deg'}],
  },
  head: {
    position: 'absolute',
    top: -3,
    left: 32,
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: '#F00000',
  },
});
