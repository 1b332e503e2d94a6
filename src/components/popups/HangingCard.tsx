import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View, type StyleProp, type ViewStyle} from 'react-native';

import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/** White card with a paler strip hanging under it; what does not fit scrolls, unless it `scrolls` itself. */
export const HangingCard = ({
  children,
  scrolls,
  style,
}: {
  children: ReactNode;
  scrolls?: boolean;
  style?: StyleProp<ViewStyle>;
}) => (
  <View style={styles.place}>
    <View style={[styles.card, style]}>
      {scrolls ? (
        children
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll}>
          {children}
        </ScrollView>
      )}
    </View>
    <View style={styles.strip} />
  </View>
);

/** The heading of a pop-up's card. */
export const PopupHeading = ({children}: {children: ReactNode}) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  heading: {...texts.heading, marginBottom: 15},
  place: {flexShrink: 1, marginHorizontal: 10},
  card: {flexShrink: 1, overflow: 'hidden', borderRadius: 12, backgroundColor: Colors.white},
  scroll: {flexGrow: 0},
  strip: {
    alignSelf: 'center',
    width: '95%',
    height: 12,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
});
