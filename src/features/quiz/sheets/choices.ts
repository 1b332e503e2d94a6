import type {Id} from '@/contract/common';
import type {QuizQuestion} from '@/contract/quiz';
import {quiz} from '@/Store/slices/quiz';

import {expectMessage, isRefusal} from '../quizReply';
import {saveQuizAnswer} from '../quizService';
import {tellUnsaved} from '../run/delivery';
import {observable} from '../run/observable';
import type {AppStore, OpenedTest} from '../run/opening';
import {answerFields, requestPart} from '../run/paperRules';
import type {Part} from '../run/parts';
import {isOpen} from '../run/phase';

/** `before` is what the page goes back to if the school refuses the option. */
type Choice = {question: QuizQuestion; position: number; option: Id; before: Id};

export type KeptChoice = Pick<Choice, 'option' | 'before'>;

/**
 * The chosen options of a paper on one page. Each is saved at once; one without an answer stays
 * chosen, and belongs to what the end of the test sends.
 */
export const openChoices = (
  {getState, dispatch}: AppStore,
  {
    taker,
    inTurn,
    beforeSending,
    phase,
  }: Pick<OpenedTest, 'taker' | 'inTurn' | 'beforeSending' | 'phase'>,
  isResting: () => boolean,
  onChange: () => void,
) => {
  /** Apart from the rest of the page: a tap renders its own question only. */
  const {read, set, subscribe} = observable<{saving: readonly Id[]; unsent: readonly Id[]}>({
    saving: [],
    unsent: [],
  });
  const unsent = new Map<Id, Choice>();
  /** Those on their way, which an app that is closed meanwhile would lose. */
  const sending = new Map<Id, Choice>();

  const shown = () => getState().quiz.quizAnswerData;
  const show = (position: number, option: Id) => {
    if (!phase().hasLeft) {
      const next = shown().map((old, at) => (at === position ? option : old));
      dispatch(quiz.actions.setQuizAnswerData(next));
    }
  };

  const send = async (choice: Choice) => {
    const {question, position, option} = choice;
    try {
      beforeSending(question, option);
      onChange();
      const fields = answerFields(taker, question, option, false);
      expectMessage(await saveQuizAnswer([requestPart(fields)]));
      unsent.delete(question.id);
      show(position, option);
    } catch (failure) {
      // Where the student can't choose anew, the end tries it again.
      if (!isRefusal(failure) || !isOpen(phase())) {
        unsent.set(question.id, choice);
        show(position, option);
      } else if (unsent.get(question.id)?.option === option) {
        unsent.delete(question.id);
        show(position, choice.before);
      }
      throw failure;
    } finally {
      sending.delete(question.id);
      set({unsent: [...unsent.keys()]});
      onChange();
    }
  };

  return {
    read,
    subscribe,
    choose: async (question: QuizQuestion, position: number, option: Id) => {
      const {id} = question;
      if (isResting() || read().saving.includes(id)) {
        return;
      }
      set({saving: [...read().saving, id]});
      const before = unsent.get(id)?.before ?? shown()[position] ?? '';
      const choice = {question, position, option, before};
      sending.set(id, choice);
      onChange();
      try {
        await inTurn(() => send(choice));
      } catch (failure) {
        // The end sends an option without an answer again: it is no news any more.
        tellUnsaved(failure, undefined, () => isRefusal(failure) || !isResting());
      }
      set({saving: read().saving.filter(each => each !== id)});
    },
    /** What the school lacks. */
    rest: () =>
      [...unsent.values()].map((choice): Part => [
        `Question ${choice.position + 1}`,
        () => send(choice),
      ]),
    /** What the school may lack, by the question's id. */
    kept: (): Record<string, KeptChoice> =>
      Object.fromEntries(
        [...unsent.values(), ...sending.values()].map(({question, option, before}) => [
          question.id,
          {option, before},
        ]),
      ),
    putBack: (questions: readonly QuizQuestion[], kept: Record<string, KeptChoice>) => {
      questions.forEach((question, position) => {
        const choice = kept[question.id];
        if (choice) {
          unsent.set(question.id, {question, position, ...choice});
          show(position, choice.option);
        }
      });
      set({unsent: [...unsent.keys()]});
    },
  };
};
