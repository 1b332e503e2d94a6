/*
 * Checks the way of an answer from the stored string to the request body and back. One question of
 * each kind, and one of a kind outside the table, go through reading, a tap on a choice, building
 * the body and finding it again among the submitted questionnaires.
 */
import type {FeedbackQuestionRecord} from '@/contract/feedback';

import {answersBody, holdsAnswers, storedAnswer, withChoice} from './answers';

const choice_array = [3, 5, 7].map(id => ({id, name: `Choice ${id}`}));
const text: FeedbackQuestionRecord = {id: 1, question_type: 1, answer: 'Fine, 5 of 7'};
/**
 * Id and type are strings here and numbers elsewhere; the lookup in `kinds` and `sameId` have to
 * take both.
 */
const one: FeedbackQuestionRecord = {id: '2', question_type: '2', answer: '7', choice_array};
/**
 * The space before 3 is trimmed, 99 is not on offer and drops out, and the order follows the
 * choices: [3, 7].
 */
const several: FeedbackQuestionRecord = {id: 3, question_type: 3, answer: '7, 3,99', choice_array};
const unknown: FeedbackQuestionRecord = {id: 4, question_type: 4, choice_array};

test.each([
  ['a text', text, {text: 'Fine, 5 of 7', chosen: []}],
  ['one choice', one, {text: '', chosen: [7]}],
  ['several, one of them gone', several, {text: '', chosen: [3, 7]}],
  ['nothing yet', {...several, answer: undefined}, {text: '', chosen: []}],
])('reads the stored answer: %s', (_, question, expected) => {
  expect(storedAnswer(question)).toEqual(expected);
});

const ids = {studentprofileid: 50, feedbackid: 6, questiontemplateid: 4};
const questions = [text, one, several, unknown];
const none = {text: '', chosen: []};

test('sends each saved answer once, in the order of the questions', () => {
  // The keys are places in `questions`, not question ids. A tap on 5 replaces the 7 of `one`, but
  // joins 3 and 7 of `several`.
  const saved = {
    2: withChoice(several, storedAnswer(several), 5),
    1: withChoice(one, storedAnswer(one), 5),
    0: storedAnswer(text),
    3: none,
  };
  // Entries are compared because `toEqual` on objects ignores the order of keys.
  expect(Object.entries(answersBody(ids, questions, saved))).toEqual([
    ...Object.entries(ids),
    ['answer_1', 'Fine, 5 of 7'],
    ['choicegroupid_2', 5],
    ['choicegroupid_3', '3,5,7'],
  ]);
});

test('tells an empty answer from a skipped question', () => {
  // Saved without a choice, a single choice sends null and a multiple one an empty string; a
  // skipped question has no key.
  expect(answersBody(ids, questions, {1: none, 2: none})).toEqual({
    ...ids,
    choicegroupid_2: null,
    choicegroupid_3: '',
  });
  expect(answersBody(ids, questions, {})).toEqual(ids);
});

test('finds among the submitted ones what was sent, not what somebody else has answered', () => {
  const sent = answersBody(ids, questions, [storedAnswer(text), none, storedAnswer(several)]);
  const unchosen = {...one, answer: undefined};
  const holds = (id: number, ...question_array: FeedbackQuestionRecord[]) =>
    holdsAnswers({id, question_array}, sent);
  expect(holds(6, text, unchosen, several)).toBe(true);
  // The stored 7 of `one` stands against the null that was sent.
  expect(holds(6, text, one, several)).toBe(false);
  expect(holds(7, text, unchosen, several)).toBe(false);
});
