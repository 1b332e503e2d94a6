import {Image, ScrollView, StyleSheet, Text, View} from 'react-native';

import amountIcon from '@/Assets/Images/CommonIcon/amount_icon.png';
import type {TodayFeeEntry} from '@/contract/admin';
import {isReadable, readColour} from '@/lib/html/HtmlBodyStyle';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

const isTotal = ({name}: TodayFeeEntry) => name === 'Total';

/** The school chooses the colour behind a name; the letters follow it. */
const ModeCard = ({name, amount, color_code}: TodayFeeEntry) => {
  const paper = readColour(color_code) ?? '#E6EEF5';
  const color = isReadable(Colors.text, paper) ? Colors.text : Colors.white;
  return (
    <View style={styles.mode}>
      <View style={[styles.half, {backgroundColor: paper}]}>
        <Text numberOfLines={2} style={[texts.fact, styles.middle, {color}]}>
          {name}
        </Text>
      </View>
      <View style={styles.half}>
        <Text style={[texts.value, styles.middle]}>{amount}</Text>
      </View>
    </View>
  );
};

/** What came in today, in all and by the way of paying. */
export const TodayFees = ({entries}: {entries: TodayFeeEntry[]}) => (
  <>
    <View style={styles.total}>
      <Image source={amountIcon} style={styles.icon} />
      <Text style={[texts.name, styles.grows]}>Total Amount</Text>
      <Text style={texts.figure}>₹{entries.find(isTotal)?.amount}</Text>
    </View>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.modes}
    >
      {entries
        .filter(entry => !isTotal(entry))
        .map((entry, index) => (
          <ModeCard key={index} {...entry} />
        ))}
    </ScrollView>
  </>
);

const styles = StyleSheet.create({
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    padding: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
  },
  icon: {width: 44, height: 44},
  grows: {flexGrow: 1},
  modes: {gap: 10, paddingHorizontal: 16},
  mode: {
    minWidth: 108,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
  },
  half: {flexGrow: 1, justifyContent: 'center', minHeight: 44, padding: 10},
  middle: {textAlign: 'center'},
});
