/*
 * Two journeys look at a student's attendance, calendar and timetable under a clock that is set by
 * hand, so the days and months on the page are known. They let a request fail and check that the
 * page then shows neither another month's figures nor an empty timetable.
 */
import {journey} from './support/journey';
import {openRoute, restart, see, setClock, signIn, tap, visibleTexts} from './support/phone';

journey('A month of attendance, its periods, and never another month', async ({page, school}) => {
  // February has no 31st, so the step to the next month cannot simply keep the day.
  await setClock(page, '2027-01-31T09:00');
  await signIn(page);
  await tap(page, 'Attendance');
  await see(page, 'January 2027', 'Your Attendance Summary');
  school.trouble({path: 'api/mobile/studentattendance', kind: 'status'});
  await tap(page, 'Previous month');
  await see(page, 'December 2026', 'Something went wrong');
  expect(await visibleTexts(page)).not.toContain('Your Attendance Summary');
  await tap(page, 'Try Again');
  await see(page, 'Your Attendance Summary');
  await tap(page, 'Subject Wise');
  // 31 January 2027 is a Sunday and has no periods; the 30th, a Saturday, has some.
  await see(page, 'Today Attendance', 'No Data Found');
  await tap(page, '30');
  await see(page, '30-01-2027', '08:00 - 08:40');
  await tap(page, 'Next month');
  await see(page, 'February 2027', 'Choose a day');
  const asked = school.requests().filter(({path}) => /attendance$/i.test(path));
  // Further requests may be among them, such as the second try for December. The last date is the
  // end of February, which has 28 days in 2027.
  expect(asked.map(({query}) => query.date)).toEqual(
    expect.arrayContaining(['01-1-2027', '01-12-2026', '31-01-2027', '28-02-2027']),
  );
});

journey(
  'The timetable stands without a connection; the calendar is searched',
  async ({page, school}) => {
    await setClock(page, '2027-03-31T09:00');
    await openRoute(page, 'CalendarView', undefined, {user: 'student'});
    await see(page, 'March, 2027', 'Open House');
    await tap(page, '28 March 2027');
    await see(page, 'No events found');
    await tap(page, '28 March 2027');
    await tap(page, 'Previous month');
    await see(page, 'February, 2027');

    await openRoute(page, 'TimeTable', undefined, {user: 'student'});
    await see(page, 'Today', '08:00 AM');
    await tap(page, 'Sun');
    await see(page, 'Time Table Not Found!');
    // Every try fails from here on, so after the restart the lessons can only come from what was
    // kept of the visit before.
    school.trouble({path: 'api/mobile/studenttimetable', kind: 'cut', times: 'all'});
    await restart(page, 'TimeTable');
    await see(page, /Cannot connect/, 'Today', '08:00 AM');
  },
);
