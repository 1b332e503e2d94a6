import {journey} from './support/journey';
import {openRoute, see, tap} from './support/phone';

const save = 'api/mobile/savequizanswer';

journey(
  'A test ends without a connection: the student is told, and the school gets every answer',
  async ({page, school}) => {
    await page.clock.install();
    await openRoute(page, 'QuizMainScreen', undefined, {user: 'student'});
    await see(page, 'Quick Check', 'Two Minutes');
    await page.getByRole('button', {name: 'Start Test'}).nth(2).tap();
    await tap(page, 'I agree with all Terms and Conditions.');
    await tap(page, 'Yes, Start');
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
