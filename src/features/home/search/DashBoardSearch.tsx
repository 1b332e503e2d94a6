import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import noSearchFound from '@/Assets/Images/noSearchFound.png';
import searchIcon from '@/Assets/Images/searchIcon.png';
import {BarSearchField} from '@/components/headers/BarSearchField';
import {EmptyStateView} from '@/components/states/SearchNotFoundView';
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import {globalStyles} from '@/styling/shared';
import {Colors} from '@/styling/variables';

import {FeatureGrid} from '../tiles/FeatureGrid';
import {namedLike} from './searchRules';

/** Finds a feature by its name and opens it as the dashboard does. */
export default function DashBoardSearch({navigation}: ScreenProps<'DashBoardSearch'>) {
  const features = useAppSelector(state => state.dashboard.AllModules);
  const [text, setText] = useState('');
  const found = features.filter(namedLike(text));
  return (
    <View style={globalStyles.page}>
      <View style={styles.bar}>
        <BarSearchField
          icon={searchIcon}
          value={text}
          onChangeText={setText}
          onClose={() => navigation.goBack()}
        />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.results}>
        {found.length ? (
          <FeatureGrid kind="search" entries={found} navigation={navigation} />
        ) : (
          <EmptyStateView
            imgSource={noSearchFound}
            heading="No match found"
            subheading="Please try another search keywords or terms."
          />
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {height: 60, justifyContent: 'center', backgroundColor: Colors.darkBlue},
  results: {paddingTop: 14, paddingHorizontal: 6, paddingBottom: 150},
});
