/*
 * Pins down the rules for quiz dates, lengths, routes and reported answers. The tables pair inputs
 * with expected results, and most rows sit on a boundary or a fallback.
 */
import {quizQuestion} from '@/contract/quiz';

import {canStart, completedTime, lengthText, routeOfKind} from './quizFacts';
import {answerOf} from './result/QuestionReportCard';
import {resultTime} from './result/QuizReportCard';

// Dates are day first. The end minute counts in full: at 11:00:30 a test ending 11:00 may still
// start, at 11:01:30 no more. A window may cross midnight, and an unreadable start means no.
it.each([
  ['05-03-2026 10:00', '05-03-2026 11:00', '09:59', false],
  ['05-03-2026 10:00', '05-03-2026 11:00', '10:00', true],
  ['05-03-2026 10:00', '05-03-2026 11:00', '11:00', true],
  ['05-03-2026 10:00', '05-03-2026 11:00', '11:01', false],
  ['04-03-2026 22:00', '05-03-2026 02:00', '01:30', true],
  ['06-03-2026 10:00', '06-03-2026 11:00', '10:30', false],
  ['soon', '05-03-2026 11:00', '10:30', false],
])('a test from %s to %s starts at %s: %s', (start, end, clock, isOpen) => {
  // Without a zone the string is read as local time, so the result does not hang on where the
  // tests run.
  const record = {quizid: 1, quiz_start_date_time: start, quiz_end_date_time: end};
  expect(canStart(record, new Date(`2026-03-05T${clock}:30`))).toBe(isOpen);
});

it('writes times and lengths', () => {
  expect([90, 45, 600, 0, 1439].map(lengthText)).toEqual([
    '01h 30m',
    '00h 45m',
    '10h 00m',
    '00h 00m',
    '23h 59m',
  ]);
  expect(completedTime('05-03-2026 10:30')).toBe('05 Mar 2026, 10:30');
  expect(resultTime('05-03-2026 09:05')).toBe('05 Mar, 2026   09:05 AM');
});

it.each([
  [true, true, true, 'QuizUploadPic'],
  [false, true, true, 'GroupQuizView'],
  [false, false, true, 'ConsolidateQuizView'],
  [false, false, false, 'QuizQuestionView'],
])('proctored %s, by groups %s, in one page %s: %s', (...flags) => {
  // The first true flag wins, in the order proctored, groups, one page; with none set the plain
  // view remains.
  const [isLiveProctoring, quizIsGroupView, quizIsConsolidatedView, route] = flags;
  const kind = {isLiveProctoring, quizIsGroupView, quizIsConsolidatedView};
  expect(routeOfKind(kind)).toBe(route);
});

/**
 * Ids mix strings and numbers on purpose: option '7' must match the answer 7.
 */
const choice = {id: 1, questiontypeid: '2', optionlist: [{id: '7', option_value: '<p>Koel</p>'}]};
const written = {id: 2, questiontypeid: 1, solution_content: '<p>Light</p>'};

// A choice without a matching option gives 'NA'. Typed words come back as text, so 'a<b' is not
// taken for markup, while an empty written answer falls back to the solution's html.
it.each([
  [{...choice, studentQuizQuestionAnswer: {optionids: 7}}, {html: '<p>Koel</p>'}],
  [{...choice, studentQuizQuestionAnswer: {optionids: 8}}, {html: 'NA'}],
  [{...choice, studentQuizQuestionAnswer: null}, {html: 'NA'}],
  [{...written, studentQuizQuestionAnswer: {option_contents: 'a<b'}}, {text: 'a<b'}],
  [{...written, studentQuizQuestionAnswer: {option_contents: ''}}, {html: '<p>Light</p>'}],
])('the report names the answer of %j', (question, answer) => {
  expect(answerOf(quizQuestion(question)!)).toEqual(answer);
});
