import type {ScreenProps} from '@/navigation/params';

import {StaffLevel} from './StaffLevel';

/** A subtopic: its resources. */
export default function TeacherSubtopicSummary({
  navigation,
  route,
}: ScreenProps<'TeacherSubtopicSummary'>) {
  const {subjectName, chapterName, topicName, subtopicName, payload} = route.params;
  return (
    <StaffLevel
      navigation={navigation}
      title={chapterName}
      name={topicName}
      detail={subtopicName}
      subjectName={subjectName}
      query={payload}
    />
  );
}
