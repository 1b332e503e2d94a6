/*
 * Learning material is followed from subject to chapter, topic and subtopic, by students who read
 * it and by a teacher who changes it. Slow, failed and lost answers come in between, to show that
 * the page keeps to what was chosen last. In the last journey each step builds on those before it,
 * so renamed things are looked for under their new names, and a student finally opens the place
 * where the teacher has worked.
 */
import {journey} from './support/journey';
import {openRoute, press, see, tap, type} from './support/phone';

journey('From a subject down to a subtopic, and back to where one was', async ({page, school}) => {
  // Pages below the open one can have tabs of the same name, so only the visible ones count.
  // Without the second argument a tab is found whether it is selected or not.
  const tab = (name: RegExp, selected?: boolean) =>
    page.getByRole('tab', {name, selected}).filter({visible: true});
  await openRoute(page, 'ELearningMainScreen', undefined, {user: 'student'});
  await see(page, 'Choose your subject', 'Tenses in a Story');

  // The chapters of the subject tapped last, also when an earlier one's arrive later.
  school.trouble({path: 'api/mobile/studentlmssubjectchapter', kind: 'slow', ms: 800});
  await tab(/Mathematics/).tap();
  await tab(/Science/).tap();
  await see(page, 'Force and Motion');
  // The chapters of Mathematics take 800 ms, so they have arrived after 900. Only this second look
  // would notice that they had replaced those of Science.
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
  // Each step back has to find the tab that was left: Subtopics after the second law, Topics after
  // Newton’s laws.
  await tab(/^Subtopics/, true).waitFor();
  await tap(page, 'Back');
  await tab(/^Topics/, true).waitFor();
  await tap(page, 'Resources');
  // Link was chosen before the topics were opened, and Resources has to come back with it rather
  // than with its first tab.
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
  // Once the subtopic has really gone, its return under the next word proves something: nobody
  // taps Formal letters again, so the topic has stayed open by itself.
  await page.getByText('Closing').waitFor({state: 'hidden'});
  await type(page, 'Search here', 'letters');
  await tap(page, 'Closing');
  await see(page, 'Closing: worksheet');
});

journey(
  'What a teacher corrects and publishes reaches the students in its place, planned things on their day',
  async ({page, school}) => {
    /** The form closes two seconds after it has said so. */
    const seeSaved = async (text: string) => {
      await see(page, text);
      // The page's own clock jumps ahead, so the journey does not wait two real seconds. The text
      // has to be seen first, because the form has not begun to count before.
      await page.clock.fastForward(2000);
    };
    await openRoute(page, 'TeacherCreateChapter', undefined, {employee: 'Teacher'});
    await tap(page, /^IX \|/);
    await tap(page, 'Science');

    // A lost connection keeps the form; the old description stays, since the list does not tell it.
    await tap(page, 'Edit Force and Motion');
    await type(page, 'Chapter Name', 'Forces');
    school.trouble({path: 'api/employee/AddChapter', kind: 'cut'});
    await tap(page, 'Update');
    await see(page, 'Failed');
    await tap(page, 'OK');
    await tap(page, 'Update');
    await seeSaved('Update Chapter Successfully');
    expect(school.requests().at(-1)?.fields).not.toHaveProperty('description');

    // The sheet of a subtopic, corrected on the page of its topic, stays the subtopic's.
    await tap(page, 'Forces');
    await tap(page, 'Topics');
    await tap(page, 'Newton’s laws');
    await see(page, /^subtopic count/i); // the chapter's page has such a tab too
    await press(page.getByRole('tab', {name: /^Document/}).filter({visible: true}));
    await tap(page, 'Edit Second law: worksheet');
    await type(page, 'Title', 'Second law: exercises');
    await tap(page, 'Update');
    await seeSaved('Update Resource Successfully');
    await see(page, 'Second law: exercises');

    await tap(page, 'Subtopics');
    await tap(page, 'Second law');
    await tap(page, 'Add resource');
    await tap(page, 'Document');
    await type(page, 'Title', 'Poster of the second law');
    // Publish shows the poster to students at once. The web link further down is scheduled instead
    // and needs a date.
    await tap(page, 'Select schedule type');
    await tap(page, 'Publish');
    const chosen = page.waitForEvent('filechooser');
    await tap(page, 'Upload file');
    await (await chosen).setFiles('demo-school/files/book-fair.png');
    await see(page, 'book-fair.png');
    await tap(page, 'Add');
    await seeSaved('Add Resource Successfully');
    await see(page, 'Poster of the second law');

    await tap(page, 'Add resource');
    await tap(page, 'Web link');
    await type(page, 'Title', 'Answers');
    await tap(page, 'Select schedule type');
    await tap(page, 'Schedule');
    // Tapped without a date on purpose: the form has to mark what is missing and stay open.
    await tap(page, 'Add');
    await see(page, 'Please check the marked fields.');
    await page.getByRole('button', {name: 'Schedule Date'}).tap();
    await tap(page, '11 December 2026');
    // The school adds it, and only its answer gets lost.
    school.trouble({path: 'api/employee/AddWebContent', kind: 'lost'});
    await tap(page, 'Add');
    await tap(page, 'OK');
    await tap(page, 'Add');
    await seeSaved('Add Resource Successfully');
    await see(page, 'Answers');
    // The first try was stored although it looked like a failure. A second try that simply added
    // the link again would show the title twice.
    expect(await page.getByText('Answers', {exact: true}).filter({visible: true}).count()).toBe(1);

    // The topic's page lists the sheet as well: its old text is not offered once more.
    await press(page.getByRole('tab', {name: /^Document/}).filter({visible: true}));
    await tap(page, 'Edit Second law: exercises');
    await type(page, 'Title', 'Second law: tasks');
    await tap(page, 'Update');
    await seeSaved('Update Resource Successfully');
    await see(page, 'Second law: tasks');
    // With 1.5 seconds of delay, the topic's page is on view before its new list arrives. The
    // count below does not wait, so it would catch the old title in that gap.
    school.trouble({path: 'api/employee/ElearningResourceDetails', kind: 'slow', ms: 1500});
    await tap(page, 'Back');
    await tap(page, 'Resources');
    expect(await page.getByText('Second law: exercises').filter({visible: true}).count()).toBe(0);
    await see(page, 'Second law: tasks');

    await openRoute(page, 'ELearningMainScreen', undefined, {user: 'student'});
    await page.getByRole('tab', {name: /Science/}).tap();
    // The student finds the chapter under the name that the teacher has given it.
    await tap(page, 'Forces');
    await tap(page, 'Topics');
    await tap(page, 'Newton’s laws');
    await tap(page, 'Subtopics');
    await tap(page, 'Second law');
    await see(page, 'Second law: tasks', 'Poster of the second law');
    // The link is planned for 11 December 2026, so students must not see it yet. Since counting
    // does not wait, it comes after the two sheets that have to be there.
    expect(await page.getByText('Answers', {exact: true}).count()).toBe(0);
  },
);
