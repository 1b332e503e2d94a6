import {useLoad} from '@/components/states/useLoad';
import type {LearningChapter, LearningSubject} from '@/contract/elearning';
import {useAppSelector} from '@/Store/hooks';

import {fetchChapter} from '../elearningService';

/** The chapters of a subject, and of no other; none while no subject is chosen. */
export const useChapters = (subject: LearningSubject | undefined) => {
  const {data: reply, ...load} = useLoad(
    async () => subject && fetchChapter(subject.id, subject.classid ?? ''),
    [subject?.id, subject?.classid],
  );
  return {...load, chapters: reply && (reply.data?.chapterlist ?? [])};
};

/** "12 Chapters": what the server counted, else how many there are once they are loaded. */
export const useChapterCountText = (
  subject: LearningSubject,
  chapters?: readonly LearningChapter[],
) => {
  const counted = useAppSelector(state => state.eLearning.chapterCount[subject.id]);
  return `${counted ?? chapters?.length ?? 0} Chapters`;
};
