import {waitFor} from '@testing-library/react-native';

import {fillSlots} from '@/lib/slots';
import {showDialog} from '@/platform/alert';
import {apiClient} from '@/services/http/apiClient';
import {appConfig} from '@/settings';
import {quiz} from '@/Store/slices/quiz';
import {school} from '@/Store/slices/school';
import {store} from '@/Store/store';

import {startDemoSchool, type DemoSchool} from '../../../demo-school/server';
import {signIn} from '../signin/login/signIn';
import {fetchSchools} from '../signin/lookup/schoolService';
import {openPaper, type PaperKind, type PaperRun} from './paper/paperRun';
import {openSheets} from './sheets/sheetsRun';
import {openWatched} from './watched/watchedRun';
import {openWatchedSheets} from './watched/watchedSheetsRun';

jest.mock('@/platform/alert', () => ({showDialog: jest.fn()}));
const alerts = () => jest.mocked(showDialog).mock.calls.map(([{message}]) => message);

let server: DemoSchool;
/** What the test has opened; it is left in the end. */
let opened: {leave: () => void};

const testAt = (id: number) => server.quizzes().find(quiz => quiz.id === id)!;
const answerTo = (id: number, number: number) => testAt(id).answers[String(id * 1000 + number)];
const slice = () => store.getState().quiz;

const openPlain = async (kind: PaperKind = 'plain') => {
  const run = openPaper(store, kind);
  opened = run;
  await run.begin();
  return run;
};
const choose = (id: number) => store.dispatch(quiz.actions.setQuizIdToStart(id));

const nextOf = (run: PaperRun) => () => run.saveCurrentAnswer({isGoingForward: true});

/** The half-yearly examination: 60 questions, of which 1, 4 and 8 were answered before. */
const exam = 502;
const answerOf = (number: number) => answerTo(exam, number);
const answerPath = 'api/mobile/savequizanswer';
const sheetPath = 'api/mobile/saveconsolidatequizanswer';
const saves = () =>
  server
    .requests()
    .filter(({path}) => path === answerPath)
    .map(({fields, files}) => ({
      ...(JSON.parse(String(fields.questionSaveRequest)) as Record<string, unknown>),
      files: files.map(({filename}) => filename),
    }));
const trouble = (kind: 'cut' | 'lost' | 'slow' | 'status', more = {}) =>
  server.trouble({path: answerPath, kind, ...more});
const photo = {
  id: 0,
  name: 'a.jpg',
  type: 'image/jpeg',
  size: 3,
  uri: 'data:image/jpeg;base64,AAAA',
};

beforeEach(async () => {
  jest.mocked(showDialog).mockClear();
  server = await startDemoSchool();
  appConfig.api.host = server.url;
  store.dispatch(school.actions.clearSchoolData());
  const reply = await fetchSchools({school_code: 'demo'});
  store.dispatch(school.actions.setSelectedSchool(reply!.data!.domains![0]!));
  await signIn({username: 'student', password: 'demo1234'});
  choose(exam);
});
afterEach(async () => {
  opened.leave();
  await server.stop();
});

it('each move saves the answer it leaves; a marked one goes when the paper is handed in', async () => {
  const run = await openPlain();
  const next = nextOf(run);
  const {quizQuestionStatus, quizAttachmentJsonArray} = slice();
  expect(quizQuestionStatus.slice(0, 5)).toEqual([1, 4, 4, 1, 4]);
  expect(Object.keys(quizAttachmentJsonArray[3]!)).toEqual(['image_1']);

  run.answer('502001002');
  await next();
  await next();
  run.toggleMark();
  run.answer(502003000);
  await next();
  expect(answerOf(3)).toBeUndefined();
  run.clear();
  const picked = Array.from({length: 6}, () => photo);
  const {slots, left} = fillSlots({}, picked, 5);
  expect(left).toBe(1);
  run.setFiles(slots);
  run.removeFile('image_2');
  await next();
  expect(slice().quizQuestionStatus.slice(0, 5)).toEqual([1, 2, 3, 1, 4]);

  trouble('status', {status: 422, message: 'Too long'});
  await run.saveCurrentAnswer({isSubmit: true});
  expect(alerts().at(-1)).toBe('Question 3: Too long');
  expect(testAt(exam).isSubmitted).toBe(false);
  await run.saveCurrentAnswer({isSubmit: true});
  expect(run.read().isSubmitted).toBe(true);

  expect(testAt(exam).isSubmitted).toBe(true);
  expect(answerOf(1)?.optionids).toBe('502001002');
  expect(answerOf(3)?.optionids).toBe(502003000);
  expect(answerOf(4)?.option_contents).toBe('');
  expect(Object.keys(answerOf(4)!.student_attachment_object!)).toEqual([
    'image_1',
    'image_3',
    'image_4',
    'image_5',
  ]);
  expect(saves()[2]).toMatchObject({
    questionid: '502004',
    optioncorrectids: '0',
    issubmit: false,
    files: ['image_1', 'image_3', 'image_4', 'image_5'],
    attachment_2_changed: true,
  });
});

it('a failed or refused save moves nothing and says why', async () => {
  const run = await openPlain();
  const next = nextOf(run);
  run.answer(502001000);
  trouble('cut');
  await next();
  trouble('status', {status: 422, message: 'The test is paused'});
  await next();
  expect(run.read()).toMatchObject({question: 0, isSaving: false});
  await waitFor(() => expect(alerts()).toHaveLength(2), {timeout: 2000});
  expect(alerts().sort()).toEqual([
    expect.stringMatching(/^Failed {2}To Save Your Answer, due to Error: Cannot connect/),
    'The test is paused',
  ]);
  await next();
  expect(run.read().question).toBe(1);
  expect(answerOf(1)?.optionids).toBe(502001000);
});

it('when the time is over, the paper closes until the school has what the student last saw', async () => {
  const run = await openPlain();
  const next = nextOf(run);
  run.toggleMark();
  run.answer(502001003);
  await next();
  run.answer(502002002);
  trouble('slow', {ms: 300});
  void next();
  trouble('cut', {times: 2});
  run.timeOver();
  run.answer(502002001);
  await waitFor(() => expect(run.read().reason).toMatch(/^Cannot connect/), {timeout: 3000});
  expect(run.read()).toMatchObject({isClosed: true, isSubmitted: false});
  run.answer(502002001);
  await run.tryAgain();
  expect(testAt(exam).isSubmitted).toBe(false);

  // Time that was given meanwhile opens the paper again, before anything is handed in.
  server.changeQuiz({quizid: exam, minutes: 5});
  await run.tryAgain();
  expect(run.read()).toMatchObject({isClosed: false, isSubmitted: false});
  expect(slice().quizDuration).toBe(300);
  expect(slice().quizAnswerData[1]).toBe(502002002);
  run.answer(502002000);
  run.timeOver();
  await waitFor(() => expect(run.read().isSubmitted).toBe(true));
  expect([1, 2].map(number => answerOf(number)?.optionids)).toEqual([502001003, 502002000]);
  expect(alerts()).toEqual([]);

  // The time ends once more under "Submitted": nothing may take it away.
  trouble('status', {status: 422});
  run.timeOver();
  await waitFor(() => expect(server.requests().at(-1)!.path).toMatch(/savequiz/));
  expect(run.read().isSubmitted).toBe(true);
});

it('whoever leaves loses nothing, and finds it when the paper opens again', async () => {
  let run = await openPlain();
  run.toggleMark();
  run.answer(502001003);
  await nextOf(run)();
  run.answer(502002001);
  trouble('slow', {ms: 300});
  await run.sendRest(); // the camera opens, and the phone may end the app
  expect([1, 2].map(number => answerOf(number)?.optionids)).toEqual([502001003, 502002001]);
  run.answer(502002003);
  run.leave();
  run = await openPlain();
  expect(slice().quizAnswerData.slice(0, 2)).toEqual([502001003, 502002003]);

  run.toggleMark();
  run.answer(502001000);
  await nextOf(run)();
  run.answer(502002000);
  trouble('status', {status: 422, message: 'Too late'});
  run.leave();
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(/^Question 1: Too late\n/)]));
  expect([1, 2].map(number => answerOf(number)?.optionids)).toEqual([502001003, 502002000]);
});

it('an answer that finds no connection on leaving is told by its name and stands there when the paper opens again', async () => {
  let run = await openPlain();
  await nextOf(run)();
  run.answer(502002001);
  run.goTo(7);
  run.answer('Three steps');
  run.setFiles(fillSlots({}, [photo], 5).slots);
  trouble('cut', {times: 2});
  run.leave();
  await waitFor(() => expect(showDialog).toHaveBeenCalled());
  expect(showDialog).toHaveBeenCalledWith({
    title: expect.stringContaining('Science Half-Yearly Examination'),
    message: expect.stringMatching(/^Question 2, Question 8: Cannot connect/),
  });
  choose(501);
  run = await openPlain();
  expect(slice().quizAnswerData[1]).toBe('');
  run.leave();

  choose(exam);
  run = await openPlain();
  expect([1, 7].map(at => slice().quizAnswerData[at])).toEqual([502002001, 'Three steps']);
  await run.saveCurrentAnswer({isSubmit: true});
  expect(answerOf(2)?.optionids).toBe(502002001);
  expect(answerOf(8)).toMatchObject({
    option_contents: 'Three steps',
    student_attachment_object: {image_1: {filename: 'image_1'}},
  });
});

it('an answer given in time reaches the school also when its test opens again too late', async () => {
  let run = await openPlain();
  run.answer(502001003);
  trouble('cut', {times: 'all'});
  run.timeOver();
  await waitFor(() => expect(run.read().reason).toMatch(/^Cannot connect/));
  run.leave();
  await waitFor(() => expect(showDialog).toHaveBeenCalled());
  server.endTrouble();
  server.changeQuiz({quizid: exam, seconds: -5});
  run = await openPlain();
  run.timeOver();
  await waitFor(() => expect(run.read().isSubmitted).toBe(true));
  expect(answerOf(1)?.optionids).toBe(502001003);
});

it.each(['plain', 'group', 'page'] as const)(
  'a phone that slept hears of more time before it hands in its test (%s)',
  async kind => {
    const id = {plain: exam, group: 506, page: 507}[kind];
    choose(id);
    const run = kind === 'page' ? openSheets(store) : openPaper(store, kind);
    opened = run;
    await run.begin();
    server.changeQuiz({quizid: id, minutes: 5});
    run.timeOver();
    await waitFor(() => expect(slice().quizDuration).toBe(300));
    expect(run.read()).toMatchObject({isClosed: false, isSubmitted: false});
    run.timeOver(); // the same figure is no news
    await waitFor(() => expect(run.read().isSubmitted).toBe(true));
    expect(testAt(id).isSubmitted).toBe(true);
  },
);

it('whoever leaves while the school is asked for more time keeps the test', async () => {
  let run = await openPlain();
  run.answer(502001003);
  server.changeQuiz({quizid: exam, minutes: 5});
  server.trouble({path: 'api/mobile/extendQuizTime', kind: 'slow', ms: 100, times: 'all'});
  run.timeOver();
  run.leave();
  run = await openPlain();
  expect(testAt(exam).isSubmitted).toBe(false);
  expect(answerOf(1)?.optionids).toBe(502001003);
});

it.each([
  ['plain', 'refused'],
  ['watched', 'status'],
] as const)(
  'a test whose end the school refuses does not count as handed in (%s, %s)',
  async (kind, how) => {
    const id = {plain: exam, watched: 508}[kind];
    choose(id);
    const run = kind === 'watched' ? openWatched(store) : openPaper(store, kind);
    opened = run;
    await run.begin();
    server.trouble({path: answerPath, kind: how, status: 200, message: 'Failed', times: 'all'});
    run.timeOver();
    await waitFor(() => expect(run.read().reason).toBe('Failed'));
    server.endTrouble();
    await run.tryAgain();
    expect([testAt(id).isSubmitted, run.read().isSubmitted, alerts()]).toEqual([true, true, []]);
  },
);

it('only more time is an extension', async () => {
  const run = await openPlain();
  const left = slice().quizDuration;
  for (const examtime_seconds of [undefined, 0]) {
    jest
      .spyOn(apiClient, 'get')
      .mockResolvedValueOnce({data: {examtime_minute: 5, examtime_seconds}});
    await run.askForTime();
    expect(slice().quizDuration).toBe(left);
  }
});

it('a section takes so many answers; a cleared one gives its place back', async () => {
  choose(506);
  const run = await openPlain('group');
  const next = nextOf(run);
  for (const answer of ['5060010', 'For the travellers', '5060031']) {
    run.answer(answer);
    await next();
  }
  expect(slice().quizQuestionStatus).toEqual([1, 1, 4, 4, 4]);
  expect(run.read().question).toBe(3);
  expect(answerTo(506, 3)).toBeUndefined();

  await run.saveCurrentAnswer({isGoingForward: false});
  await run.saveCurrentAnswer({isGoingForward: false});
  server.trouble({path: 'api/mobile/clearQuizQuestion', kind: 'cut'});
  await run.clearAtSchool();
  expect(alerts().at(-1)).toMatch(/^Failed to clear your answer due to error 'Cannot connect/);
  expect(slice().quizAnswerData[1]).toBe('For the travellers');
  await run.clearAtSchool();
  expect(answerTo(506, 2)).toBeUndefined();
  await next();
  await next();
  expect(answerTo(506, 3)?.optionids).toBe('5060031');
  run.toggleMark();
  run.answer('5060042');

  // The marked answer waits in its section while the next ones are opened, and goes with the end.
  await run.saveCurrentAnswer({toSection: 2});
  run.answer('Three steps');
  server.trouble({path: 'api/mobile/submitGroupQuiz', kind: 'status', status: 422, message: 'No'});
  await run.saveCurrentAnswer({toSection: 0, submitsSection: true});
  expect(alerts().at(-1)).toBe("Failed to submit your group/section due to error 'No'");
  expect(run.read().section).toBe(2);
  await run.saveCurrentAnswer({toSection: 0, submitsSection: true});
  expect(testAt(506).submittedGroups).toEqual(['5062']);
  expect(slice().quizQuestionStatus).toEqual([1, 2, 1, 3, 4]);
  expect(answerTo(506, 4)).toBeUndefined();
  await run.saveCurrentAnswer({isSubmit: true});
  expect(answerTo(506, 4)?.optionids).toBe('5060042');
  expect(testAt(506).isSubmitted).toBe(true);
});

it('an answer that stays after a lost clearing reaches the school again', async () => {
  choose(506);
  const run = await openPlain('group');
  run.answer('5060010');
  await nextOf(run)();
  run.answer('For the travellers');
  run.setFiles(fillSlots({}, [photo], 5).slots);
  await nextOf(run)();
  await run.saveCurrentAnswer({isGoingForward: false});
  server.trouble({path: 'api/mobile/clearQuizQuestion', kind: 'lost'});
  await run.clearAtSchool();
  expect(alerts().at(-1)).toMatch(/^Failed to clear your answer due to error 'Cannot connect/);
  expect(answerTo(506, 2)).toBeUndefined();
  run.goTo(0);
  await run.saveCurrentAnswer({isSubmit: true});
  expect(answerTo(506, 2)).toMatchObject({
    option_contents: slice().quizAnswerData[1],
    student_attachment_object: {image_1: {filename: 'image_1'}},
  });
});

it('on one page every choice is kept or told, and no sheet is left behind', async () => {
  choose(507);
  let run = openSheets(store);
  opened = run;
  await run.begin();
  const [first, second] = run.read().questions!;
  trouble('slow', {ms: 200});
  void run.choices.choose(first!, 0, 5070011);
  expect(Object.values(run.choices.kept())).toMatchObject([{option: 5070011}]); // the app may be closed
  void run.choices.choose(first!, 0, 5070012); // rests while the first one is on its way
  await run.choices.choose(second!, 1, 5070021);
  trouble('status', {status: 200, message: 'x'});
  trouble('status', {status: 422, message: 'Paused'});
  await run.choices.choose(first!, 0, 5070013);
  await run.choices.choose(first!, 0, 5070013);
  expect(slice().quizAnswerData.slice(0, 2)).toEqual([5070011, 5070021]);
  expect(answerTo(507, 1)?.optionids).toBe(5070011);

  const sheets = () => Object.keys(testAt(507).sheets).sort();
  expect(sheets()).toEqual(['image_1', 'image_3']);
  await run.setSheets(fillSlots(slice().quizAttachmentJson, [photo, photo], 10).slots);
  expect(sheets()).toEqual(['image_1', 'image_2', 'image_3', 'image_4']);
  await run.removeSheet('image_1');
  server.trouble({path: sheetPath, kind: 'cut'});
  await run.setSheets(fillSlots(slice().quizAttachmentJson, [photo], 10).slots);
  expect(run.read().unsent).toEqual(['image_1']);
  expect(sheets()).toEqual(['image_2', 'image_3', 'image_4']);

  const refuse = () => server.trouble({path: sheetPath, kind: 'refused', message: 'Not now'});
  refuse();
  await run.sendAgain('image_1');
  expect([alerts().at(-1), run.read().unsent]).toEqual(['Not now', ['image_1']]);
  refuse();
  run.leave();
  run = openSheets(store);
  opened = run;
  await run.begin();
  expect(run.read().unsent).toEqual(['image_1']);
  await run.sendAgain('image_1');
  refuse();
  await run.finish();
  expect([alerts().at(-1), run.read().isSubmitted]).toEqual(['Not now', false]);

  refuse();
  run.timeOver();
  await waitFor(() => expect(run.read().reason).toBe('Not now'));
  await run.choices.choose(first!, 0, 5070013);
  await run.tryAgain();
  expect(run.read().isSubmitted).toBe(true);
  expect(sheets()).toEqual(['image_1', 'image_2', 'image_3', 'image_4']);
});

it('on one page the end sends first what was cut off, and takes away what was removed', async () => {
  choose(507);
  let run = openSheets(store);
  opened = run;
  await run.begin();
  const [first, second, third] = run.read().questions!;
  const chosen = () => slice().quizAnswerData.slice(0, 3);
  const school = () => [1, 2, 3].map(number => answerTo(507, number)?.optionids);
  const unsent = () => run.choices.read().unsent;

  trouble('cut');
  await run.choices.choose(first!, 0, 5070011);
  trouble('lost');
  await run.choices.choose(second!, 1, 5070021);
  await run.choices.choose(third!, 2, 5070031);
  trouble('cut');
  await run.choices.choose(third!, 2, 5070032);
  expect([chosen(), unsent()]).toEqual([
    [5070011, 5070021, 5070032],
    [first!.id, second!.id, third!.id],
  ]);
  expect(school()).toEqual([undefined, 5070021, 5070031]);
  trouble('cut', {times: 3});
  run.leave();
  run = openSheets(store);
  opened = run;
  await run.begin();
  expect([chosen(), unsent()]).toEqual([
    [5070011, 5070021, 5070032],
    [first!.id, second!.id, third!.id],
  ]);
  // A new choice takes the place of the lost one.
  await run.choices.choose(second!, 1, 5070022);
  expect(unsent()).toEqual([first!.id, third!.id]);

  // One that the school refuses goes from the page with its reason, and the next attempt ends the test.
  trouble('status', {status: 422, message: 'Too late'});
  await run.finish();
  expect(alerts().at(-1)).toBe('Question 1: Too late');
  expect([chosen(), unsent()]).toEqual([['', 5070022, 5070032], []]);

  const sheets = () => Object.keys(testAt(507).sheets).sort();
  const held = () => Object.keys(slice().quizAttachmentJson).sort();
  server.trouble({path: sheetPath, kind: 'cut', times: 2});
  await run.removeSheet('image_1');
  await run.removeSheet('image_3');
  expect([held(), sheets()]).toEqual([[], ['image_1', 'image_3']]);
  server.trouble({path: sheetPath, kind: 'status', status: 422, message: 'It is marked'});
  await run.finish();
  expect([held(), alerts().at(-1)]).toEqual([['image_1'], 'image_1: It is marked']);
  server.trouble({path: sheetPath, kind: 'cut'});
  await run.removeSheet('image_1');
  await run.setSheets(fillSlots(slice().quizAttachmentJson, [photo], 10).slots);

  // The answer on its way when the time runs out is lost as well, and refused once afterwards.
  trouble('cut');
  trouble('status', {status: 422, message: 'Not now'});
  void run.choices.choose(first!, 0, 5070013);
  run.timeOver();
  await waitFor(() => expect(run.read().reason).toBe('Question 1: Not now'));
  await run.tryAgain();
  expect(run.read().isSubmitted).toBe(true);
  expect(school()).toEqual([5070013, 5070022, 5070032]);
  expect(sheets()).toEqual(['image_1']);
  expect(testAt(507).sheets.image_1?.filename).toBe('image_1');
});

it('a watched answer stays with its question until the school has brought it back', async () => {
  choose(508);
  const run = openWatched(store);
  opened = run;
  server.trouble({path: 'api/mobile/startQuiz', kind: 'cut'});
  await run.load();
  expect(run.read()).toMatchObject({questions: null, failure: expect.stringMatching(/^Cannot/)});
  await run.load();
  expect(run.read().duration).toBe(1800);

  const held = () => run.answers.read().held;
  run.change({answer: 'For the travellers', files: [photo]});
  trouble('status', {status: 200, message: 'Not now'});
  await run.move(1);
  expect(run.read().position).toBe(0);
  server.trouble({path: 'api/mobile/startQuiz', kind: 'cut'});
  await run.move(1);
  expect(run.read().position).toBe(1);
  expect(Object.values(held())).toMatchObject([{answer: 'For the travellers', isSaved: true}]);
  expect(slice().answeredList.map(({id}) => id)).toEqual(['508001']);
  run.change({answer: '5080022'});
  await run.move(-1);
  expect(held()).toEqual({});
  expect(answerTo(508, 1)).toMatchObject({
    option_contents: 'For the travellers',
    student_attachment_object: {image_1: {filename: 'a.jpg'}},
  });

  // What is typed while the answer is on its way stands, and goes as well.
  run.change({answer: 'For whoever'});
  const sent = saves().length;
  trouble('slow', {ms: 500});
  const kept = run.sendRest();
  await waitFor(() => expect(saves()).toHaveLength(sent + 1));
  run.change({answer: 'For whoever comes late'});
  await kept;
  trouble('cut');
  run.timeOver();
  await waitFor(() => expect(run.read().reason).toMatch(/^Cannot connect/));
  await run.tryAgain();
  expect(testAt(508).isSubmitted).toBe(true);
  expect(answerTo(508, 1)?.option_contents).toBe('For whoever comes late');
});

it('the sheets of a watched paper go with its end, however late', async () => {
  choose(509);
  const run = openWatchedSheets(store);
  opened = run;
  await run.load();
  run.setFiles([photo]);
  server.trouble({path: sheetPath, kind: 'cut', times: 2});
  await run.finish();
  expect(alerts().at(-1)).toMatch(/^Cannot connect/);
  run.timeOver();
  await waitFor(() => expect(run.read().reason).toMatch(/^Cannot connect/));
  run.setFiles([]);
  await run.tryAgain();
  expect(Object.keys(testAt(509).sheets)).toEqual(['image_1']);
});
