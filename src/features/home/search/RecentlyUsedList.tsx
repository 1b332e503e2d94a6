import {Image, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {openCard} from './openCard';
import {cardOf, type FeatureCard} from './searchRules';

/** The features used last, side by side. */
export const RecentlyUsedList = ({cards}: {cards: readonly FeatureCard[]}) => (
  <ScrollView
    horizontal
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
  >
    {cards.map(card => (
      <Pressable
        key={card.app_id}
        accessibilityRole="button"
        onPress={() => openCard(card)}
        style={({pressed}) => [styles.card, pressed && styles.pressed]}
      >
        <View style={styles.box}>
          <Image source={cardOf(card)?.picture} style={styles.picture} />
        </View>
        <Text numberOfLines={2} style={styles.name}>
          {card.application_name}
        </Text>
      </Pressable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: {gap: 12, paddingHorizontal: 20, paddingVertical: 6},
  card: {width: 94, gap: 6},
  pressed: {opacity: 0.5},
  box: {
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: `${Colors.primary}14`,
  },
  picture: {width: 48, height: 48},
  name: {
    fontFamily: FontFamily.pfSemiBold,
    fontSize: FontSize.small,
    lineHeight: 15,
    textAlign: 'center',
    color: Colors.text,
  },
});
