import type {ScreenProps} from '@/navigation/params';

import {ElearningTopicDetails} from './econtentService';
import {StaffLevel, useLevelsBelow} from './StaffLevel';

/** A chapter: its resources and its topics. */
export default function TeacherSubjectSummary({
  navigation,
  route,
}: ScreenProps<'TeacherSubjectSummary'>) {
  const {data: chapter, subjectName} = route.params;
  const {id: chapterid, name: chapterName} = chapter;
  const {count, ...topics} = useLevelsBelow(
    async () => (await ElearningTopicDetails(chapterid)).data?.topic_array,
    chapterid,
  );
  return (
    <StaffLevel
      navigation={navigation}
      title={subjectName}
      name={chapterName}
      detail={`Topic count- ${count}`}
      subjectName={subjectName}
      query={{chapterid, topicid: '', subtopicid: '', type: 'chapter'}}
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
      }}
    />
  );
}
