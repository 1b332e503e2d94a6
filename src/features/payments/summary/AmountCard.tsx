import {Image, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import {texts} from '@/styling/texts';
import {getFontSize} from '@/styling/responsive';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors, FontFamily} from '@/styling/variables';

type Props = {icon: ImageSourcePropType; amount: string; label?: string; tint: string};

/** One of the summary's four sums. */
export const AmountCard = ({icon, amount, label, tint}: Props) => (
  <View
    style={[
      styles.card,
      useLargeLetters() && styles.alone,
      {borderColor: `${tint}40`, backgroundColor: `${tint}0D`},
    ]}
  >
    <Image source={icon} style={styles.icon} />
    <View style={styles.texts}>
      <Text style={styles.amount}>{amount}</Text>
      {label && <Text style={texts.small}>{label}</Text>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexBasis: '45%',
    flexDirection: 'row',
    // the icon stands above an amount that needs the whole width
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 10,
    minHeight: 76,
    padding: 10,
    borderWidth: 1,
    borderRadius: 12,
  },
  alone: {flexBasis: '100%'},
  icon: {width: 36, height: 36},
  texts: {flexGrow: 1, gap: 2},
  amount: {fontFamily: FontFamily.pfExtraBold, fontSize: getFontSize(17), color: Colors.text},
});
