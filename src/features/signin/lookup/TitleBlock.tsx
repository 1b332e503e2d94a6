import {StyleSheet, Text, View} from 'react-native';

import {Colors, FontFamily, FontSize} from '@/styling/variables';

/** The heading of a page that asks for a school. */
export const TitleBlock = ({title, subTitle}: {title: string; subTitle: string}) => (
  <View style={styles.block}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.subTitle}>{subTitle}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: {gap: 8},
  title: {fontFamily: FontFamily.pfBold, fontSize: FontSize.xLarge, color: Colors.text},
  subTitle: {
    fontFamily: FontFamily.pfLight,
    fontSize: FontSize.regular,
    lineHeight: 20,
    color: Colors.text,
    opacity: 0.8,
  },
});
