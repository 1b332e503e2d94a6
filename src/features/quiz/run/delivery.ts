import type {AttachmentSlots, QuizQuestion} from '@/contract/quiz';
import {isNewFile} from '@/lib/slots';
import {showDialog} from '@/platform/alert';
import type {AppDispatch} from '@/Store/store';

import {expectMessage, isRefusal, quizReason} from '../quizReply';
import {sendQuizAnswer} from '../quizService';
import type {ShownAnswer} from './ending';
import {holdAnswers, type Place} from './heldAnswers';
import type {OpenedTest} from './opening';
import {answerForm, isStatus, Status, statusAfterSave, type Held} from './paperRules';
import {sendParts, sendWhole, type Part} from './parts';
import {questionName, type Section} from './startPaper';

/**
 * "Error" tells a refusal at once; any other failure waits until the sheets have moved, and is left
 * out if it no longer `counts` by then.
 */
export const tellUnsaved = (failure: unknown, delay = 1000, counts = () => true) => {
  const reason = quizReason(failure);
  if (isRefusal(failure)) {
    showDialog({title: 'Error', message: reason, buttons: [{text: 'OK'}]});
  } else {
    const message = `Failed  To Save Your Answer, due to Error: ${reason}`;
    setTimeout(() => counts() && showDialog({message}), delay);
  }
};

/** What the school lacks of a question; `emptied` are the slots that lost a file. */
export type KeptAnswer = Held & {emptied: string[]};

const none: ReadonlySet<string> = new Set();

/** The answers of a paper on their way to the school, which never lacks one unnoticed. */
export const openDelivery = (
  sections: readonly Section[],
  test: OpenedTest<KeptAnswer>,
  dispatch: AppDispatch,
  kept: Record<string, KeptAnswer> = {},
) => {
  const answers = holdAnswers(sections, dispatch, kept);
  /** The questions whose answer the school lacks, with the slots that lost a file. */
  const unsent = new Map<QuizQuestion, ReadonlySet<string>>();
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
    const rest = unsentPlaces().map((place): [string, KeptAnswer] => {
      const question = questionAt(place)!;
      return [String(question.id), {...answers.at(place)!, emptied: [...unsent.get(question)!]}];
    });
    if (sections.length) {
      test.keep({answers: Object.fromEntries(rest)});
    }
  };

  const send = async (place: Place, isSubmit = false) => {
    const [question, held] = [questionAt(place), answers.at(place)];
    if (!question || !held) {
      return test.submit(); // there is no question on the screen
    }
    test.beforeSending(question, held.answer);
    keepRest();
    const emptied = unsent.get(question) ?? none;
    const form =
      (slots: AttachmentSlots, gone = none, isEnd = false) =>
      async () =>
        expectMessage(
          await sendQuizAnswer(answerForm(test.taker, question, {...held, slots}, gone, isEnd)),
        );
    // The school deletes its own file of a slot that is said to have changed.
    const unfilled = new Set([...emptied].filter(slot => !held.slots[slot]));
    const pictures = Object.entries(held.slots)
      .filter(([, file]) => isNewFile(file))
      .map(([slot, file]): Part => [slot, form({[slot]: file})]);
    try {
      const isWhole = await sendWhole(
        form(held.slots, emptied, isSubmit),
        pictures.length ? [['', form({}, unfilled)], ...pictures] : [],
      );
      if (isSubmit && !isWhole) {
        await test.submit();
      }
      const now = answers.at(place)!;
      if (now.answer === held.answer && now.slots === held.slots) {
        unsent.delete(question);
      }
      answers.put(place, {status: statusAfterSave(question, now)});
    } finally {
      keepRest();
    }
  };

  const partAt = (place: Place, isSubmit?: boolean): Part => [
    questionName(sections[place.section]!, place.question),
    () => send(place, isSubmit),
  ];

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
    sendRest: () =>
      sendParts(
        unsentPlaces()
          .filter(answers.isAllowed)
          .map(place => partAt(place)),
      ),
    /** For the end, apart from the `shown` question: marked answers stay on the phone until here. */
    parts: (shown: Place | undefined) =>
      unsentPlaces()
        .filter(place => !(shown && questionAt(place) === questionAt(shown)))
        .filter(place => isMarked(place) || answers.isAllowed(place))
        .map(place => partAt(place)),
    /** For the end, the question on the screen. */
    shown: (place: Place): ShownAnswer | undefined => {
      const question = questionAt(place);
      return question && {isUnsent: unsent.has(question), part: isEnd => partAt(place, isEnd)};
    },
  };
};
