import {NotSent} from '@/components/states/failureText';
import type {QuizQuestion} from '@/contract/quiz';
import {showAlert} from '@/platform/alert';
import type {AppDispatch} from '@/Store/store';

import {expectMessage, isRefusal, quizReason} from '../quizReply';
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
import {sendParts, tellUnsent, type Part} from './parts';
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

/** What the school lacks, by the question's id; `emptied` are the slots that lost a file. */
export type KeptAnswers = Record<string, Held & {emptied: string[]}>;

/** The answers of a paper on their way to the school, which never lacks one unnoticed. */
export const openDelivery = (
  sections: readonly Section[],
  test: OpenedTest<KeptAnswers>,
  dispatch: AppDispatch,
  kept: KeptAnswers = {},
) => {
  const {taker, checkOwner} = test;
  const answers = holdAnswers(sections, dispatch, kept);
  /** What the school lacks, by question, with the slots that lost a file. */
  const unsent = new Map<QuizQuestion, Set<string>>();
  for (const question of sections.flatMap(({questions}) => questions)) {
    const known = kept[question.id];
    if (known) {
      unsent.set(question, new Set(known.emptied));
    }
  }

  const questionAt = ({section, question}: Place) => sections[section]?.questions[question];
  const isMarked = (place: Place) => isStatus(answers.at(place)?.status, Status.later);

  const unsentPlaces = () =>
    sections
      .flatMap(({questions}, section) => questions.map((_, question) => ({section, question})))
      .filter(place => unsent.has(questionAt(place)!));

  /** From here on it outlives the page, and the app. */
  const keepRest = () => {
    const rest = unsentPlaces().map((place): [string, KeptAnswers[string]] => {
      const question = questionAt(place)!;
      return [String(question.id), {...answers.at(place)!, emptied: [...unsent.get(question)!]}];
    });
    if (sections.length) {
      test.keep(rest.length ? Object.fromEntries(rest) : undefined);
    }
  };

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
    try {
      expectMessage(await sendQuizAnswer(answerForm(taker, question, held, emptied, isSubmit)));
      const now = answers.at(place)!;
      if (now.answer === held.answer && now.slots === held.slots) {
        unsent.delete(question);
      }
      answers.put(place, {status: statusAfterSave(question, now)});
    } finally {
      keepRest();
    }
  };

  /** "Question 4", or "Physics, question 4" where the numbers begin anew. */
  const nameOf = ({section, question}: Place) => {
    const {name, questions} = sections[section]!;
    return name
      ? `${name}, question ${question + 1}`
      : `Question ${questions[question]?.sequnce ?? question + 1}`;
  };
  const partAt = (place: Place): Part => [nameOf(place), () => send(place)];

  return {
    answers,
    questionAt,
    isMarked,
    send,
    keepRest,
    /** The student has changed an answer; `emptied` are the slots that lose a file. */
    change: (place: Place, held: Partial<Held>, emptied: readonly string[]) => {
      const question = questionAt(place);
      if (question) {
        unsent.set(question, new Set([...(unsent.get(question) ?? []), ...emptied]));
        answers.put(place, held);
      }
    },
    /** Before the end, for a student who goes. */
    sendRest: () => sendParts(unsentPlaces().filter(answers.isAllowed).map(partAt)),
    /**
     * Marked answers stay on the phone until here. Once the time is over, a refused one is told but
     * holds nothing up. The `last` question ends the test; without one it had no time left.
     */
    handIn: async (last: Place | undefined, isTimeOver: () => boolean) => {
      const others = unsentPlaces().filter(
        place =>
          !(last && questionAt(place) === questionAt(last)) &&
          (isMarked(place) || answers.isAllowed(place)),
      );
      const refused = await sendParts(
        others.map(partAt),
        failure => !isRefusal(failure) || !isTimeOver(),
      );
      await (last ? send(last, true) : submitOnly());
      tellUnsent(test.name(), refused);
    },
  };
};
