import {Image, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import {texts} from '@/styling/texts';

type Props = {icon: ImageSourcePropType; label?: string; value?: string | number};

/** A fact beside its icon, "NA" when the school holds none. */
export const FactLine = ({icon, label, value}: Props) => (
  <View style={styles.line}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.text}>
      {label}
      {value || 'NA'}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: {flexDirection: 'row', gap: 8},
  icon: {width: 18, height: 18, marginTop: 1},
  text: {...texts.detail, flex: 1},
});
