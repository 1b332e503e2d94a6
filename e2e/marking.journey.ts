import type {Page} from 'playwright-core';

import {journey} from './support/journey';
import {openRoute, see, setClock, tap, visibleTexts} from './support/phone';

const teacher = {employee: 'Teacher'} as const;

/** Chooses a day of this month in the calendar that the text opens. */
const chooseDay = async (page: Page, opener: string | RegExp, day: string) => {
  await tap(page, opener);
  await tap(page, day);
};

journey(
  'A class is marked under a filter and saved whole, for the chosen day',
  async ({page, school}) => {
    await setClock(page, '2027-01-15T09:00');
    await openRoute(page, 'StudentAttendance', undefined, teacher);
    await see(page, 'VIII-A');
    await chooseDay(page, /15 Jan,2027/, '14');
    await tap(page, 'IX-A');
    await see(page, 'Class-IX-A', 'Thursday, 14 Jan, 2027', 'Ananya Iyer');
    await tap(page, 'Ananya Iyer');
    await tap(page, 'Absent');
    await tap(page, 'All');
    await tap(page, 'AB');
    await see(page, 'AB', 'Ananya Iyer');
    await tap(page, 'Save & Continue');
    await see(page, 'Are you sure to submit?', '35');

    const path = 'api/employee/createdailyattendance';
    school.trouble({path, kind: 'refused', message: 'The day is closed'});
    await tap(page, 'SAVE CHANGES');
    await see(page, 'The attendance was not saved.', 'The day is closed');
    await tap(page, 'OK');
    await tap(page, 'SAVE CHANGES');
    await see(page, 'Attendance saved successfully');
    await tap(page, 'OK');
    // Some schools answer a save with nothing: the marks are there.
    await tap(page, 'Save & Continue');
    school.trouble({path, kind: 'empty'});
    await tap(page, 'SAVE CHANGES');
    await see(page, 'The attendance has been saved.');
    await tap(page, 'OK');

    await tap(page, 'Back');
    await see(page, /14 Jan,2027/, 'Meera Nair');
    await chooseDay(page, /14 Jan,2027/, '15');
    await see(page, '___');
    expect(await visibleTexts(page)).not.toContain('Meera Nair');

    // Everybody is there, and only the answer gets lost: the parents' SMS has gone out.
    await tap(page, 'IX-A');
    await tap(page, 'Save & Continue');
    await page.getByRole('switch', {name: 'Send SMS'}).click();
    school.trouble({path, kind: 'lost'});
    await tap(page, 'SAVE CHANGES');
    await see(page, 'The attendance is not confirmed yet.', /internet/);
    await tap(page, 'OK');
    await tap(page, 'SAVE CHANGES');
    await see(page, 'The parents may already have an SMS.');
    await tap(page, 'Save without SMS');
    await see(page, 'Attendance saved successfully');
    const saves = school.requests().filter(one => one.path === path);
    const withSms = saves.filter(({fields}) =>
      /"is_sms_send":true/.test(String(fields.attendancedata)),
    );
    expect([saves.length, withSms.length]).toEqual([5, 1]);
  },
);

journey(
  'A period and a hostel are marked; what did not arrive can be sent again, also after midnight',
  async ({page, school}) => {
    await setClock(page, '2027-01-15T09:00');
    await openRoute(page, 'StudentAttendance', undefined, teacher);
    await see(page, 'VIII-A');
    await tap(page, 'Subject Wise');
    await tap(page, 'IX-B');
    await see(page, 'Class IX-B', 'Subject English');
    await chooseDay(page, '15 Jan, 2027', '14');
    await tap(page, 'Submit');
    await see(page, 'Class-IX-B');
    await tap(page, 'Save & Continue');
    const path = 'api/employee/updatePeriodwiseStudent';
    school.trouble({path, kind: 'empty'});
    await tap(page, 'SAVE CHANGES');
    await see(page, 'The attendance is not confirmed yet.');
    await tap(page, 'OK');
    await tap(page, 'SAVE CHANGES');
    await see(page, 'Attendance saved successfully');
    await tap(page, 'OK');
    await tap(page, 'Back');
    await chooseDay(page, /15 Jan,2027/, '14');
    await see(page, /^Present - 45$/);

    await openRoute(page, 'HostelAttendance', undefined, teacher);
    await see(page, 'Medical (In-campus) : 1');
    await tap(page, 'Himalaya House');
    await tap(page, 'Search');
    await page.getByRole('searchbox').fill('rohan');
    await tap(page, 'Rohan Reddy');
    await tap(page, 'Medical (In-campus)');
    await page.clock.fastForward('16:00:00');
    await tap(page, 'SAVE & CONTINUE');
    school.trouble({path: 'api/admin/updateHostelStudentAttendance', kind: 'cut'});
    await tap(page, 'SAVE CHANGES');
    await see(page, 'This is the attendance of Friday, 15 Jan, 2027.');
    await tap(page, 'Save');
    await see(page, 'The attendance is not confirmed yet.', /Cannot connect/);
    await tap(page, 'OK');
    await tap(page, 'SAVE CHANGES');
    await tap(page, 'Save');
    await see(page, 'Hostel attendance saved successfully');
    await tap(page, 'OK');
    await tap(page, 'Back');
    await see(page, 'Fri | 15 Jan, 2027', 'Medical (In-campus) : 2');
    await tap(page, 'Himalaya House');
    await see(page, /^Rohan Reddy,.*Medical \(In-campus\)$/);
  },
);
