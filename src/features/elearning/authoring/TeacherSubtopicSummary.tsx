import {View} from 'react-native';

import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {LevelHeader} from '../levels/LevelHeader';
import {LevelPage} from '../levels/LevelPage';
import {useResourceAuthoring} from './useResourceAuthoring';
import {useStaffResources} from './useStaffContent';

/** A subtopic as its teachers keep it: its resources. */
export default function TeacherSubtopicSummary({
  navigation,
  route,
}: ScreenProps<'TeacherSubtopicSummary'>) {
  const {subjectName, chapterName, topicName, subtopicName, payload} = route.params;
  const resources = useStaffResources(payload);
  const authoring = useResourceAuthoring(navigation, payload);
  return (
    <View style={globalStyles.page}>
      <LevelHeader title={chapterName} goBack={navigation.goBack} />
      <LevelPage
        name={topicName}
        detail={subtopicName}
        subjectName={subjectName}
        resources={{...resources, authoring}}
      />
    </View>
  );
}
