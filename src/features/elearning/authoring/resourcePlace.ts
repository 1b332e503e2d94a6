import type {Id} from '@/contract/common';
import type {LearningResource, NamedResource, ResourceQuery} from '@/contract/elearning';

/** A film is changed only on the page of its own level; a topic's page also changes the rest of its subtopics. */
export const mayEdit = (
  {type, topic_id, sub_topic_id}: Pick<NamedResource, 'type' | 'topic_id' | 'sub_topic_id'>,
  level: ResourceQuery['type'],
) =>
  type !== 'video' ||
  (Boolean(topic_id) === (level !== 'chapter') && Boolean(sub_topic_id) === (level === 'subtopic'));

/** Where a save leaves a resource: one that exists stays in its place, whatever page it is changed on. */
export const placeOf = (
  page: {topicid: Id; subtopic: Id},
  {topic_id, sub_topic_id}: Pick<LearningResource, 'topic_id' | 'sub_topic_id'> = {},
) => ({topicid: topic_id ?? page.topicid, subtopicid: sub_topic_id ?? page.subtopic});
