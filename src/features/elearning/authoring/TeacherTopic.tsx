import type {EcontentSubtopic} from '@/contract/elearning';
import type {ScreenProps} from '@/navigation/params';

import {subtopicParams} from '../levels/subtopicParams';
import {ElearningSubTopicDetails} from './econtentService';
import {StaffLevel, useLevelsBelow} from './StaffLevel';

/** A topic: its resources, those of its subtopics among them, and its subtopics. */
export default function TeacherTopic({navigation, route}: ScreenProps<'TeacherTopic'>) {
  const {data: topic, subjectName, chapterName, chapterid} = route.params;
  const {id: topicid} = topic;
  const {count, ...subtopics} = useLevelsBelow(
    async () => (await ElearningSubTopicDetails(topicid)).data?.subtopic_array,
    topicid,
  );
  const openSubtopic = (subtopic: EcontentSubtopic) => {
    const from = {...topic, chapter_id: chapterid};
    navigation.navigate(
      'TeacherSubtopicSummary',
      subtopicParams(from, subtopic, {subjectName, chapterName}),
    );
  };
  return (
    <StaffLevel
      navigation={navigation}
      title={subjectName}
      name={topic.name}
      detail={`SubTopic count- ${count}`}
      subjectName={subjectName}
      query={{chapterid, topicid, subtopicid: '', type: 'topic'}}
      below={{
        ...subtopics,
        tab: 'Subtopics',
        openRow: openSubtopic,
        editRow: ({id, name, description}) =>
          navigation.navigate('AddSubTopic', {topicid, id, name, description, isEdit: true}),
        add: {
          name: 'Add subtopic',
          onPress: () => navigation.navigate('AddSubTopic', {topicid, isEdit: false}),
        },
      }}
    />
  );
}
