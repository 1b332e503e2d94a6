import {StyleSheet, Text, View} from 'react-native';
import {texts} from '@/styling/texts';

/** The heading of a page that asks for a school. */
export const TitleBlock = ({title, subTitle}: {title: string; subTitle: string}) => (
  <View style={styles.block}>
    <Text accessibilityRole="header" style={texts.title}>
      {title}
    </Text>
    <Text style={texts.detail}>{subTitle}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: {gap: 8},
});
