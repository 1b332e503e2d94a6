/*
 * Follows leave requests of students and employees from the form to the decision or the
 * withdrawal. Answers of the school get lost on purpose, and the app has to find out from the
 * school's data whether its request was carried out. The request log proves this: a second tap
 * after a lost answer ends in success without a second request. Dates are read from the form or
 * fixed by setClock, which has to run before the screen opens.
 */
import {journey} from './support/journey';
import {openRoute, see, setClock, tap, type} from './support/phone';

journey(
  'A leave is refused without losing a word, then sent, listed, and taken back',
  async ({page, school}) => {
    await openRoute(page, 'LeaveMainScreen', undefined, {user: 'student'});
    await see(page, '15 Days');
    await tap(page, 'Apply for leave');
    await tap(page, 'Tomorrow');
    const row = await page.getByRole('radio', {name: /Tomorrow/}).innerText();
    // The last line of the option's text is its date. A leave of one day carries that date twice
    // in the label of its delete button, as first and last day.
    const day = row.split('\n').at(-1);
    await tap(page, 'Sick Leave');
    await type(page, 'Reason', 'A cold');
    await tap(page, 'Upload Attachment');
    const chosen = page.waitForEvent('filechooser');
    await tap(page, 'Open Gallery');
    await (await chosen).setFiles('demo-school/files/book-fair.png');
    await see(page, 'book-fair.png');

    const path = 'api/mobile/createstudentleaves';
    school.trouble({path, kind: 'refused', message: 'The office is closed'});
    await tap(page, 'Apply');
    await see(page, 'Your leave was not sent.', 'The office is closed', 'book-fair.png');
    // The school accepts this request and its answer is dropped; the form still reports a failure
    // and has to keep its content.
    school.trouble({path, kind: 'lost'});
    await tap(page, 'Apply');
    await see(page, 'Your leave was not sent.', /internet/);
    await tap(page, 'Apply');
    await see(page, 'Leave Applied Successfully', '16 Days', 'A cold');
    // Three taps on Apply make two requests, the refused one and the lost one. The third finds the
    // leave at the school, and the count has risen from 15 to 16 days just once.
    expect(school.requests().filter(one => one.path === path)).toHaveLength(2);

    await tap(page, `Delete leave ${day} - ${day}`);
    // This deletion is carried out without an answer, so the fall back to 15 days shows that the
    // app checked the list.
    school.trouble({path: 'api/mobile/deleteStudentLeave', kind: 'lost'});
    await tap(page, 'Delete');
    await see(page, '15 Days');
    await page.getByText('A cold').waitFor({state: 'hidden'});
  },
);

const teacher = {employee: 'Teacher'} as const;

journey(
  'A student asks at midnight for the day that the form showed; the class teacher decides on it once',
  async ({page, school}) => {
    await setClock(page, '2027-01-04T23:59');
    await openRoute(page, 'ApplyLeaveScreen', undefined, {user: 'student'});
    await tap(page, 'Tomorrow');
    await tap(page, 'Sick Leave');
    await type(page, 'Reason', 'A cold');
    const asking = 'api/mobile/createstudentleaves';
    school.trouble({path: asking, kind: 'lost'});
    await tap(page, 'Apply');
    await see(page, 'Your leave was not sent.');
    // Two minutes lead from 23:59 to 00:01 on 5 January. The chosen day stays the same, but its
    // option is now called Today instead of Tomorrow; keeping the word instead would move the
    // leave to 6 January.
    await page.clock.fastForward(120_000);
    await page.getByRole('radio', {name: /Today\s*05 Jan, 2027/, checked: true}).waitFor();
    await tap(page, 'Apply');
    await see(page, 'Leave Applied Successfully', 'A cold', '05 Jan, 2027 - 05 Jan, 2027');
    // The lost request was for 5 January too, so the second Apply recognizes it and sends nothing.
    expect(school.requests().filter(one => one.path === asking)).toHaveLength(1);

    await openRoute(page, 'StudentLeaves', undefined, teacher);
    await tap(page, 'Filter');
    await tap(page, 'New');
    await tap(page, 'A cold');
    await type(page, 'Remarks', 'Get well soon');
    const path = 'api/employee/updatemyclassleave';
    school.trouble({path, kind: 'refused', message: 'The office is closed'});
    await tap(page, 'Approve');
    await see(page, 'Your decision was not sent.', 'The office is closed');
    school.trouble({path, kind: 'lost'});
    // The double click must count as one decision, as the request log shows below.
    await page.getByRole('button', {name: 'Approve'}).dblclick();
    await see(page, /internet/);
    // The approval has already reached the school, so this opposite choice must not overwrite it;
    // the app shows the stored decision and its remark instead.
    await tap(page, 'Reject');
    await see(page, 'The school has this leave as “Approved”.', 'Approved', 'Get well soon');
    await page.getByRole('button', {name: 'Approve'}).waitFor({state: 'hidden'});
    await tap(page, 'Back');
    await tap(page, 'A cold');
    await page.getByText('Get well soon').waitFor();
    await page.getByRole('button', {name: 'Approve'}).waitFor({state: 'hidden'});
    // One request was refused and one lost: neither the second click nor the Reject added another.
    expect(school.requests().filter(one => one.path === path)).toHaveLength(2);

    await openRoute(page, 'LeaveMainScreen', undefined, {user: 'student'});
    // Two levels up from the reason is the card, so that the status is sought in this leave and
    // not in another.
    const card = page.getByText('A cold').locator('xpath=../..');
    await card.getByText('Approved').waitFor();
  },
);

journey(
  'An employee asks for half a day with a photo, sees it in the history and withdraws it',
  async ({page, school}) => {
    // Takes the last match, since a screen below may hold a button with the same name.
    const pick = (field: RegExp) => page.getByRole('button', {name: field}).last().tap();
    await openRoute(page, 'MyLeave', undefined, teacher);
    await tap(page, 'Leave History');
    await see(page, 'My Leave Requests');
    await tap(page, 'Apply for leave');
    await pick(/^Select Full/);
    await tap(page, 'Second Half');
    await pick(/^Select Leave Type/);
    await tap(page, 'Casual Leave (CL)');
    await type(page, 'Reason', 'Bank at noon');
    await tap(page, 'Upload File');
    const chosen = page.waitForEvent('filechooser');
    await tap(page, 'Open Gallary');
    await (await chosen).setFiles('demo-school/files/book-fair.png');
    await see(page, 'book-fair.png');

    const path = 'api/employee/createStaffLeave';
    school.trouble({path, kind: 'lost'});
    await tap(page, 'Apply');
    await see(page, 'Your leave was not sent.', 'Second Half', 'book-fair.png');
    await tap(page, 'Apply');
    await see(page, 'Bank at noon');
    const sent = school.requests().filter(one => one.path === path);
    // The one entry shows that the second Apply sent nothing new and that the photo went along
    // with the first.
    expect(sent.map(({fields, files}) => [fields.fromdayid, fields.todayid, files.length])).toEqual(
      [['2', '2', 1]],
    );

    const menu = page.getByRole('button', {name: /^More about the leave/});
    // The div elements around the card match as well; the last one in document order is the
    // innermost that holds both the reason and the menu.
    const card = page.locator('div', {hasText: 'Bank at noon', has: menu}).last();
    await card.getByRole('button', {name: /^More about the leave/}).tap();
    school.trouble({path: 'api/employee/deleteStaffLeave', kind: 'lost'});
    await tap(page, 'Delete');
    await page.getByText('Bank at noon').waitFor({state: 'hidden'});
  },
);

journey('A remark on a colleague’s leave arrives whole', async ({page}) => {
  // Unescaped in form data, & would end the value, = and % would be misread and # could cut off
  // the rest.
  const remark = 'A&B = 50 % #1';
  await openRoute(page, 'TeamLeave', {comeFrom: 'Team Leave'}, teacher);
  await tap(page, 'Eye test in the morning');
  await type(page, 'Remarks', remark);
  await page.getByRole('button', {name: 'Approve'}).tap();
  await see(page, 'Filter');
  await tap(page, 'Eye test in the morning');
  await page.getByText(remark).waitFor();
  await page.getByRole('button', {name: 'Approve'}).waitFor({state: 'hidden'});
});
