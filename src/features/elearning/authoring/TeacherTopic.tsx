import {useState} from 'react';
import {View} from 'react-native';

import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {LevelHeader} from '../levels/LevelHeader';
import {LevelPage, resourcesTab} from '../levels/LevelPage';
import {subtopicParams} from '../levels/subtopicParams';
import {ElearningSubTopicDetails} from './econtentService';
import {useResourceAuthoring} from './useResourceAuthoring';
import {useLevelsBelow, useStaffResources} from './useStaffContent';

/** A topic as its teachers keep it: its resources, those of its subtopics among them, and its subtopics. */
export default function TeacherTopic({navigation, route}: ScreenProps<'TeacherTopic'>) {
  const {data: topic, subjectName, chapterName, chapterid} = route.params;
  const {id: topicid} = topic;
  const [tab, setTab] = useState(resourcesTab);
  const query = {chapterid, topicid, subtopicid: '', type: 'topic'} as const;
  const resources = useStaffResources(query);
  const authoring = useResourceAuthoring(navigation, query);
  const subtopics = useLevelsBelow(
    async () => (await ElearningSubTopicDetails(topicid)).data?.subtopic_array,
    topicid,
  );
  return (
    <View style={globalStyles.page}>
      <LevelHeader title={subjectName} goBack={navigation.goBack} />
      <LevelPage
        name={topic.name}
        detail={`SubTopic count- ${subtopics.rows.length}`}
        subjectName={subjectName}
        resources={{...resources, authoring}}
        below={{
          ...subtopics,
          tab: 'Subtopics',
          openRow: subtopic =>
            navigation.navigate(
              'TeacherSubtopicSummary',
              subtopicParams({...topic, chapter_id: chapterid}, subtopic, {
                subjectName,
                chapterName,
              }),
            ),
          editRow: ({id, name, description}) =>
            navigation.navigate('AddSubTopic', {topicid, id, name, description, isEdit: true}),
          add: {
            name: 'Add subtopic',
            onPress: () => navigation.navigate('AddSubTopic', {topicid, isEdit: false}),
          },
          selected: tab,
          onSelect: setTab,
        }}
      />
    </View>
  );
}
