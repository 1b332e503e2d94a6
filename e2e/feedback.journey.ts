/*
 * A student fills in feedback forms while the connection breaks or the session ends at the moment
 * of sending. The fields that the school receives, and the forms it lists afterwards, show whether
 * the answers have survived. One path serves both journeys, to aim the trouble at the sending and
 * to pick those requests out from the others.
 */
import {journey} from './support/journey';
import {openRoute, see, signInAgain, tap, type} from './support/phone';

const path = 'api/mobile/UpdateStudentFeedBack';

journey('Feedback is written, survives a lost connection and can be read again', async tools => {
  const {page, school} = tools;
  await openRoute(page, 'FeedbackMainScreen', undefined, {user: 'student'});
  await tap(page, 'Half a year at school');
  await type(page, 'Write your answer here...', 'The school choir');
  await tap(page, 'Save & Next');
  await tap(page, 'Fair');
  await tap(page, 'Save & Next');
  await tap(page, 'Playground');
  await tap(page, 'Save & Next');
  await tap(page, 'Rarely');
  school.trouble({path, kind: 'cut'});
  await tap(page, 'Submit');
  await see(page, 'Your feedback was not sent.');
  // Skipping the last question still sends the form, but without its answer. Rarely is therefore
  // missing from the fields below.
  await tap(page, 'Skip');
  await see(page, 'Feedback Sent Successfully');
  const {fields} = school.requests().findLast(request => request.path === path)!;
  // The first three fields are not answers. Of the rest, 3 is Fair, and 1,2,5 are Library,
  // Playground and Art room, as the submitted form shows at the end.
  expect(Object.values(fields).slice(3)).toEqual(['The school choir', 3, '1,2,5']);

  await tap(page, 'The school canteen');
  // The school has the answers after this, so the second Submit has to end well for a form that is
  // already stored.
  school.trouble({path, kind: 'lost'});
  await tap(page, 'Submit');
  await see(page, 'Your feedback was not sent.');
  school.trouble({path: 'api/mobile/StudentFeedbackList', kind: 'slow'});
  await tap(page, 'Submit');
  await see(page, 'Feedback Sent Successfully', 'Pending Feedback');
  // The new list is still on its way and counting does not wait, so the app has to take the form
  // off the old list itself.
  await expect(page.getByText('The school canteen').count()).resolves.toBe(0);
  await tap(page, 'Submitted Feedback');
  await see(page, 'The school canteen');
  await tap(page, 'Half a year at school');
  await see(page, 'The school choir', 'Fair', 'Library, Playground, Art room');
});

journey('Answers outlive a session that ends as they are sent', async ({page, school}) => {
  await openRoute(page, 'FeedbackMainScreen', undefined, {user: 'student'});
  await tap(page, 'Half a year at school');
  await type(page, 'Write your answer here...', 'The school choir');
  await tap(page, 'Save & Next');
  await tap(page, 'Skip');
  await tap(page, 'Skip');
  await tap(page, 'Rarely');
  school.trouble({path, kind: 'status', status: 401});
  await tap(page, 'Submit');
  await signInAgain(page);
  await tap(page, 'Feedback');
  await tap(page, 'Half a year at school');
  // The form opens at its last question with the answers kept, so Submit can follow at once.
  await see(page, 'How often do you borrow a book?');
  await tap(page, 'Submit');
  await see(page, 'Feedback Sent Successfully', 'Pending Feedback');
  const [first, second] = school.requests().filter(request => request.path === path);
  // The try after signing in has to carry the same fields as the one that was refused, with the
  // skipped questions left as they were.
  expect(second!.fields).toEqual(first!.fields);

  // Who goes back by hand wants to begin anew.
  await tap(page, 'Your year at school');
  await tap(page, 'Skip');
  await tap(page, 'Back');
  await tap(page, 'Your year at school');
  await see(page, /^Question 1/i);
});
