import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors} from '@/styling/variables';

import {CloseButton} from './CloseButton';
import {PopupLayer} from './PopupLayer';

/** The white card with a round cross above it in which both choice pop-ups stand. */
export const ChoicePopup = ({
  visible,
  maxHeight,
  onCancelButton,
  children,
}: {
  visible: boolean;
  maxHeight: number;
  onCancelButton: () => void;
  children: ReactNode;
}) => (
  <PopupLayer visible={visible} label="Choose" backdrop="#00000055" onClose={onCancelButton}>
    <CloseButton onPress={onCancelButton} style={styles.close} />
    <View style={[styles.card, {maxHeight}]}>{children}</View>
  </PopupLayer>
);

const styles = StyleSheet.create({
  close: {alignSelf: 'flex-end', marginRight: 20, marginBottom: 5},
  card: {
    alignSelf: 'center',
    width: '90%',
    minHeight: 60,
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
});
