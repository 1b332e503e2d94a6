import {NotSent} from '@/components/states/failureText';
import type {QuizQuestion} from '@/contract/quiz';
import {showAlert} from '@/platform/alert';
import type {AppDispatch} from '@/Store/store';

import {expectMessage, quizReason} from '../quizReply';
import {saveQuizAnswer, sendQuizAnswer} from '../quizService';
import {holdAnswers, type Place} from './heldAnswers';
import type {OpenedTest} from './opening';
import {
  answerForm,
  isStatus,
  Status,
  statusAfterSave,
  submitOnlyForm,
  type Held,
} from './paperRules';
import type {Section} from './startPaper';

/**
 * "Error" tells a refusal at once; any other failure waits until the sheets have moved, and is left
 * out if it no longer `counts` by then.
 */
export const tellUnsaved = (failure: unknown, delay = 1000, counts = () => true) => {
  const reason = quizReason(failure);
  if (failure instanceof NotSent) {
    showAlert({title: 'Error', message: reason, buttons: [{text: 'OK'}]});
  } else {
    const message = `Failed  To Save Your Answer, due to Error: ${reason}`;
    setTimeout(() => counts() && showAlert({message}), delay);
  }
};

/** The answers of a paper on their way to the school, which never lacks one unnoticed. */
export const openDelivery = (
  sections: readonly Section[],
  {taker, checkOwner}: OpenedTest,
  dispatch: AppDispatch,
) => {
  const answers = holdAnswers(sections, dispatch);
  /** What the school lacks, by question, with the slots that lost a file. */
  const unsent = new Map<QuizQuestion, Set<string>>();

  const questionAt = ({section, question}: Place) => sections[section]?.questions[question];
  const isMarked = (place: Place) => isStatus(answers.at(place)?.status, Status.later);

  const submitOnly = async () => {
    checkOwner();
    await saveQuizAnswer(submitOnlyForm(taker));
  };

  const send = async (place: Place, isSubmit = false) => {
    const [question, held] = [questionAt(place), answers.at(place)];
    if (!question || !held) {
      return submitOnly(); // there is no question on the screen
    }
    checkOwner();
    const emptied = unsent.get(question) ?? new Set();
    expectMessage(await sendQuizAnswer(answerForm(taker, question, held, emptied, isSubmit)));
    const now = answers.at(place)!;
    if (now.answer === held.answer && now.slots === held.slots) {
      unsent.delete(question);
    }
    answers.put(place, {status: statusAfterSave(question, now)});
  };

  const unsentPlaces = () =>
    sections
      .flatMap(({questions}, section) => questions.map((_, question) => ({section, question})))
      .filter(place => unsent.has(questionAt(place)!));

  /** "Question 4", or "Physics, question 4" where the numbers begin anew. */
  const nameOf = ({section, question}: Place) => {
    const {name, questions} = sections[section]!;
    return name
      ? `${name}, question ${question + 1}`
      : `Question ${questions[question]?.sequnce ?? question + 1}`;
  };

  return {
    answers,
    questionAt,
    isMarked,
    send,
    submitOnly,
    /** The student has changed an answer; `emptied` are the slots that lose a file. */
    change: (place: Place, held: Partial<Held>, emptied: readonly string[]) => {
      const question = questionAt(place);
      if (question) {
        unsent.set(question, new Set([...(unsent.get(question) ?? []), ...emptied]));
        answers.put(place, held);
      }
    },
    /** Before the end, for a student who goes: an answer that fails holds up no other. */
    sendRest: async () => {
      const refusals: string[] = [];
      let lost: unknown;
      for (const place of unsentPlaces().filter(answers.isAllowed)) {
        checkOwner();
        try {
          await send(place);
        } catch (failure) {
          if (failure instanceof NotSent) {
            refusals.push(`${nameOf(place)}: ${failure.message}`);
          } else {
            lost = failure;
          }
        }
      }
      if (lost || refusals.length) {
        throw lost ?? new NotSent(refusals.join('\n'));
      }
    },
    /**
     * Marked answers stay on the phone until here. Once the time is over, a refused one is told but
     * holds nothing up. The `last` question ends the test.
     */
    handIn: async (last: Place, isTimeOver: () => boolean) => {
      const refusals: string[] = [];
      const others = unsentPlaces().filter(
        place =>
          questionAt(place) !== questionAt(last) && (isMarked(place) || answers.isAllowed(place)),
      );
      for (const place of others) {
        try {
          await send(place);
        } catch (failure) {
          if (!(failure instanceof NotSent)) {
            throw failure;
          }
          refusals.push(`${nameOf(place)}: ${failure.message}`);
          if (!isTimeOver()) {
            throw new NotSent(refusals[0]);
          }
        }
      }
      await send(last, true);
      if (refusals.length) {
        tellUnsaved(new NotSent(refusals.join('\n')));
      }
    },
  };
};
