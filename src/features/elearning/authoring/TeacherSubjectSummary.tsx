import {useState} from 'react';
import {View} from 'react-native';

import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {LevelHeader} from '../levels/LevelHeader';
import {LevelPage, resourcesTab} from '../levels/LevelPage';
import {ElearningTopicDetails} from './econtentService';
import {useResourceAuthoring} from './useResourceAuthoring';
import {useLevelsBelow, useStaffResources} from './useStaffContent';

/** A chapter as its teachers keep it: its resources and its topics. */
export default function TeacherSubjectSummary({
  navigation,
  route,
}: ScreenProps<'TeacherSubjectSummary'>) {
  const {data: chapter, subjectName} = route.params;
  const {id: chapterid, name: chapterName} = chapter;
  const [tab, setTab] = useState(resourcesTab);
  const query = {chapterid, topicid: '', subtopicid: '', type: 'chapter'} as const;
  const resources = useStaffResources(query);
  const authoring = useResourceAuthoring(navigation, query);
  const topics = useLevelsBelow(
    async () => (await ElearningTopicDetails(chapterid)).data?.topic_array,
    chapterid,
  );
  return (
    <View style={globalStyles.page}>
      <LevelHeader title={subjectName} goBack={navigation.goBack} />
      <LevelPage
        name={chapterName}
        detail={`Topic count- ${topics.rows.length}`}
        subjectName={subjectName}
        resources={{...resources, authoring}}
        below={{
          ...topics,
          tab: 'Topics',
          openRow: topic =>
            navigation.navigate('TeacherTopic', {data: topic, subjectName, chapterName, chapterid}),
          editRow: ({id, name, description}) =>
            navigation.navigate('AddTopic', {chapterid, id, name, description, isEdit: true}),
          add: {
            name: 'Add topic',
            onPress: () => navigation.navigate('AddTopic', {chapterid, isEdit: false}),
          },
          selected: tab,
          onSelect: setTab,
        }}
      />
    </View>
  );
}
