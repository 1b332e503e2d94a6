import {LinearGradient} from 'expo-linear-gradient';
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import {lineColours, veilColours} from '@/styling/colours';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/** A value in a box with its label set into the border; a long one scrolls sideways. */
export const ProfileField = ({label, value}: {label: string; value?: string}) => (
  <View style={styles.box}>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.scroll}
      contentContainerStyle={styles.content}
    >
      <Text selectable style={texts.fact}>
        {value}
      </Text>
    </ScrollView>
    <LinearGradient
      colors={[veilColours.whiteEnd, Colors.white]}
      start={{x: 0, y: 0}}
      end={{x: 1, y: 0}}
      style={styles.fade}
    />
    <Text numberOfLines={1} maxFontSizeMultiplier={mostGrowth} style={styles.label}>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    minHeight: 50,
    borderWidth: 1,
    borderColor: lineColours.frame,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  scroll: {marginHorizontal: 12},
  content: {alignItems: 'center', paddingTop: 15, paddingBottom: 13, paddingRight: 16},
  // shows that a long value goes on
  fade: {position: 'absolute', top: 1, right: 12, bottom: 1, width: 24, pointerEvents: 'none'},
  label: {
    ...texts.small,
    position: 'absolute',
    top: -9,
    left: 8,
    maxWidth: '92%',
    paddingHorizontal: 4,
    backgroundColor: Colors.white,
  },
});
