import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {CloseButton} from './CloseButton';
import {PopupLayer} from './PopupLayer';

/** The white card with a round cross above it in which both choice pop-ups stand. */
export const ChoicePopup = ({
  visible,
  title,
  maxHeight,
  onCancelButton,
  children,
}: {
  visible: boolean;
  title?: string;
  maxHeight: number;
  onCancelButton: () => void;
  children: ReactNode;
}) => (
  <PopupLayer
    visible={visible}
    label={title ?? 'Choose'}
    backdrop="#00000055"
    onClose={onCancelButton}
  >
    <CloseButton onPress={onCancelButton} style={styles.close} />
    <View style={[styles.card, {maxHeight}]}>
      {title && (
        <Text role="heading" style={[texts.heading, styles.title]}>
          {title}
        </Text>
      )}
      {children}
    </View>
  </PopupLayer>
);

const styles = StyleSheet.create({
  title: {paddingTop: 16, paddingHorizontal: 20, paddingBottom: 4},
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
