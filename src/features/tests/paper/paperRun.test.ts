/*
 * Drives a whole paper through `openPaper` with the real store against a demo school started for
 * each test. Answers go in through `run`, and what became of them is read in three places: the
 * store, the state of the run and the server's own record. Faults are ordered from the server
 * beforehand and strike the saves that follow. Only the alert is mocked, so that its messages can
 * be read.
 */
import {waitFor} from '@testing-library/react-native';

import {appConfig} from '@/settings';
import {showAlert} from '@/platform/alert';
import {quiz} from '@/Store/slices/quiz';
import {school} from '@/Store/slices/school';
import {store} from '@/Store/store';

import {startDemoSchool, type DemoSchool} from '../../../../demo-school/server';
import {signIn} from '../../signin/login/signIn';
import {fetchSchools} from '../../signin/lookup/schoolService';
import {fillSlots} from './paperRules';
import {openPaper, type PaperRun} from './paperRun';
import {startSinglePaper} from './startPaper';

jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));
const alerts = () => jest.mocked(showAlert).mock.calls.map(([{message}]) => message);

let server: DemoSchool;
let run: PaperRun;

/**
 * Replaces `run`, which the helpers below read when called; the last test uses it to come back to
 * the paper.
 */
const open = async () => {
  run = openPaper(store, startSinglePaper);
  await run.begin();
};

/** The half-yearly examination: 60 questions, of which 1, 4 and 8 were answered before. */
const exam = 502;
const half = () => server.quizzes().find(({id}) => id === exam)!;
/**
 * The server's ids are the exam's number times 1000 plus the question's: question 4 is 502004.
 */
const answerOf = (number: number) => half().answers[String(exam * 1000 + number)];
const next = () => run.saveCurrentAnswer({isGoingForward: true});
/**
 * What the phone really sent, oldest first: the JSON of each save joined with the names of its
 * files.
 */
const saves = () =>
  server
    .requests()
    .filter(({path}) => path === 'api/mobile/savequizanswer')
    .map(({fields, files}) => ({
      ...(JSON.parse(String(fields.questionSaveRequest)) as Record<string, unknown>),
      files: files.map(({filename}) => filename),
    }));
/**
 * `more` sets the details, such as the status, the delay in `ms` or how many `times` it strikes.
 */
const trouble = (kind: 'cut' | 'slow' | 'status', more = {}) =>
  server.trouble({path: 'api/mobile/savequizanswer', kind, ...more});
const photo = {
  id: 0,
  name: 'a.jpg',
  type: 'image/jpeg',
  size: 3,
  uri: 'data:image/jpeg;base64,AAAA',
};

// The order counts: the server's address must be set before the school is looked up, the school
// chosen before signing in, and the quiz set before the paper opens.
beforeEach(async () => {
  jest.mocked(showAlert).mockClear();
  server = await startDemoSchool();
  appConfig.api.host = server.url;
  store.dispatch(school.actions.clearSchoolData());
  const reply = await fetchSchools({school_code: 'demo'});
  store.dispatch(school.actions.setSelectedSchool(reply!.data!.domains![0]!));
  await signIn({username: 'student', password: 'demo1234'});
  store.dispatch(quiz.actions.setQuizIdToStart(exam));
  await open();
});
// Leaving can still send an answer, so it comes before the server stops.
afterEach(async () => {
  run.leave();
  await server.stop();
});

it('each move saves the answer it leaves; a marked one goes when the paper is handed in', async () => {
  const {quizQuestionStatus, quizAttachmentJsonArray} = store.getState().quiz;
  // Questions 1 and 4 start as answered; the fourth already holds a file.
  expect(quizQuestionStatus.slice(0, 5)).toEqual([1, 4, 4, 1, 4]);
  expect(Object.keys(quizAttachmentJsonArray[3]!)).toEqual(['image_1']);

  run.answer('502001002');
  await next();
  await next();
  run.toggleMark();
  run.answer(502003000);
  await next();
  // Question 3 was marked before it was left, so its answer has stayed on the phone.
  expect(answerOf(3)).toBeUndefined();
  run.clear();
  const picked = Array.from({length: 6}, () => photo);
  // Six photos for five places: one is left over.
  const {slots, left} = fillSlots({}, picked, 5);
  expect(left).toBe(1);
  run.setFiles(slots);
  // Leaves a gap; the later slots keep their names, as the server's list shows below.
  run.removeFile('image_2');
  await next();
  expect(store.getState().quiz.quizQuestionStatus.slice(0, 5)).toEqual([1, 2, 3, 1, 4]);

  // Handing in sends the marked question 3 first. Its refusal stops the submission, and the alert
  // names the question, as it is not the one on screen.
  trouble('status', {status: 422, message: 'Too long'});
  await run.saveCurrentAnswer({isSubmit: true});
  expect(alerts().at(-1)).toBe('Question 3: Too long');
  expect(half().isSubmitted).toBe(false);
  await run.saveCurrentAnswer({isSubmit: true});
  expect(run.read().isSubmitted).toBe(true);

  expect(half().isSubmitted).toBe(true);
  expect(answerOf(1)?.optionids).toBe('502001002');
  expect(answerOf(3)?.optionids).toBe(502003000);
  expect(answerOf(4)?.option_contents).toBe('');
  expect(Object.keys(answerOf(4)!.student_attachment_object!)).toEqual([
    'image_1',
    'image_3',
    'image_4',
    'image_5',
  ]);
  // The third save belongs to question 4, because the marked question 3 sent none on the way. The
  // removed slot is reported as changed though it has no file.
  expect(saves()[2]).toMatchObject({
    questionid: '502004',
    optioncorrectids: '0',
    issubmit: false,
    files: ['image_1', 'image_3', 'image_4', 'image_5'],
    attachment_2_changed: true,
  });
});

it('a failed or refused save moves nothing and says why', async () => {
  run.answer(502001000);
  trouble('cut');
  await next();
  trouble('status', {status: 422, message: 'The test is paused'});
  await next();
  expect(run.read()).toMatchObject({question: 0, isSaving: false});
  await waitFor(() => expect(alerts()).toHaveLength(2), {timeout: 2000});
  // Sorted, so that the test does not depend on which of the two alerts appears first.
  expect(alerts().sort()).toEqual([
    expect.stringMatching(/^Failed {2}To Save Your Answer, due to Error: Cannot connect/),
    'The test is paused',
  ]);
  // With no fault left, the same answer goes through and the paper moves on.
  await next();
  expect(run.read().question).toBe(1);
  expect(answerOf(1)?.optionids).toBe(502001000);
});

it('when the time is over, the paper closes until the school has what the student last saw', async () => {
  run.toggleMark();
  run.answer(502001003);
  await next();
  run.answer(502002002);
  trouble('slow', {ms: 300});
  // Not awaited, so that the time runs out while this save is still under way.
  void next();
  trouble('cut', {times: 2});
  run.timeOver();
  // Comes after the end of the time and must not count: the store still has 502002002 further
  // down.
  run.answer(502002001);
  await waitFor(() => expect(run.read().reason).toMatch(/^Cannot connect/), {timeout: 3000});
  expect(run.read()).toMatchObject({isClosed: true, isSubmitted: false});
  run.answer(502002001);
  await run.tryAgain();
  expect(half().isSubmitted).toBe(false);

  // More time opens the paper again.
  server.changeQuiz({quizid: exam, minutes: 5});
  // Five minutes arrive as 300 seconds and open the paper, so the next answer counts again.
  await run.askForTime();
  expect(store.getState().quiz.quizDuration).toBe(300);
  expect(store.getState().quiz.quizAnswerData[1]).toBe(502002002);
  run.answer(502002000);
  run.timeOver();
  await waitFor(() => expect(run.read().isSubmitted).toBe(true));
  // The marked question 1 has reached the school too, though moving on never sent it.
  expect([1, 2].map(number => answerOf(number)?.optionids)).toEqual([502001003, 502002000]);
  // The failures above were told through `reason` on the closed paper, not by alerts.
  expect(alerts()).toEqual([]);

  // The time ends once more under "Submitted": nothing may take it away.
  trouble('status', {status: 422});
  run.timeOver();
  await waitFor(() => expect(server.requests().at(-1)!.path).toMatch(/savequiz/));
  expect(run.read().isSubmitted).toBe(true);
});

it('whoever leaves loses nothing, and finds it when the paper opens again', async () => {
  run.toggleMark();
  run.answer(502001003);
  await next();
  run.answer(502002001);
  trouble('slow', {ms: 300});
  // Leaves with question 1 only marked and question 2 not yet saved; reopening at once must show
  // both.
  run.leave();
  await open();
  expect(store.getState().quiz.quizAnswerData.slice(0, 2)).toEqual([502001003, 502002001]);

  run.answer(502001000);
  trouble('cut');
  run.leave();
  // After leaving, no page remains to show the failure, so it is told by an alert.
  await waitFor(() => expect(alerts()).toHaveLength(1), {timeout: 2000});
});
