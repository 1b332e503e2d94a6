import {useLoad} from '@/components/states/useLoad';
import type {ResourceQuery} from '@/contract/elearning';

import {fetchResources} from '../elearningService';

/** The resources of the level that a page shows, and of no other. */
export const useResources = (query: ResourceQuery) => {
  const {data: reply, ...load} = useLoad(
    () => fetchResources(query),
    [query.chapterid, query.topicid, query.subtopicid],
  );
  return {...load, data: reply && (reply.data ?? {})};
};
