import type {ReactNode} from 'react';
import {Image, Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import arrow from '@/Assets/Images/arrow-down-theme-icon.png';

type Props = {
  header: ReactNode;
  /** rendered while the box is open */
  body: ReactNode;
  /** Who renders a list of boxes keeps which are open: its rows change their records. */
  isOpen: boolean;
  onToggle: () => void;
  headerContentStyle?: StyleProp<ViewStyle>;
  accordionBodyBoxStyle?: StyleProp<ViewStyle>;
};

/** A box that opens and closes by a tap on its header. */
export const Accordion = ({
  header,
  body,
  isOpen,
  onToggle,
  headerContentStyle,
  accordionBodyBoxStyle,
}: Props) => (
  <View style={styles.box}>
    <Pressable
      accessibilityRole="button"
      aria-expanded={isOpen}
      onPress={onToggle}
      style={[styles.header, headerContentStyle]}
    >
      <View style={styles.content}>{header}</View>
      <Image source={arrow} resizeMode="contain" style={[styles.arrow, isOpen && styles.up]} />
    </Pressable>
    {isOpen && <View style={accordionBodyBoxStyle}>{body}</View>}
  </View>
);

const styles = StyleSheet.create({
  box: {marginTop: 12, marginHorizontal: 16, overflow: 'hidden', borderRadius: 12},
  header: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, padding: 14},
  content: {flex: 1},
  arrow: {width: 14, height: 14},
  up: {transform: [{rotate: '180deg'}]},
});
