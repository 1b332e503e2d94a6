import {waitFor} from '@testing-library/react-native';

import {fillSlots} from '@/lib/slots';
import {showDialog} from '@/platform/alert';
import {appConfig} from '@/settings';
import {forgetDrafts, keepDraft, readDraft, draftEntries} from '@/Store/drafts';
import {quiz} from '@/Store/slices/quiz';
import {school} from '@/Store/slices/school';
import {store} from '@/Store/store';

import {startDemoSchool, type DemoSchool} from '../../../demo-school/server';
import {signIn} from '../signin/login/signIn';
import {fetchSchools} from '../signin/lookup/schoolService';
import {openPaper} from './paper/paperRun';
import {sendQuizAnswer} from './quizService';
import {sendLate} from './run/late';
import {openSheets} from './sheets/sheetsRun';
import {openWatchedSheets} from './watched/watchedSheetsRun';

jest.mock('@/platform/alert', () => ({showDialog: jest.fn()}));
const told = () =>
  jest.mocked(showDialog).mock.calls.map(([{title = '', message}]) => `${title}: ${message}`);

const exam = 502;
const sheetPath = 'api/mobile/saveconsolidatequizanswer';
const answerPath = 'api/mobile/savequizanswer';
const [first, kept, other] = [5020011, 5020013, 5020012];
const photo = {type: 'image/jpeg', size: 3, uri: 'data:image/jpeg;base64,AAAA'};

let server: DemoSchool;
let run: ReturnType<typeof openPaper>;
const testAt = (id: number) => server.quizzes().find(each => each.id === id)!;
const answerAt = (number: number) => testAt(exam).answers[String(exam * 1000 + number)];
const choose = (id: number) => store.dispatch(quiz.actions.setQuizIdToStart(id));
const open = async () => {
  run = openPaper(store, 'plain');
  await run.begin();
};
/** The next answers meet these statuses, one after the other; 0 lets one pass. */
const meet = (...statuses: number[]) =>
  statuses.forEach(status =>
    server.trouble(
      status
        ? {path: answerPath, kind: 'status', status, message: 'No'}
        : {path: answerPath, kind: 'slow', ms: 0},
    ),
  );

beforeEach(async () => {
  jest.mocked(showDialog).mockClear();
  server = await startDemoSchool();
  appConfig.api.host = server.url;
  store.dispatch(school.actions.clearSchoolData());
  const reply = await fetchSchools({school_code: 'demo'});
  store.dispatch(school.actions.setSelectedSchool(reply!.data!.domains![0]!));
  await signIn({username: 'student', password: 'demo1234'});
  await forgetDrafts();
  choose(exam);
});
afterEach(async () => {
  jest.restoreAllMocks();
  await server.stop();
});

/** The student answers the same question with another phone. */
const otherPhone = (more = {}) =>
  sendQuizAnswer([
    [
      'questionSaveRequest',
      JSON.stringify({
        quizid: exam,
        studentid: store.getState().dashboard.dashboardData!.studentid,
        questionid: '502001',
        optioncorrectids: other,
        ...more,
      }),
    ],
  ]);
const refuse = (status: number) =>
  server.trouble({path: answerPath, kind: 'status', status, message: 'No', times: 'all'});
const later = (minutes: number) => {
  const then = Date.now() + minutes * 60_000;
  jest.spyOn(Date, 'now').mockImplementation(() => then);
};
const change = async (fields: object) => {
  const [test] = await draftEntries();
  await keepDraft(test!, {...(await readDraft<object>(test!)), ...fields});
};

/** The student comes back to the tests; by the list this one is over. */
const openList = (lstLiveQuizes: {quizid: string}[] = []) => sendLate(store, {lstLiveQuizes});
const newer = /^“.*Half-Yearly.*” was answered on another phone, too: Question 1: /;

type Case = [
  name: string,
  meanwhile: () => unknown,
  /** the student opens the test again and hands it in, or sees the list with the test open or over */
  then: 'opens it' | 'sees it open' | 'sees it over',
  result: {school: number; isKept: boolean; told?: RegExp},
];
const cases: Case[] = [
  ['goes with the next opening', () => undefined, 'opens it', {school: kept, isKept: false}],
  [
    'gives way to another phone',
    otherPhone,
    'opens it',
    {school: other, isKept: false, told: newer},
  ],
  [
    'is left out where the school has changed the kind of the test',
    () => change({kind: 'watched'}),
    'opens it',
    {school: first, isKept: false, told: /gone from this phone/},
  ],
  ['waits while its test is open', () => undefined, 'sees it open', {school: first, isKept: true}],
  [
    'goes by itself once it is over',
    () => undefined,
    'sees it over',
    {school: kept, isKept: false},
  ],
  [
    'gives way then, too, which is told once',
    async () => {
      await otherPhone();
      server.changeQuiz({quizid: exam, seconds: 60});
      await openList();
    },
    'sees it over',
    {school: other, isKept: false, told: newer},
  ],
  [
    'waits for a connection',
    () => server.trouble({path: answerPath, kind: 'cut', times: 'all'}),
    'sees it over',
    {school: first, isKept: true},
  ],
  ['waits for a sign-in', () => refuse(401), 'sees it over', {school: first, isKept: true}],
  ['waits for a busy school', () => refuse(429), 'sees it over', {school: first, isKept: true}],
  [
    'waits for a paper with its questions',
    () => server.trouble({path: 'api/mobile/startQuiz', kind: 'emptyList'}),
    'sees it over',
    {school: first, isKept: true},
  ],
  [
    'is given up when another phone has handed in the test',
    async () => {
      await otherPhone({issubmit: true});
      await openList();
      expect(told()).toEqual([]);
      later(1441);
    },
    'sees it over',
    {
      school: other,
      isKept: false,
      told: /^Some answers to .*Half-Yearly.* may be missing: You have already submitted this test/,
    },
  ],
];

it.each(cases)('a kept answer %s', async (_, meanwhile, then, result) => {
  await open();
  run.answer(kept);
  server.trouble({path: answerPath, kind: 'cut', times: 'all'});
  run.leave();
  await waitFor(() => expect(told()).toEqual([expect.stringMatching(/It stays on this phone/)]));
  server.endTrouble();
  jest.mocked(showDialog).mockClear();

  await meanwhile();
  const slice = store.getState().quiz;
  if (then === 'opens it') {
    await open();
    await run.saveCurrentAnswer({isSubmit: true});
  } else {
    const isOver = then === 'sees it over';
    server.changeQuiz({quizid: exam, seconds: isOver ? -60 : 60});
    await openList(isOver ? [] : [{quizid: String(exam)}]);
    expect(store.getState().quiz).toBe(slice);
  }
  expect(Number(answerAt(1)?.optionids)).toBe(result.school);
  expect((await draftEntries()).length > 0).toBe(result.isKept);
  expect(told()).toEqual(result.told ? [expect.stringMatching(result.told)] : []);
});

it('an app that is ended while it sends comes back with the newest answer', async () => {
  await open();
  run.answer(kept);
  run.keepRest();
  run.answer(other);
  const sending = run.saveCurrentAnswer({});
  await waitFor(() => expect(run.read().isSaving).toBe(true));
  const [test] = await draftEntries();
  const draft = await readDraft(test!);
  await sending;
  await keepDraft(test!, draft); // nothing has changed it since
  await open();
  await run.saveCurrentAnswer({isSubmit: true});
  expect(Number(answerAt(1)?.optionids)).toBe(other);
  expect(told()).toEqual([]);
});

/** The student answers, and the time ends without a connection. */
const leaveLate = async (isSaved = false) => {
  await open();
  run.answer(kept);
  if (isSaved) {
    await run.saveCurrentAnswer({});
  }
  server.trouble({path: answerPath, kind: 'cut', times: 'all'});
  run.timeOver();
  await waitFor(() => expect(run.read().reason).toMatch(/^Cannot connect/));
  run.leave();
  await waitFor(() => expect(told()).toHaveLength(1));
};

it('an answer that was cleared stays so when the app is ended right after', async () => {
  choose(506);
  const inSections = async () => {
    run = openPaper(store, 'group');
    await run.begin();
  };
  await inSections();
  run.answer('5060010');
  await run.saveCurrentAnswer({});
  run.answer('5060011');
  run.keepRest();
  await run.clearAtSchool();
  await inSections();
  expect(store.getState().quiz.quizAnswerData[0]).toBe('');
});

it.each([
  ['answers stay', 'twice within minutes', {0: 'refused', 11: 'refused'}],
  ['answers stay', 'a day after it has worked', {0: 'refused', 5: undefined, 1500: 'refused'}],
  ['its end stays', 'twice within a day', {0: 'refused', 1380: 'refused'}],
] as const)('%s when the start of a late test is refused %s', async (what, _, tries) => {
  await leaveLate(what === 'its end stays');
  server.changeQuiz({quizid: exam, seconds: -60});
  const start = Date.now();
  for (const [minute, kind] of Object.entries(tries)) {
    jest.spyOn(Date, 'now').mockImplementation(() => start + Number(minute) * 60_000);
    if (kind) {
      server.trouble({path: 'api/mobile/startQuiz', kind, message: 'Please try again later.'});
    }
    await openList();
  }
  server.endTrouble();
  await openList();
  expect(Number(answerAt(1)?.optionids)).toBe(kept);
  expect(testAt(exam).isSubmitted).toBe(true);
});

it.each([
  // What the school answers, by the minute in which the student comes back to the tests
  ['arrives after one refusal', {0: [422], 61: [0]}, kept, /^$/],
  ['waits while the school has trouble', {0: [502], 11: [200], 1439: [404]}, first, null],
  ['waits while the school is busy', {0: [422], 5: [502], 59: [422]}, first, null],
  ['is left out when refused again later', {0: [422], 5: [502], 61: [422]}, first, /: No$/],
  ['arrives where a day brings two odd answers', {0: [500], 1440: [500]}, kept, /^$/],
  ['is left out when a day mends nothing', {0: [500], 1440: [500, 500]}, first, /: Something went/],
] as const)('an answer to a test that is over %s', async (_, tries, result, message) => {
  await leaveLate();
  server.endTrouble();
  jest.mocked(showDialog).mockClear();

  server.changeQuiz({quizid: exam, seconds: -60});
  const start = Date.now() + 86_400_000; // the phone was offline for long
  for (const [minute, statuses] of Object.entries(tries)) {
    jest.spyOn(Date, 'now').mockImplementation(() => start + Number(minute) * 60_000);
    meet(...statuses);
    await openList();
  }
  expect(Number(answerAt(1)?.optionids)).toBe(result);
  expect([testAt(exam).isSubmitted, (await draftEntries()).length]).toEqual(
    message ? [true, 0] : [false, 1],
  );
  expect(told().join()).toMatch(message ?? /^$/);
});

it.each([
  ['stays', [], other],
  ['stays when the first try finds no connection', ['cut'], other],
  ['gives way where the school ends no test without an answer', ['refused'], first],
  ['gives way where that form never gets an answer', ['cut', 'cut'], first],
] as const)('time runs out on a phone left open: what another one sent %s', async (...row) => {
  const [, troubles, result] = row;
  await otherPhone({optioncorrectids: first});
  await open();
  await otherPhone();
  for (const kind of troubles) {
    server.trouble({path: answerPath, kind, message: 'No'});
  }
  run.timeOver();
  if (troubles[0] === 'cut') {
    await waitFor(() => expect(run.read().reason).toMatch(/^Cannot connect/));
    if (troubles[1]) {
      later(2);
    }
    await run.tryAgain();
  }
  await waitFor(() => expect(run.read().isSubmitted).toBe(true));
  expect(testAt(exam).isSubmitted).toBe(true);
  expect(Number(answerAt(1)?.optionids)).toBe(result);
  run.keepRest();
  expect([await draftEntries(), told()]).toEqual([[], []]);
});

it('what is too large for one form goes in pieces, and only a picture too large by itself is missing', async () => {
  await open();
  run.goTo(7);
  run.answer('Three steps');
  run.setFiles(fillSlots({}, [photo, photo, photo], 5).slots);
  const isHeld = () => Object.keys(answerAt(8)!.student_attachment_object!);
  meet(413, 0, 0, 413, 0);
  await run.saveCurrentAnswer({isGoingForward: true});
  expect(told()).toEqual([expect.stringMatching(/^Error: image_2: The files are too large/)]);
  expect([answerAt(8)?.option_contents, isHeld()]).toEqual(['Three steps', ['image_1', 'image_3']]);

  // The end doesn't wait for it once the time is over.
  meet(413, 0, 0, 413, 0);
  run.timeOver();
  await waitFor(() => expect(run.read().isSubmitted).toBe(true));
  expect(told().at(-1)).toMatch(/Question 8 \(image_2\): The files are too large/);
  expect(isHeld()).toEqual(['image_1', 'image_3']);
});

it('an answer that is refused holds back no other, but the end until it is refused again later', async () => {
  await open();
  for (const number of [1, 2]) {
    run.toggleMark();
    run.answer(exam * 10_000 + number * 10 + 3);
    await run.saveCurrentAnswer({isGoingForward: true});
  }
  meet(422);
  await run.saveCurrentAnswer({isSubmit: true});
  expect(told()).toEqual(['Error: Question 1: No']);
  expect(answerAt(2)?.optionids).toBe(5020023);
  expect(testAt(exam).isSubmitted).toBe(false);

  meet(422);
  run.timeOver();
  await waitFor(() => expect(run.read().reason).toBe('Question 1: No'));
  later(61);
  meet(502);
  await run.tryAgain();
  expect([testAt(exam).isSubmitted, run.read().isSubmitted]).toEqual([false, false]);
  meet(422);
  await run.tryAgain();
  expect([testAt(exam).isSubmitted, run.read().isSubmitted]).toEqual([true, true]);
  expect(told().at(-1)).toMatch(/Half-Yearly.*Question 1: No$/);
});

it.each([
  ['has every answer', true, /^Your answers to “.*Half-Yearly.*” have arrived: You have already/],
  [
    'may lack the last one',
    false,
    /^Not all of “.*Half-Yearly.*” could be sent: Question 1: You have/,
  ],
])('a school that ended the test without telling %s', async (_, isSaved, result) => {
  await open();
  run.answer(kept);
  if (isSaved) {
    await run.saveCurrentAnswer({});
  }
  server.trouble({path: answerPath, kind: 'lost'});
  run.timeOver();
  await waitFor(() => expect(run.read().reason).toMatch(/^Cannot connect/));
  const message = 'You have already submitted this test';
  server.trouble({path: answerPath, kind: 'status', status: 422, message, times: 'all'});
  await run.tryAgain();
  expect(run.read()).toMatchObject({isSubmitted: false, hasArrived: isSaved});
  later(61);
  await run.tryAgain();
  expect([run.read().isSubmitted, told()]).toEqual([false, []]); // nobody knows who has ended it
  run.leave();
  await waitFor(() => expect(told()).toEqual([expect.stringMatching(result)]));
  expect(await draftEntries()).toHaveLength(isSaved ? 0 : 1);
});

it('a test that ended without a connection is handed in with the list, although others still take it', async () => {
  await open();
  server.trouble({path: answerPath, kind: 'cut', times: 'all'});
  run.timeOver();
  await waitFor(() => expect(run.read().reason).toMatch(/^Cannot connect/));
  server.endTrouble();
  server.changeQuiz({quizid: exam, seconds: 60}); // the student doesn't open it again
  expect(await sendLate(store, {lstLiveQuizes: [{quizid: exam}]})).toBe(false);
  server.changeQuiz({quizid: exam, seconds: -60});
  expect(await sendLate(store, {lstLiveQuizes: [{quizid: exam}]})).toBe(true);
  expect(testAt(exam).isSubmitted).toBe(true);
  await run.tryAgain(); // the page, had it stayed open, would end as well
  expect(run.read().isSubmitted).toBe(true);
  expect([await draftEntries(), told()]).toEqual([[], []]);
});

it('sheets of a watched paper that are too large together go one by one', async () => {
  choose(509);
  const page = openWatchedSheets(store);
  await page.begin();
  page.setFiles([0, 1, 2].map(id => ({...photo, id, name: `Sheet ${id}.jpg`})));
  server.trouble({path: sheetPath, kind: 'status', status: 413});
  server.trouble({path: sheetPath, kind: 'slow', ms: 0});
  server.trouble({path: sheetPath, kind: 'status', status: 413});
  page.timeOver();
  await waitFor(() => expect(page.read().isSubmitted).toBe(true));
  expect(Object.keys(testAt(509).sheets)).toEqual(['image_1', 'image_3']);
  expect(told()).toEqual([expect.stringMatching(/Sheet 1.jpg: The files are too large/)]);
});

it('a kept sheet takes no place that another phone has filled', async () => {
  choose(507);
  const openPage = async () => {
    const page = openSheets(store);
    await page.begin();
    return page;
  };
  const add = (page: Awaited<ReturnType<typeof openPage>>) =>
    page.setSheets(fillSlots(store.getState().quiz.quizAttachmentJson, [photo], 10).slots);
  const here = await openPage();
  server.trouble({path: sheetPath, kind: 'cut', times: 2});
  await add(here);
  here.leave();
  await waitFor(() => expect(told().at(-1)).toMatch(/image_2: Cannot connect/));

  const held = await readDraft<object>((await draftEntries())[0]!);
  await forgetDrafts();
  await add(await openPage()); // the other phone knows nothing of it
  await keepDraft(`${store.getState().dashboard.dataOwner} 507`, held);
  await (await openPage()).finish();
  expect(Object.keys(testAt(507).sheets).sort()).toEqual([1, 2, 3, 4].map(at => `image_${at}`));
});
