import {journey} from './support/journey';
import {openRoute, see, tap} from './support/phone';

const teacher = {employee: 'Teacher'} as const;

journey('A class is marked under a filter and saved whole', async ({page, school}) => {
  await openRoute(page, 'StudentAttendance', undefined, teacher);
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
