import type {ReactNode} from 'react';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';

import {backdropColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {CloseButton} from './CloseButton';
import {PopupLayer} from './PopupLayer';

/** A row of choices is 52 high, and 74 with letters twice as large. */
const rowGrowth = (fontScale: number) => Math.max(1, (26 + 24 * fontScale) / 52);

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
  /** with ordinary letters; larger ones get more, so that as many rows are in sight */
  maxHeight: number;
  onCancelButton: () => void;
  children: ReactNode;
}) => {
  const {fontScale} = useWindowDimensions();
  return (
    <PopupLayer
      visible={visible}
      label={title ?? 'Choose'}
      backdrop={backdropColours.choice}
      onClose={onCancelButton}
    >
      <CloseButton onPress={onCancelButton} style={styles.close} />
      <View style={[styles.card, {maxHeight: maxHeight * rowGrowth(fontScale)}]}>
        {title && (
          <Text accessibilityRole="header" style={[texts.heading, styles.title]}>
            {title}
          </Text>
        )}
        {children}
      </View>
    </PopupLayer>
  );
};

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
