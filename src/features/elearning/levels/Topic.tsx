/*
 * Shows one topic handed over in the route's parameters: its resources are requested, its
 * subtopics come with it. The tab is held here since both `LevelPage` and the header's search
 * depend on it. A tap on a subtopic goes through `subtopicParams`, which turns the topic, the
 * subtopic and the names into the next page's parameters.
 */
import {useState} from 'react';
import {View} from 'react-native';

import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {mergeResources} from '../resources/resources';
import {searched} from '../search/searched';
import {LevelHeader} from './LevelHeader';
import {LevelPage, resourcesTab} from './LevelPage';
import {subtopicParams} from './subtopicParams';
import {useResources} from './useResources';

/** A topic: its resources and its subtopics. */
export default function Topic({navigation, route}: ScreenProps<'Topic'>) {
  const {data: topic, subjectName, chapterName} = route.params;
  const subtopics = topic.subtopiclist ?? [];
  const [tab, setTab] = useState(resourcesTab);
  // The empty `subtopicid` and the type ask for the topic's own level; a topic without a chapter
  // id sends an empty one.
  const resources = useResources({
    chapterid: topic.chapter_id ?? '',
    topicid: topic.id,
    subtopicid: '',
    type: 'topic',
  });
  // Subtopics are searched with their topic in `additionalInfo`: `ContentSearch` needs it to build
  // the parameters of a find, and without it a tap there does nothing. Resources open without such
  // names.
  const search = () =>
    navigation.navigate(
      'ELearningSearch',
      tab === resourcesTab
        ? {
            searchFor: 'resources',
            searchFrom: mergeResources(resources.data),
            additionalInfo: {},
          }
        : {
            searchFor: 'topics',
            searchFrom: searched(subtopics, 'subtopic'),
            additionalInfo: {subjectName, chapterName, topic},
          },
    );
  return (
    <View style={globalStyles.page}>
      <LevelHeader
        title={subjectName}
        goBack={navigation.goBack}
        onSearch={tab !== resourcesTab || resources.data ? search : undefined}
      />
      <LevelPage
        name={topic.name}
        detail={`SubTopic ${subtopics.length}`}
        subjectName={subjectName}
        resources={resources}
        below={{
          tab: 'Subtopics',
          rows: subtopics,
          openRow: subtopic =>
            navigation.navigate(
              'SubtopicSummary',
              subtopicParams(topic, subtopic, {subjectName, chapterName}),
            ),
          selected: tab,
          onSelect: setTab,
        }}
      />
    </View>
  );
}
