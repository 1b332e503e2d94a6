import type {Id} from '@/contract/common';
import type {FeedbackAnswers, FeedbackQuestionRecord, FeedbackRecord} from '@/contract/feedback';
import {isTextOf} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';

/** What a question asks for; a type outside the table takes no answer. */
export type AnswerKind = 'text' | 'one' | 'several';
const kinds: Record<Id, AnswerKind | undefined> = {1: 'text', 2: 'one', 3: 'several'};
export const kindOf = ({question_type = ''}: FeedbackQuestionRecord) => kinds[question_type];

/** An answer while it is given: a text, or the ids of the chosen ones in the order of the choices. */
export type Answer = {text: string; chosen: readonly Id[]};

/** The answer that a question came with. What it no longer offers is no longer chosen. */
export const storedAnswer = (question: FeedbackQuestionRecord): Answer => {
  const answer = String(question.answer ?? '');
  const ids = answer.split(',').map(id => id.trim());
  const chosen = (question.choice_array ?? [])
    .map(({id}) => id)
    .filter(id => ids.some(one => sameId(one, id)));
  return kindOf(question) === 'text' ? {text: answer, chosen: []} : {text: '', chosen};
};

/** The choices after a tap on one of them. */
export const withChoice = (question: FeedbackQuestionRecord, {chosen}: Answer, id: Id): Answer => {
  const isChosen = (one: Id) => chosen.some(other => sameId(one, other));
  const isNow = (one: Id) => (sameId(one, id) ? !isChosen(one) : isChosen(one));
  const ids = (question.choice_array ?? []).map(choice => choice.id);
  return {text: '', chosen: kindOf(question) === 'one' ? [id] : ids.filter(isNow)};
};

/** The answers that were saved, by the place of their question; a skipped one has none. */
export type SavedAnswers = Readonly<Record<number, Answer | undefined>>;

type Ids = Pick<FeedbackAnswers, 'studentprofileid' | 'feedbackid' | 'questiontemplateid'>;

export const answersBody = (
  {studentprofileid, feedbackid, questiontemplateid}: Ids,
  questions: readonly FeedbackQuestionRecord[],
  saved: SavedAnswers,
): FeedbackAnswers => {
  const body: FeedbackAnswers = {studentprofileid, feedbackid, questiontemplateid};
  questions.forEach((question, place) => {
    const answer = saved[place];
    const kind = kindOf(question);
    if (!answer || !kind) {
      return;
    }
    const {text, chosen} = answer;
    if (kind === 'text') {
      body[`answer_${question.id}`] = text;
    } else {
      const [one] = chosen;
      body[`choicegroupid_${question.id}`] =
        kind === 'several' ? chosen.join(',') : one === undefined ? null : Number(one);
    }
  });
  return body;
};

/** Whether a questionnaire of the submitted ones holds the answers that were sent. */
export const holdsAnswers = ({id, question_array}: FeedbackRecord, sent: FeedbackAnswers) => {
  const questions = question_array ?? [];
  const held = answersBody(sent, questions, questions.map(storedAnswer));
  return (
    sameId(id, sent.feedbackid) &&
    Object.entries(sent).every(([name, value]) =>
      isTextOf(String(held[name as `answer_${string}`]), String(value)),
    )
  );
};
