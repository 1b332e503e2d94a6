import {journey} from './support/journey';
import {openRoute, see, tap, type} from './support/phone';

journey('From a subject down to a subtopic, and back to where one was', async ({page, school}) => {
  const tab = (name: RegExp, selected?: boolean) =>
    page.getByRole('tab', {name, selected}).filter({visible: true});
  await openRoute(page, 'ELearningMainScreen', undefined, {user: 'student'});
  await see(page, 'Choose your subject', 'Tenses in a Story');

  // The chapters of the subject tapped last, also when an earlier one's arrive later.
  school.trouble({path: 'api/mobile/studentlmssubjectchapter', kind: 'slow', ms: 800});
  await tab(/Mathematics/).tap();
  await tab(/Science/).tap();
  await see(page, 'Force and Motion');
  await page.waitForTimeout(900);
  await see(page, 'Force and Motion');

  school.trouble({path: 'api/mobile/studentlmsresourcedetails', kind: 'status'});
  await tap(page, 'Force and Motion');
  await tap(page, 'Try Again');
  await see(page, 'Force and Motion: worksheet');
  await tab(/^Link/).tap();
  await see(page, 'More about Force and Motion');

  await tap(page, 'Topics');
  await tap(page, 'Newton’s laws');
  await tap(page, 'Subtopics');
  await tap(page, 'Second law');
  await see(page, 'Second law: worksheet');

  await tap(page, 'Back');
  await tab(/^Subtopics/, true).waitFor();
  await tap(page, 'Back');
  await tab(/^Topics/, true).waitFor();
  await tap(page, 'Resources');
  await tab(/^Link/, true).waitFor();
  await tap(page, 'Back');
  await tab(/Science/, true).waitFor();
});

journey('A topic that was opened in the search stays open while one types', async ({page}) => {
  await openRoute(page, 'ELearningMainScreen', undefined, {user: 'student'});
  await tap(page, 'A Letter to the Editor');
  await tap(page, 'Topics');
  await tap(page, 'Open search');
  await tap(page, 'Formal letters');
  await see(page, 'Closing');
  await type(page, 'Search here', 'practice');
  await page.getByText('Closing').waitFor({state: 'hidden'});
  await type(page, 'Search here', 'letters');
  await tap(page, 'Closing');
  await see(page, 'Closing: worksheet');
});
