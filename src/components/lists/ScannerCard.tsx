/*
 * Draws a fixed card with two lines of text and a pill that holds an icon and a word. It takes no
 * props; the letter size alone decides whether the card is laid out as a row.
 */
import {Image, StyleSheet, Text, View} from 'react-native';

import scanner from '@/Assets/Images/CommonIcon/qr_code_icon.png';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {ListCard} from './ListCard';

/** Stands above the school's directories. Nothing can be scanned yet, so it is no button. */
export const ScannerCard = () => (
  <ListCard isRow={!useLargeLetters()}>
    <View style={styles.texts}>
      <Text style={texts.name}>Scan QR & Bar Code</Text>
      <Text style={texts.detail}>Scan Students Qr Code & Bar Code for directory</Text>
    </View>
    <View style={styles.pill}>
      <Image source={scanner} tintColor={Colors.white} style={styles.icon} />
      <Text style={styles.word}>Scan QR</Text>
    </View>
  </ListCard>
);

/**
 * The texts take the width that the pill leaves and wrap when it is short. Without its
 * `alignSelf`, the pill could be stretched over the whole width once the card is no row.
 */
const styles = StyleSheet.create({
  texts: {flexShrink: 1, flexGrow: 1, gap: 2},
  pill: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: Colors.primaryText,
  },
  icon: {width: 20, height: 20},
  word: {...texts.value, color: Colors.white},
});
