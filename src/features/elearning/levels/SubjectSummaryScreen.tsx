/*
 * Shows one chapter handed over in the route's parameters. Its topics arrive with it, while its
 * resources are requested by its id. The chosen tab is kept here and passed down to `LevelPage`,
 * because it also decides what the header's search looks through and whether there is a search at
 * all. A tap on a topic passes the whole topic on to the `Topic` screen.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {ActionHeader} from '@/components/headers/ActionHeader';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {mergeResources} from '../resources/resources';
import {searched} from '../search/searched';
import {LevelPage, resourcesTab} from './LevelPage';
import {useResources} from './useResources';

/** A chapter: its resources and its topics. */
export default function SubjectSummaryScreen({
  navigation,
  route,
}: ScreenProps<'SubjectSummaryScreen'>) {
  const {data: chapter, subjectName} = route.params;
  const {id, name: chapterName} = chapter;
  // A chapter without a list of topics is treated as having none, so the detail reads "Topic 0".
  const topics = chapter.topiclist ?? [];
  const [tab, setTab] = useState(resourcesTab);
  const resources = useResources({chapterid: id, topicid: '', subtopicid: '', type: 'chapter'});
  const additionalInfo = {chapterName, subjectName, id};
  // Takes what the open tab holds at the moment of the tap; the names go along for the pages that
  // a find opens.
  const search = () =>
    navigation.navigate('ELearningSearch', {
      ...(tab === resourcesTab
        ? {searchFor: 'resources', searchFrom: mergeResources(resources.data)}
        : {searchFor: 'topics', searchFrom: searched(topics, 'topic')}),
      additionalInfo,
    });
  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading="All Subjects"
        navigation={navigation}
        // What is not there yet can't be searched.
        onNavigateSearch={tab !== resourcesTab || resources.data ? search : undefined}
      />
      <LevelPage
        name={chapterName}
        detail={`Topic ${topics.length}`}
        subjectName={subjectName}
        resources={resources}
        below={{
          tab: 'Topics',
          rows: topics,
          openRow: topic => navigation.navigate('Topic', {data: topic, subjectName, chapterName}),
          selected: tab,
          onSelect: setTab,
        }}
      />
    </View>
  );
}
