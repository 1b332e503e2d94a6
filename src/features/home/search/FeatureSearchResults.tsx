import {ScrollView, StyleSheet, Text, View} from 'react-native';

import {useAppSelector} from '@/Store/hooks';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {FeatureCardList} from './FeatureCardList';
import {RecentlyUsedList} from './RecentlyUsedList';
import {featureCards, namedLike, recentCards} from './searchRules';

const Heading = ({children}: {children: string}) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

/** All features of the student with those used last above them, or what a search finds. */
export const FeatureSearchResults = ({text}: {text: string}) => {
  const features = useAppSelector(state => state.dashboard.dashboardData?.application_array);
  const records = useAppSelector(state => state.dashboard.recentlyUsedServices);
  const cards = featureCards(features);
  const recent = recentCards(records, cards);
  const found = text ? cards.filter(namedLike(text)) : cards;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      {text ? (
        <Heading>{found.length > 1 ? 'Search Results' : 'Search Result'}</Heading>
      ) : (
        <>
          {recent.length > 0 && (
            <>
              <Heading>Recently used</Heading>
              <RecentlyUsedList cards={recent} />
              <View style={styles.rule} />
            </>
          )}
          <Heading>All Features</Heading>
        </>
      )}
      <FeatureCardList cards={found} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: {paddingTop: 12, paddingBottom: 30},
  heading: {...texts.heading, paddingVertical: 8, paddingHorizontal: 20},
  rule: {height: 1, marginVertical: 10, marginHorizontal: 20, backgroundColor: Colors.line},
});
