import {journey} from './support/journey';
import {openRoute, see, setClock, tap} from './support/phone';

const teacher = {employee: 'Teacher'} as const;

journey('A class is marked under a filter and saved whole', async ({page, school}) => {
  await setClock(page, '2027-01-15T09:00');
  await openRoute(page, 'StudentAttendance', undefined, teacher);
  await see(page, 'VIII-A');
  await tap(page, 'IX-A');
  await see(page, 'Class-IX-A', 'Ananya Iyer');
  await tap(page, 'Ananya Iyer');
  await tap(page, 'Absent');
  await tap(page, 'All');
  await tap(page, 'AB');
  await see(page, 'AB', 'Ananya Iyer');
  await tap(page, 'Save & Continue');
  await see(page, 'Are you sure to submit?', '44');

  const path = 'api/employee/createdailyattendance';
  school.trouble({path, kind: 'refused', message: 'The day is closed'});
  await tap(page, 'SAVE CHANGES');
  await see(page, 'The attendance was not saved.', 'The day is closed');
  await tap(page, 'OK');
  await tap(page, 'SAVE CHANGES');
  await see(page, 'Attendance saved successfully');
  await tap(page, 'OK');

  await tap(page, 'Back');
  await see(page, 'Meera Nair', /^Present - 44$/, /^Absent - 1$/);
});

journey(
  'A period and a hostel are marked; what did not arrive can be sent again',
  async ({page, school}) => {
    await setClock(page, '2027-01-15T09:00');
    await openRoute(page, 'StudentAttendance', undefined, teacher);
    await see(page, 'VIII-A');
    await tap(page, 'Subject Wise');
    await tap(page, 'IX-B');
    await see(page, 'Class IX-B', 'Subject English');
    await tap(page, 'Submit');
    await see(page, 'Class-IX-B');
    await tap(page, 'Save & Continue');
    await tap(page, 'SAVE CHANGES');
    await see(page, 'Attendance saved successfully');
    await tap(page, 'OK');
    await tap(page, 'Back');
    await see(page, /^Present - 45$/);

    await openRoute(page, 'HostelAttendance', undefined, teacher);
    await tap(page, 'Himalaya House');
    await tap(page, 'Search');
    await page.getByRole('searchbox').fill('rohan');
    await tap(page, 'Rohan Reddy');
    await tap(page, 'Medical (In-campus)');
    await tap(page, 'SAVE & CONTINUE');
    school.trouble({path: 'api/admin/updateHostelStudentAttendance', kind: 'cut'});
    await tap(page, 'SAVE CHANGES');
    await see(page, 'The attendance was not saved.', /Cannot connect/);
    await tap(page, 'OK');
    await tap(page, 'SAVE CHANGES');
    await see(page, 'Hostel attendance saved successfully');
    await tap(page, 'OK');
    await tap(page, 'Back');
    await tap(page, 'Himalaya House');
    await see(page, /^Rohan Reddy,.*Medical \(In-campus\)$/);
  },
);
