/*
 * Shows the subjects handed over in the route, without loading anything itself. The header's
 * search goes on to the general search screen with the same rows.
 */
import {View} from 'react-native';

import pinkArrow from '@/Assets/Images/arrow/arrow-pink.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListBody} from '@/components/states/ListBody';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {searched} from '../search/searched';
import {SubjectListCard} from './SubjectListCard';

/** All subjects below each other. */
export default function AllSubjectScreen({navigation, route}: ScreenProps<'AllSubjectScreen'>) {
  const {data} = route.params;
  // The rows get their kind only here, as copies; the list below keeps using the plain records.
  // Chapters are not loaded on this page, so the search starts from subjects alone.
  const search = () =>
    navigation.navigate('ELearningSearch', {
      searchFrom: searched(data, 'subject'),
      searchFor: 'subjects',
      additionalInfo: {},
    });
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading="All Subjects" navigation={navigation} onNavigateSearch={search} />
      <ListBody
        rows={data}
        renderRow={subject => (
          <SubjectListCard data={subject} navigation={navigation} rightIconSource={pinkArrow} />
        )}
      />
    </View>
  );
}
