import type {Page} from 'playwright-core';

import type {DemoSchool} from '../demo-school/server';
import {journey} from './support/journey';
import {
  openRoute,
  phoneSize,
  press,
  restart,
  see,
  tap,
  tapNotification,
  type,
} from './support/phone';

const save = 'api/mobile/savequizanswer';

const startTest = async (page: Page, place: number) => {
  await press(page.getByRole('button', {name: 'Start Test'}).nth(place));
  await page.setViewportSize(phoneSize);
  await tap(page, 'I agree with all Terms and Conditions.');
  await tap(page, 'Yes, Start');
};

/** Opens the watched test, for which the school has approved a photo. */
const startWatched = async (page: Page, school: DemoSchool) => {
  await page.setViewportSize({width: 414, height: 2600}); // a list renders only what fits
  await openRoute(page, 'QuizMainScreen', undefined, {user: 'student'});
  await see(page, 'Watched Test');
  school.changeQuiz({approve: true});
  await startTest(page, 7);
  const chosen = page.waitForEvent('filechooser');
  await tap(page, 'Click Your Pick');
  await (await chosen).setFiles('demo-school/files/boy-1.png');
  await tap(page, 'Submit your picture');
  await see(page, 'Q. 11/6');
};

journey(
  'A test ends without a connection: the student is told, and the school gets every answer',
  async ({page, school}) => {
    await openRoute(page, 'QuizMainScreen', undefined, {user: 'student'});
    await see(page, 'Quick Check', 'Two Minutes');
    await startTest(page, 2);
    const choose = (name: string) => page.getByRole('radio', {name}).tap();
    await choose('Blue');
    school.trouble({path: save, kind: 'status', status: 422, message: 'The test is paused'});
    await tap(page, 'Next');
    await see(page, 'The test is paused');
    await tap(page, 'OK');
    await tap(page, 'Next');
    await see(page, 'Q. 2/3');
    await tap(page, 'Review later');
    await choose('Sarojini Naidu');
    await tap(page, 'Next');
    await see(page, 'Q. 3/3');

    school.trouble({path: save, kind: 'cut', times: 'all'});
    await page.clock.fastForward(121_000);
    await see(page, 'Your time is over', /^Cannot connect to the server/);
    school.endTrouble();
    await tap(page, 'Try Again');
    await see(page, /^Your General Knowledge Two Minutes quiz has been submitted/);
    await tap(page, 'Okay');
    await page.getByText('Two Minutes').filter({visible: true}).waitFor({state: 'detached'});
    await tap(page, 'Completed Test');
    await see(page, 'Two Minutes');
    await page.getByRole('button', {name: 'See Result'}).first().tap();
    await tap(page, 'Question wise Report');
    await see(page, 'Blue', 'Sarojini Naidu');
  },
);

journey(
  'A watched test opens with an approved photo, holds the way back and notifications, and keeps an answer that was not saved',
  async ({page, school}) => {
    await startWatched(page, school);

    await type(page, 'Write your answer here…', 'For those who travel late');
    school.trouble({path: save, kind: 'cut'});
    await tap(page, 'Next');
    await see(page, /^Failed Save Cannot connect/);
    await tap(page, 'OK');
    await page.goBack();
    await tapNotification(page, 'News');
    await tap(page, 'Next');
    await see(page, 'Q. 12/6');
    await tap(page, 'All questions');
    await see(page, 'Attempted Questions', '1/6');
    await tap(page, 'Finish');
    await see(page, 'School News');
    await page.goBack();
    await see(page, 'Live Test');
    expect(school.quizzes().find(({name}) => name.includes('Watched Test'))).toMatchObject({
      isSubmitted: true,
      answers: {508001: {option_contents: 'For those who travel late'}},
    });
  },
);

journey(
  'A watched test that finds no connection at its end lets the student go, and arrives from the list',
  async ({page, school}) => {
    await startWatched(page, school);
    const test = () => school.quizzes().find(({name}) => name.endsWith('Watched Test'))!;
    school.trouble({path: save, kind: 'cut', times: 'all'});
    school.changeQuiz({quizid: test().id, seconds: -5});
    await page.clock.fastForward('00:30:01');
    await see(page, 'Your time is over', 'Try Again');
    await tap(page, 'Back to your tests');
    await see(page, /goes out when you open your tests again/);
    await tap(page, 'OK');
    await see(page, 'Live Test', 'Watched Test');
    school.endTrouble();
    await openRoute(page, 'QuizMainScreen', undefined, {user: 'student'});
    while (!test().isSubmitted) {
      await page.waitForTimeout(50);
    }
  },
);

journey(
  'An answer that stayed on the phone is named before a sign-out, and arrives with the list once its test is over',
  async ({page, school}) => {
    const openList = async () => {
      await openRoute(page, 'QuizMainScreen', undefined, {user: 'student'});
      await see(page, 'Quick Check');
    };
    await openList();
    await startTest(page, 0);
    await see(page, 'Q. 1/8');
    await page.getByRole('radio').first().tap();
    school.trouble({path: save, kind: 'cut', times: 'all'});
    await page.goBack();
    await see(page, /^Not all of “Mathematics Quick Check” could be sent/);
    await tap(page, 'OK');
    school.endTrouble();

    await restart(page);
    await tap(page, 'Menu');
    await tap(page, 'Logout');
    await see(page, /^Your school does not have all your answers to “Mathematics Quick Check”/);

    const test = () => school.quizzes().find(({name}) => name.endsWith('Quick Check'))!;
    expect(test().answers).toEqual({});
    school.changeQuiz({quizid: test().id, seconds: -5});
    await page.clock.fastForward('02:00:00');
    await openList();
    while (!test().isSubmitted) {
      await page.waitForTimeout(50);
    }
    expect(Object.keys(test().answers)).toEqual(['501001']);
  },
);
