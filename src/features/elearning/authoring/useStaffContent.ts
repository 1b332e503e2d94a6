import {present} from '@/components/states/present';
import {useLoad} from '@/components/states/useLoad';
import {useReturn} from '@/components/states/useReturn';
import type {Id} from '@/contract/common';
import type {LearningSubtopic, ResourceQuery} from '@/contract/elearning';
import {useEmployee} from '@/Store/people';

import {fetchResources} from './econtentService';

/** The resources of the level that a staff page shows, anew after each form or page above it. */
export const useStaffResources = (query: ResourceQuery) => {
  const {currentacademicyearid} = useEmployee();
  const year = query.type === 'subtopic' ? undefined : currentacademicyearid || undefined;
  const {data: reply, ...load} = useLoad(
    () => fetchResources({...query, academicyearid: year}),
    [query.chapterid, query.topicid, query.subtopicid],
  );
  useReturn(() => void load.reload({isQuiet: true}));
  return {...load, data: reply && (reply.data ?? {})};
};

/** The same for the topics of a chapter or the subtopics of a topic. */
export const useLevelsBelow = (request: () => Promise<LearningSubtopic[] | undefined>, of: Id) => {
  const {data, ...load} = useLoad(request, [of]);
  useReturn(() => void load.reload({isQuiet: true}));
  return {rows: present(data), load};
};
