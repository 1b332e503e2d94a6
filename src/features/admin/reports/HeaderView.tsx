import {StyleSheet, Text, View} from 'react-native';

import computerDot from '@/Assets/Images/CommonIcon/computer_dot_icon.png';
import mobileDot from '@/Assets/Images/CommonIcon/mobile_dot_icon.png';
import {IconText} from '@/components/text/IconText';
import {texts} from '@/styling/texts';

/** The title of a report on devices, with what its colours mean. */
export const HeaderView = ({text}: {text: string}) => (
  <View style={styles.row}>
    <Text accessibilityRole="header" style={styles.title}>
      {text}
    </Text>
    <IconText icon={computerDot} size={12} textStyle={texts.fact}>
      Computer
    </IconText>
    <IconText icon={mobileDot} size={12} textStyle={texts.fact}>
      Mobile
    </IconText>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, marginTop: 8},
  title: {...texts.heading, flexGrow: 1},
});
