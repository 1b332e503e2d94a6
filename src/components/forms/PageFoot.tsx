import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {useIsSettled} from '@/components/states/useIsSettled';
import {lineColours} from '@/styling/colours';
import {Colors} from '@/styling/variables';

type Props = {style?: StyleProp<ViewStyle>; children: ReactNode};

/** The buttons under a page. A second tap on what opened the page does not press them. */
export const PageFoot = ({style, children}: Props) => (
  <View pointerEvents={useIsSettled() ? 'auto' : 'none'} style={[styles.foot, style]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  foot: {
    gap: 6,
    paddingTop: 6,
    paddingBottom: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: lineColours.faint,
    backgroundColor: Colors.white,
  },
});
