import {journey} from './support/journey';
import {openRoute, see, setClock, tap, type, visibleTexts} from './support/phone';

const teacher = {employee: 'Teacher'} as const;

journey(
  'A clock-in takes no uncertain place, goes out after a lost connection and stands in the month',
  async ({page, school}) => {
    await setClock(page, '2026-12-31T15:15');
    await page.context().grantPermissions(['geolocation']);
    const place = {latitude: 30.34, longitude: 78.06};
    await page.context().setGeolocation({...place, accuracy: 5000});
    await openRoute(page, 'StaffMyAttendance', undefined, teacher);
    await tap(page, 'Clock-In');
    await see(page, 'Confirm Clock-In');
    await tap(page, 'SUBMIT');
    await see(page, 'Please add your Image');
    await tap(page, 'OK');
    expect(await visibleTexts(page)).not.toContain('78.06');

    await page.context().setGeolocation({...place, accuracy: 20});
    await see(page, '78.06', /Dehradun/);
    const chooser = page.waitForEvent('filechooser');
    await tap(page, 'Click Photo');
    await (
      await chooser
    ).setFiles({name: 'me.png', mimeType: 'image/png', buffer: Buffer.from('x')});
    await type(page, 'Comments', 'At the gate');
    school.trouble({path: 'api/employee/staffImageBiomatricPunchService', kind: 'lost'});
    await tap(page, 'SUBMIT');
    await see(page, /Cannot connect/);
    await tap(page, 'OK');
    await tap(page, 'SUBMIT');
    await see(page, /^Your Attendance Updated Successfully. It is that of 3:15 PM/);
    await openRoute(page, 'StaffMyAttendance', undefined, teacher);
    await tap(page, 'Thu, 31 Dec');
    await see(page, 'Thu, 31 Dec, 2026 | 03:15 PM - NA');
  },
);

journey(
  'Staff days go over New Year, and never stand under another day',
  async ({page, school}) => {
    await setClock(page, '2026-12-31T18:00');
    await openRoute(page, 'TeacherAttendeceview', undefined, teacher);
    await see(page, 'December,2026', 'Meera Nair');
    await tap(page, 'Next month');
    await see(page, 'January,2027', 'Thursday, 31 Dec, 2026', 'Meera Nair');
    school.trouble({path: 'api/employee/AttendanceViewAccessDetails', kind: 'status'});
    await tap(page, 'Next day');
    await see(page, 'Something went wrong');
    expect(await visibleTexts(page)).not.toContain('Meera Nair');
    await tap(page, 'Try Again');
    await see(page, 'Meera Nair');
    const asked = school.requests().filter(({path}) => /AttendanceViewAccess/.test(path));
    expect(asked.map(({query}) => query.todate)).toEqual([
      '31-12-2026',
      '01-01-2027',
      '01-01-2027',
    ]);
  },
);
