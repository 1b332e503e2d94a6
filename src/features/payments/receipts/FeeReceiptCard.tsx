/*
 * Draws one receipt as a row: number, way of payment and date on the left, the amount and a button
 * for the document on the right. With large letters the right part moves to a line of its own. The
 * card keeps no state and takes all it shows from the record.
 */
import {Image, StyleSheet, Text, View} from 'react-native';

import eyeIcon from '@/Assets/Images/blueEye.png';
import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import receiptIcon from '@/Assets/Images/Fees/receipt.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {IconText} from '@/components/text/IconText';
import type {FeeReceiptRecord} from '@/contract/fees';
import {openAddress} from '@/platform/openAddress';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

import {rupees, tones} from '../cards/tones';

/** A receipt; its eye opens the document. */
export const FeeReceiptCard = ({data}: {data: FeeReceiptRecord}) => {
  const isLarge = useLargeLetters();
  // A missing receipt number becomes empty text in the button's name, so that "undefined" is not
  // read out.
  return (
    <View style={[styles.row, isLarge && styles.wraps]}>
      <Image source={receiptIcon} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={texts.name}>{data.receiptno}</Text>
        <Text style={texts.small}>{data.paymentMode}</Text>
        <IconText icon={calendarIcon} size={14}>
          {data.depositedate}
        </IconText>
      </View>
      <View style={[styles.right, isLarge && styles.below]}>
        <Text style={[texts.name, {color: tones.paid}]}>{rupees(data.paid_amount)}</Text>
        <PictureButton
          name={`Open receipt ${data.receiptno ?? ''}`}
          source={eyeIcon}
          size={24}
          onPress={() => void openAddress(data.receiptdownloadlink)}
        />
      </View>
    </View>
  );
};

/**
 * In a row 360 wide, 32 go to the padding, 46 to the icon and 24 to the two gaps, which leaves 258
 * for the texts and the amount. The full basis of below pushes the amount to the next line, but
 * only together with wraps.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  icon: {width: 46, height: 46},
  texts: {flex: 1, gap: 3},
  right: {alignItems: 'flex-end', gap: 10},
  wraps: {flexWrap: 'wrap'},
  below: {flexBasis: '100%', flexDirection: 'row', justifyContent: 'space-between'},
});
