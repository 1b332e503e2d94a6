import {Fragment, useDeferredValue} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {LoadingModal} from '@/components/states/LoadingModal';
import type {AppNavigation} from '@/navigation/params';
import {RefreshControl} from '@/platform/RefreshControl';
import {useAppSelector} from '@/Store/hooks';
import {screenHeight} from '@/styling/responsive';
import {Colors} from '@/styling/variables';

import {AlertsStrip} from '../alerts/AlertsStrip';
import {DashboardHeader} from '../header/DashboardHeader';
import {isVisible} from '../tiles/features';
import {
  AcademicsSection,
  CommunicationSection,
  DigitalLearningSection,
  OthersSection,
  ParentCornerSection,
  RecentlyUsedSection,
} from './FeatureSections';
import {FollowUs} from './FollowUs';
import {useDashboardLoads} from './useDashboardLoads';
import {useIdleScreens} from './useIdleScreens';

const sections = [
  {list: 'academicsDataList', Section: AcademicsSection},
  {list: 'communicationsDataList', Section: CommunicationSection},
  {list: 'digitalLearningDataList', Section: DigitalLearningSection},
  {list: 'parentCornerDataList', Section: ParentCornerSection},
  {list: 'othersDataList', Section: OthersSection},
] as const;

type AnySection = (typeof sections)[number];

/** They all but fill a phone: the app stands sooner, and the others follow a moment later. */
const firstSections = sections.slice(0, 2);

type SectionProps = {section: AnySection; navigation: AppNavigation};

/** Reads its own list, so that no other news renders its tiles again. */
const ListedSection = ({section: {list, Section}, navigation}: SectionProps) => {
  const data = useAppSelector(state => state.dashboard[list]);
  return data.some(isVisible) && <Section data={data} navigation={navigation} />;
};

/** On a phone that lies on its side, what stands above the features would leave them no room. */
const lowWindow = 480;

type Props = {
  navigation: AppNavigation;
  /** the side menu shows the dashboard live beside itself */
  isDrawerOpen?: boolean;
};

/** Where every signed-in student and parent lands: all that the school offers, one tap away. */
export default function Dashboard({navigation, isDrawerOpen}: Props) {
  const modules = useAppSelector(state => state.dashboard.AllModules);
  const owner = useAppSelector(state => state.dashboard.dataOwner);
  const {isLoading, isRefreshing, refresh} = useDashboardLoads(isDrawerOpen);
  useIdleScreens(modules);
  const drawnSections = useDeferredValue<readonly AnySection[]>(sections, firstSections);
  const isLow = useWindowDimensions().height < lowWindow;
  const first = (
    <>
      <RecentlyUsedSection navigation={navigation} />
      <AlertsStrip navigation={navigation} />
    </>
  );
  return (
    <View style={styles.page}>
      <DashboardHeader
        navigation={navigation}
        onScrollRefresh={() => void refresh()}
        onPressAddUser={() => navigation.navigate('UserManagement')}
        onPressChangePassword={() => navigation.navigate('ChangePassword')}
        onPressSchoolSupport={() => navigation.navigate('SchoolSupport')}
        onPressAbout={() => navigation.navigate('About')}
      />
      <View style={styles.panel}>
        {!isLow && first}
        <ScrollView
          key={owner} // another student's starts at its top
          style={styles.sections}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          refreshControl={
            <RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />
          }
        >
          {isLow && <View style={styles.scrolled}>{first}</View>}
          {drawnSections.map((section, index) => (
            <Fragment key={section.list}>
              {index > 0 && <View style={styles.spacer} />}
              <ListedSection section={section} navigation={navigation} />
            </Fragment>
          ))}
          {drawnSections === sections ? <FollowUs /> : <View style={styles.awaited} />}
        </ScrollView>
      </View>
      <LoadingModal title="Refresh" isModalVisible={isLoading && !modules.length} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  panel: {
    flex: 1,
    marginTop: -24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  // the border keeps passing cards apart from what stands above them
  sections: {
    flex: 1,
    borderTopWidth: 4,
    borderTopColor: Colors.secondWhite,
    backgroundColor: Colors.secondWhite,
  },
  content: {paddingTop: 8, paddingHorizontal: 12},
  scrolled: {marginTop: -8, marginBottom: 12, marginHorizontal: -12, backgroundColor: Colors.white},
  spacer: {height: 12},
  // whoever scrolls at once has somewhere to go
  awaited: {height: screenHeight},
});
