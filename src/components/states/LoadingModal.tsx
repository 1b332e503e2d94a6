import {StyleSheet, View} from 'react-native';

import {Spin} from '@/platform/Spin';
import {Colors} from '@/styling/variables';

import {CoveringPanel} from './CoveringPanel';

type Props = {title?: string; isModalVisible?: boolean};

/** Covers the screen while a request runs. */
export const LoadingModal = ({title = 'Loading', isModalVisible}: Props) => (
  <CoveringPanel role="progressbar" title={title} isModalVisible={isModalVisible}>
    <Spin>
      <View style={styles.ring}>
        <View style={styles.dot} />
      </View>
    </Spin>
  </CoveringPanel>
);

const styles = StyleSheet.create({
  ring: {
    width: 76,
    height: 76,
    alignItems: 'center',
    borderWidth: 6,
    borderRadius: 38,
    borderColor: '#00B2F426',
    borderTopColor: Colors.primary,
    borderRightColor: Colors.primary,
  },
  dot: {width: 14, height: 14, marginTop: -10, borderRadius: 7, backgroundColor: '#F00000'},
});
