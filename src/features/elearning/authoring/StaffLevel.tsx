import {useState} from 'react';
import {View} from 'react-native';

import {useLoad} from '@/components/states/useLoad';
import {useReloadOnReturn, useTellBelow} from '@/components/states/useReturn';
import type {Id} from '@/contract/common';
import type {LearningSubtopic, ResourceQuery} from '@/contract/elearning';
import type {AppNavigation} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {globalStyles} from '@/styling/shared';

import {LevelHeader} from '../levels/LevelHeader';
import {
  LevelPage,
  resourcesTab,
  type LevelHeadingProps,
  type LevelsBelow,
} from '../levels/LevelPage';
import {fetchResources} from './econtentService';
import {useResourceAuthoring} from './useResourceAuthoring';

/** The topics of a chapter or the subtopics of a topic, anew after each form or page above the list. */
export const useLevelsBelow = (request: () => Promise<LearningSubtopic[] | undefined>, of: Id) => {
  const {data, ...load} = useLoad(request, [of]);
  useReloadOnReturn(load);
  const rows = data ?? [];
  // Before an answer, and after a failure, nobody knows how many there are.
  const isCounted = rows.length > 0 || !(load.busy || load.failure);
  return {rows, load: {...load, busyTitle: 'Loading...'}, count: isCounted ? rows.length : ''};
};

/** The resources of a level. The page beneath also lists those of the levels below its own. */
const useStaffResources = (query: ResourceQuery) => {
  const {currentacademicyearid} = useEmployee();
  const {data: reply, ...load} = useLoad(
    () => fetchResources(query, currentacademicyearid),
    [query.chapterid, query.topicid, query.subtopicid],
  );
  useReloadOnReturn(load, {onSent: useTellBelow()});
  return {...load, busyTitle: 'Loading...', data: reply && (reply.data ?? {})};
};

type Props = LevelHeadingProps & {
  navigation: AppNavigation;
  title: string;
  query: ResourceQuery;
  below?: LevelsBelow<LearningSubtopic>;
};

/** A chapter, topic or subtopic as its teachers keep it. */
export const StaffLevel = ({navigation, title, query, below, ...heading}: Props) => {
  const [selected, onSelect] = useState(resourcesTab);
  const resources = useStaffResources(query);
  const authoring = useResourceAuthoring(navigation, query);
  return (
    <View style={globalStyles.page}>
      <LevelHeader title={title} goBack={navigation.goBack} />
      <LevelPage
        {...heading}
        resources={{...resources, authoring}}
        below={below && {...below, selected, onSelect}}
      />
    </View>
  );
};
