/*
 * Follows what changes while a screen is open: classes that turn live, a discussion and a bus on
 * the map. The journeys move the page's clock forward to set off the next regular request, and
 * often the school is told beforehand to fail it. The school's own clock is set separately where
 * its answer depends on the time. For sessions and comments the request log shows that a lost
 * answer does not lead to a second entry.
 */
import {journey} from './support/journey';
import {openRoute, see, setClock, signInAgain, tap, type} from './support/phone';

const user = {user: 'student'};

journey('A class turns live by itself and is joined', async ({page, school}) => {
  await openRoute(page, 'Econnect', undefined, user);
  await see(page, 'Linear equations in one variable');
  const ready = page.getByRole('button', {name: 'Join Now', disabled: false});
  // Some classes may be open already, so the number is noted and one more is expected later.
  const before = await ready.count();

  // Moves the school's time only; the page learns of the live class by its next request.
  school.clock('2026-12-10T09:03');
  school.trouble({path: 'api/mobile/studentLiveClassesDashboard', kind: 'cut'});
  await page.clock.fastForward(15_000);
  await see(page, /^Cannot connect to the server/);
  // The first round of 15 seconds met the cut. This second one shows that the app goes on asking
  // after a failure.
  await page.clock.fastForward(15_000);
  await ready.nth(before).waitFor();
  // The class opens in a page of its own, which has to be awaited before the tap.
  const opened = page.context().waitForEvent('page');
  await ready.first().tap();
  await see(await opened, 'You are in the class');
});

journey(
  'A session turns live without a connection; in the evening one is planned for the next morning and corrected twice',
  async ({page, school}) => {
    const {classname = '', sectionname = ''} = school.schools()[0]!.accounts[0]!.students[0]!;
    // The pattern fits the beginning only, because a field's button may go on with the chosen
    // value.
    const press = (name: string) => page.getByRole('button', {name: new RegExp(`^${name}`)}).tap();
    const choose = async (field: string, ...names: string[]) => {
      await press(field);
      for (const name of names) {
        await tap(page, name);
      }
    };
    const setTime = async (field: string, time: string) => {
      await press(field);
      await page.getByLabel('Time', {exact: true}).fill(time);
      await tap(page, 'OK');
    };
    await setClock(page, '2027-02-28T18:10:00');
    await openRoute(page, 'TeacherEconnectList', undefined, {employee: 'Teacher'});
    await see(page, 'Active and passive voice');
    const live = page.getByText('Live', {exact: true});
    await expect(live.count()).resolves.toBe(2);
    // From here on no new list arrives, so the session has to turn live by the app's own clock,
    // which moves from 18:10:00 to 18:12:10.
    school.trouble({path: 'api/employee/EconnectDetails', kind: 'cut', times: 'all'});
    await page.clock.fastForward(130_000);
    // Counted from zero, this is the third live session after the two before.
    await live.nth(2).waitFor();
    school.endTrouble();

    await tap(page, 'New session');
    await choose('Class', classname);
    await choose('Section', `${classname}-${sectionname}`, 'APPLY');
    await choose('Subject', 'English');
    await type(page, 'Topic', 'Haiku');
    await type(page, 'Meeting URL', 'https://meet.school.example/haiku');
    // The day after 28 February lies in the next month, so the calendar has to be turned first.
    await choose('Date', 'Next month', '1 March 2027');
    await setTime('Start Time', '08:00');
    await setTime('End Time', '08:40');
    await type(page, 'Description', 'Three lines are enough.');
    // The school stores the session although the form reports a failure; the second Create must
    // end in success without another entry.
    school.trouble({path: 'api/employee/AddEconnect', kind: 'lost'});
    await tap(page, 'Create');
    await see(page, 'The session was not saved.');
    // Two seconds keep the list loading long enough for the refresh sign to be seen; the trouble
    // ends afterwards so that the edits are not delayed.
    school.trouble({path: 'api/employee/EconnectDetails', kind: 'slow', ms: 2000, times: 'all'});
    await tap(page, 'Create');
    await see(page, 'Saved Successfully');
    await page.getByLabel('Refreshing').first().waitFor();
    school.endTrouble();

    await tap(page, 'Upcoming');
    for (const topic of ['Haiku and tanka', 'Haiku, tanka and limerick']) {
      // The pattern matches the old topic as well as the one after the first change.
      await page.getByLabel(/^Actions for Haiku/).tap();
      await tap(page, 'Edit');
      await type(page, 'Topic', topic);
      await tap(page, 'Update');
      await see(page, topic);
    }
    // The log holds three requests, the first Create and two changes. Had the second Create sent
    // one, changes would hold three.
    const [created, ...changes] = school
      .requests()
      .filter(({path}) => path === 'api/employee/AddEconnect')
      .map(({fields}) => fields);
    expect(changes).toHaveLength(2);
    // The id and the subject may differ from the creation. The times are compared by themselves,
    // with seconds, and the remaining fields must equal what was first sent, so that an edit does
    // not alter them.
    for (const {id: _, subject: __, meeting_time, meeting_end_time, ...same} of changes) {
      expect([meeting_time, meeting_end_time]).toEqual(['08:00:00', '08:40:00']);
      expect(created).toMatchObject(same);
    }
    await openRoute(page, 'Econnect', undefined, user);
    await tap(page, 'Upcoming');
    await see(page, 'Haiku, tanka and limerick');
  },
);

journey(
  'A discussion is answered with words and a file; what could not leave is still there',
  async ({page, school}) => {
    await openRoute(page, 'DIscussionList', undefined, user);
    await tap(page, 'What can we do with less plastic?');
    await type(page, 'Write a message', 'Glass jars!');
    // Half a second lets the user go back before the failure, which then has to be told on the
    // list.
    school.trouble({path: 'api/mobile/StudentSaveDiscussionComment', kind: 'cut', ms: 500});
    await tap(page, 'Send');
    await tap(page, 'Back');
    await tap(page, 'Your comment was not sent.'); // hides it
    await tap(page, 'What can we do with less plastic?');
    school.trouble({path: 'api/mobile/StudentSaveDiscussionComment', kind: 'lost'});
    // Nothing is typed again: the words must have survived the way out and back.
    await tap(page, 'Send');
    await see(page, /^Cannot connect to the server/);
    await tap(page, 'Back');
    school.trouble({path: 'api/mobile/StudentDiscussionCommentList', kind: 'slow'});
    await tap(page, 'What can we do with less plastic?');
    await tap(page, 'Send');
    // A textarea shows its placeholder only while it is empty, so this waits until the comment
    // counts as sent.
    await page.locator('textarea:placeholder-shown').waitFor();
    const comments = () =>
      school.requests().filter(({path}) => /SaveDiscussionComment$/.test(path)).length;
    // The cut and the lost request make two; the third Send finds the comment in the thread and
    // posts nothing.
    expect(comments()).toBe(2);
    await see(page, 'Glass jars!');

    // Once the thread shows a lost one, the same words are another comment.
    await type(page, 'Write a message', 'Yes!');
    school.trouble({path: 'api/mobile/StudentSaveDiscussionComment', kind: 'lost'});
    await tap(page, 'Send');
    await see(page, /^Cannot connect to the server/);
    // Ten seconds bring the next look at the thread. It contains the lost comment, so the field is
    // emptied without another Send.
    await page.clock.fastForward(10_000);
    await page.locator('textarea:placeholder-shown').waitFor();
    await type(page, 'Write a message', 'Yes!');
    await tap(page, 'Send');
    await page.locator('textarea:placeholder-shown').waitFor();
    // The same words sent twice on purpose add two requests to the former two.
    expect(comments()).toBe(4);

    await tap(page, 'Attach a file');
    const chosen = page.waitForEvent('filechooser');
    await tap(page, 'Open Docs');
    await (await chosen).setFiles('demo-school/files/book-fair.png');
    await see(page, 'Discussion Forum', 'book-fair.png');
    await type(page, 'Write a message', 'Like these');
    // A refusal must keep the file and the text, so the next Send works without choosing them
    // again.
    school.trouble({
      path: 'api/mobile/StudentSaveDiscussionComment',
      kind: 'refused',
      message: 'The discussion is closed for an hour',
    });
    await tap(page, 'Send');
    await see(page, 'The discussion is closed for an hour', 'book-fair.png');
    await tap(page, 'Send');
    await see(page, 'Like these', 'What can we do with less plastic?');
  },
);

journey('A comment outlives an ended session, but is not posted twice', async ({page, school}) => {
  // The next regular request for the comments is answered with 401, which leads to the sign-in;
  // afterwards the user walks back to the same thread.
  const endSession = async () => {
    const path = 'api/mobile/StudentDiscussionCommentList';
    school.trouble({path, kind: 'status', status: 401});
    await page.clock.fastForward(10_000);
    await signInAgain(page);
    await tap(page, 'Discussion');
    await tap(page, 'What can we do with less plastic?');
  };
  await openRoute(page, 'DIscussionList', undefined, user);
  await tap(page, 'What can we do with less plastic?');
  await type(page, 'Write a message', 'Glass jars!');
  await endSession();
  // The draft has to be there again after the new sign-in; an empty field would show its
  // placeholder.
  await page.locator('textarea:not(:placeholder-shown)').waitFor();
  // The comment is still under way for a second when the session ends, so its answer may come too
  // late for the screen.
  school.trouble({path: 'api/mobile/StudentSaveDiscussionComment', kind: 'slow', ms: 1000});
  await tap(page, 'Send');
  await endSession();
  await see(page, 'Glass jars!');
  await page.locator('textarea:placeholder-shown').waitFor();
  // The comment reached the school before the session ended, so the app must not post the draft
  // again.
  expect(school.requests().filter(({path}) => /SaveDisc/.test(path))).toHaveLength(1);
});

journey('The bus drives on the map, and an old place is told as one', async ({page, school}) => {
  await openRoute(page, 'Transport', undefined, user);
  await see(page, /^Bus no -UK07 PA 2210/);
  const old = page.getByText(/^The bus was here at/);
  // Both a failed request and an answer full of nulls leave the last known place, marked with its
  // time; the next good answer ten seconds later removes the mark.
  for (const kind of ['cut', 'nulls'] as const) {
    school.trouble({path: 'api/mobile/vehicleTracking', kind});
    await page.clock.fastForward(10_000);
    await old.waitFor({timeout: 20_000});
    await page.clock.fastForward(10_000);
    await old.waitFor({state: 'hidden', timeout: 20_000});
  }
  await tap(page, 'Live Tracking');
  await see(page, /^Bus no - UK07 PA 2210/);
});
