import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import notFound from '@/Assets/Images/searchNotFound.png';
import {EmptyStateView} from '@/components/states/SearchNotFoundView';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {openCard} from './openCard';
import {cardOf, type FeatureCard} from './searchRules';

const FeatureNotFoundView = () => (
  <EmptyStateView
    imgSource={notFound}
    heading="Search Results not found!"
    subheading="There is no option matching your search criteria."
  />
);

/** Features below each other, each with the name of its group. */
export const FeatureCardList = ({cards}: {cards: readonly FeatureCard[]}) =>
  cards.length ? (
    cards.map((card, index) => {
      const known = cardOf(card);
      return (
        <Pressable
          key={`${card.app_id} ${index}`}
          accessibilityRole="button"
          disabled={!known}
          onPress={() => openCard(card)}
          style={({pressed}) => [styles.row, pressed && styles.pressed, !known && styles.faint]}
        >
          {known ? (
            <Image source={known.picture} style={styles.icon} />
          ) : (
            <View style={styles.icon} />
          )}
          <View style={styles.texts}>
            <Text style={texts.name}>{card.application_name}</Text>
            <Text style={texts.detail}>{card.serviceName}</Text>
          </View>
        </Pressable>
      );
    })
  ) : (
    <FeatureNotFoundView />
  );

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingVertical: 7,
    paddingHorizontal: 20,
  },
  pressed: {backgroundColor: `${Colors.primary}14`},
  faint: {opacity: 0.5},
  icon: {width: 70, height: 70},
  texts: {flex: 1, gap: 3},
});
