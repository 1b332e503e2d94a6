import {quiz} from '@/Store/slices/quiz';
import type {AppDispatch} from '@/Store/store';

import {countOf, heldAtStart, isStatus, Status, statusAfterSave, type Held} from './paperRules';
import type {Section} from './startPaper';

export type Place = {section: number; question: number};

const {actions} = quiz;

/** The lists of the slice by what they hold: those of the shown section, and the rows of all. */
const lists = {
  answer: [actions.setQuizAnswerData, actions.setQuizAnswerMainData],
  slots: [actions.setQuizAttachmentJsonArray, actions.setQuizAttachmentJsonMainArray],
  status: [actions.setQuizQuestionStatus, actions.setQuizQuestionMainStatus],
} as const;
type Field = keyof typeof lists;
const fields = Object.keys(lists) as Field[];

/** Whether a section still takes an answer: below its limit, or as a change of one that it has. */
export const takesAnswer = (statuses: readonly Held['status'][], question: number, limit: number) =>
  countOf(statuses, Status.answered) < limit || isStatus(statuses[question], Status.answered);

/** What the phone holds of a paper, by section and question. The `quiz` slice mirrors it for the screen. */
export const holdAnswers = (
  sections: readonly Section[],
  dispatch: AppDispatch,
  kept: Record<string, Held>,
) => {
  let rows = sections.map(({questions}) =>
    questions.map((question): Held => {
      const known = kept[question.id];
      const {answer, slots, status} = known
        ? {...known, status: statusAfterSave(question, known)} // it counts as an answer already
        : heldAtStart(question);
      return {answer: answer ?? '', slots, status};
    }),
  );
  let shown = 0;
  let isMirrored = sections.length > 0;
  /** A plain paper has one section, without a limit. */
  const isGroupTest = sections.some(({limit}) => limit !== Infinity);

  const mirror = (changed: readonly Field[]) => {
    for (const field of isMirrored ? changed : []) {
      const [setRow, setRows] = lists[field] as readonly ((list: unknown) => {type: string})[];
      const valuesOf = (row: Held[] = []) => row.map(held => held[field]);
      dispatch(setRow!(valuesOf(rows[shown])));
      if (isGroupTest) {
        dispatch(setRows!(rows.map(valuesOf)));
      }
    }
  };
  mirror(fields);

  return {
    at: ({section, question}: Place): Held | undefined => rows[section]?.[question],
    put: (place: Place, change: Partial<Held>) => {
      rows = rows.map((row, section) =>
        section === place.section
          ? row.map((held, at) => (at === place.question ? {...held, ...change} : held))
          : row,
      );
      mirror(Object.keys(change) as Field[]);
    },
    isAllowed: ({section, question}: Place) =>
      takesAnswer(
        (rows[section] ?? []).map(({status}) => status),
        question,
        sections[section]?.limit ?? 0,
      ),
    show: (section: number) => {
      shown = section;
      mirror(fields);
    },
    /** From now on the slice may hold the next paper. */
    letGo: () => {
      isMirrored = false;
    },
  };
};
