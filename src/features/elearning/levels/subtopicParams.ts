import type {LearningSubtopic, LearningTopic} from '@/contract/elearning';
import type {ParamList} from '@/navigation/params';

/** The parameters with which a subtopic of a topic opens. */
export const subtopicParams = (
  topic: LearningTopic,
  subtopic: LearningSubtopic,
  names: {subjectName?: string; chapterName?: string},
): ParamList['SubtopicSummary'] => ({
  subjectName: names.subjectName ?? '',
  chapterName: names.chapterName ?? '',
  topicName: topic.name ?? '',
  subtopicName: subtopic.name ?? '',
  payload: {
    chapterid: topic.chapter_id ?? '',
    topicid: topic.id,
    subtopicid: subtopic.id,
    type: 'subtopic',
  },
});
