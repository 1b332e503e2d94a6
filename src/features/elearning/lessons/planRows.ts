import type {LessonPlanChapter, LessonPlanTopic} from '@/contract/lessons';

/** A chapter of a plan, or a topic of one that is unfolded; `place` is the chapter's. */
export type PlanRow = {id: string; place: number} & (
  {chapter: LessonPlanChapter; isOpen: boolean} | {topic: LessonPlanTopic; isLast: boolean}
);

/** The topics are rows of the list themselves, since a chapter may have hundreds. */
export const planRows = (
  chapters: readonly LessonPlanChapter[] | undefined,
  unfolded: readonly number[],
): PlanRow[] =>
  (chapters ?? []).flatMap((chapter, place) => {
    const isOpen = unfolded.includes(place);
    const topics = isOpen ? (chapter.topic_array ?? []) : [];
    return [
      {id: String(place), place, chapter, isOpen},
      ...topics.map((topic, at) => ({
        id: `${place}.${at}`,
        place,
        topic,
        isLast: at === topics.length - 1,
      })),
    ];
  });
