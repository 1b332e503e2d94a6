import {StyleSheet, View} from 'react-native';

import type {ApplicationEntry} from '@/contract/home';
import type {AppNavigation} from '@/navigation/params';

import type {Feature, SectionName} from '../featureTable';
import {featureOf, isVisible} from './features';
import {FeatureTile} from './FeatureTile';
import {openFeature} from './openFeature';

/** The same features are shown and opened a little differently in each place. */
const kinds = {
  section: {picture: (feature?: Feature) => feature?.picture, size: 48, isRecorded: true},
  search: {
    picture: (feature?: Feature) => feature?.searchPicture ?? feature?.picture,
    size: 48,
    isRecorded: true,
  },
  recent: {picture: (feature?: Feature) => feature?.recentPicture, size: 35, isRecorded: false},
};

type Props = {
  entries: readonly ApplicationEntry[];
  navigation: AppNavigation;
  kind: keyof typeof kinds;
  /** the dashboard section that shows them */
  section?: SectionName;
};

/** Tiles in four columns; hidden ones are left out. */
export const FeatureGrid = ({entries, navigation, kind, section}: Props) => {
  const {picture, size, isRecorded} = kinds[kind];
  return (
    <View style={styles.grid}>
      {entries.filter(isVisible).map((entry, index) => (
        <FeatureTile
          key={`${entry.app_id} ${index}`}
          entry={entry}
          picture={picture(featureOf(entry, section))}
          pictureSize={size}
          onPress={() => openFeature(entry, navigation, {section, isRecorded})}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  // a long name keeps off the edge of its card
  grid: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 6},
});
