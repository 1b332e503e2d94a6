import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {Colors} from '@/styling/variables';

type Props = {cardWithShadowBoxStyle?: StyleProp<ViewStyle>; children?: ReactNode};

/** A bordered card with a strip of shadow hanging under it. */
export const ShadowCard = ({cardWithShadowBoxStyle, children}: Props) => (
  <View style={[styles.card, cardWithShadowBoxStyle]}>
    <View style={styles.strip} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.primary,
    backgroundColor: Colors.white,
  },
  strip: {
    position: 'absolute',
    top: '100%',
    left: '5%',
    width: '90%',
    height: 12,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    opacity: 0.5,
    backgroundColor: `${Colors.primaryLight}33`,
    pointerEvents: 'none',
  },
});
