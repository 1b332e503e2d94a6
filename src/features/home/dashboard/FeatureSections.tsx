import {StyleSheet, Text, View} from 'react-native';

import type {ApplicationEntry} from '@/contract/home';
import type {AppNavigation} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import {Colors, FontFamily} from '@/styling/variables';

import type {SectionName} from '../featureTable';
import {FeatureGrid} from '../tiles/FeatureGrid';
import {recentFeatures} from '../tiles/features';

type SectionProps = {data: readonly ApplicationEntry[]; navigation: AppNavigation};

const Heading = ({children}: {children: string}) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

const sectionOf = (section: SectionName, heading: string) =>
  function FeatureSection({data, navigation}: SectionProps) {
    return (
      <View style={styles.card}>
        <Heading>{heading}</Heading>
        <FeatureGrid kind="section" section={section} entries={data} navigation={navigation} />
      </View>
    );
  };

export const AcademicsSection = sectionOf('academics', 'ACADEMICS');
export const CommunicationSection = sectionOf('communication', 'COMMUNICATION');
export const DigitalLearningSection = sectionOf('digitalLearning', 'DIGITAL LEARNING');
export const ParentCornerSection = sectionOf('parentCorner', 'PARENT CORNER');
export const OthersSection = sectionOf('others', 'OTHERS');

/** What this student opened last; nothing for a student who has opened nothing yet. */
export const RecentlyUsedSection = ({navigation}: {navigation: AppNavigation}) => {
  const records = useAppSelector(state => state.dashboard.recentlyUsedServices);
  const studentid = useAppSelector(state => state.dashboard.dashboardData?.studentid);
  const school = useAppSelector(state => state.school.selectedSchool?.domain);
  const entries = recentFeatures(records, studentid, school);
  return entries.length ? (
    <View style={styles.recent}>
      <Heading>RECENTLY USED</Heading>
      <FeatureGrid kind="recent" entries={entries} navigation={navigation} />
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  card: {paddingTop: 14, paddingBottom: 8, borderRadius: 16, backgroundColor: Colors.white},
  // its columns stand over those of the cards
  recent: {paddingTop: 14, paddingHorizontal: 12},
  heading: {
    paddingHorizontal: 16,
    paddingBottom: 4,
    fontFamily: FontFamily.pfBold,
    fontSize: 13,
    letterSpacing: 0.8,
    color: Colors.secondary,
  },
});
