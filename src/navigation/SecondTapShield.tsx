import {StyleSheet, View} from 'react-native';

import {useIsInFront} from '@/components/states/useIsInFront';
import {useIsSettled} from '@/components/states/useIsSettled';

/** A screen that has just come to the front is deaf: a quick finger's second tap means the one before. */
export const SecondTapShield = () =>
  useIsSettled(useIsInFront()) ? null : (
    <View collapsable={false} style={StyleSheet.absoluteFill} />
  );
