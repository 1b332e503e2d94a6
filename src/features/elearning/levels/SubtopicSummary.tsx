/*
 * Shows the resources of one subtopic, with no rows below and no search in its header. The names
 * and the query arrive ready in the route's parameters, as `subtopicParams` builds them, so
 * `payload` goes to `useResources` unchanged.
 */
import {View} from 'react-native';

import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {LevelHeader} from './LevelHeader';
import {LevelPage} from './LevelPage';
import {useResources} from './useResources';

/** A subtopic: its resources. */
export default function SubtopicSummary({navigation, route}: ScreenProps<'SubtopicSummary'>) {
  const {subjectName, chapterName, topicName, subtopicName, payload} = route.params;
  return (
    <View style={globalStyles.page}>
      <LevelHeader title={chapterName} goBack={navigation.goBack} />
      <LevelPage
        name={topicName}
        detail={subtopicName}
        subjectName={subjectName}
        resources={useResources(payload)}
      />
    </View>
  );
}
