import {journey} from './support/journey';
import {openRoute, restart, see, signIn, tap, type} from './support/phone';

journey('A student finds the branch, mistypes the password, signs in', async ({page, school}) => {
  await openRoute(page);
  await type(page, 'School Code', 'group');
  await tap(page, 'Proceed');
  await tap(page, /Baner/);
  await tap(page, 'Take me there');
  await type(page, 'User Id', 'Student');
  await type(page, /^Password$/, 'demo12345');
  await tap(page, 'Sign In');
  await see(page, 'Invalid Credentials');
  await type(page, /^Password$/, 'demo1234');
  school.trouble({path: 'api/mobile/login', kind: 'cut'});
  await tap(page, 'Sign In');
  await see(page, /^Cannot connect to the server/);
  school.trouble({path: 'api/mobile/login', kind: 'slow', ms: 800});
  await tap(page, 'Sign In');
  await see(page, 'Loading');
  await page.goBack();
  await see(page, 'Loading', 'RB-1001');
  await restart(page);
  await see(page, 'RB-1001');
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).not.toContain('demo1234');
});

journey('A child of a second school is added, left and removed', async ({page, school}) => {
  await signIn(page, {user: 'student'});
  await see(page, 'GV-1001');
  await tap(page, 'Menu');
  await tap(page, 'Manage User');
  await tap(page, 'Add profile');
  await type(page, 'Enter School Code', 'group');
  await tap(page, 'Proceed');
  await tap(page, /Baner/);
  await tap(page, 'Take me there');
  await type(page, 'User Id', 'student');
  await type(page, /^Password$/, 'demo1234');
  await tap(page, 'Add profile');
  await see(page, 'New User Added Successfully', 'RB-1001');

  await tap(page, 'Menu');
  await tap(page, 'Manage User');
  school.trouble({path: 'api/mobile/login', kind: 'status', status: 401});
  await tap(page, /GV-1001/);
  await see(page, 'User Not Updated');
  await tap(page, 'OK');
  await tap(page, /GV-1001/);
  await see(page, /^Hello/, 'GV-1001');
  await tap(page, 'Menu');
  await tap(page, 'Manage User');
  await page
    .getByRole('button', {name: /^Remove/})
    .last()
    .tap();
  await tap(page, 'Yes');
  await expect(page.getByText(/RB-1001/).count()).resolves.toBe(0);
});

journey('A forgotten password is set anew, then changed', async ({page}) => {
  await openRoute(page);
  await type(page, 'School Code', 'demo');
  await tap(page, 'Proceed');
  await tap(page, 'Forgot Password?');
  await type(page, 'Admission no', 'GV-1001');
  await tap(page, 'CONTINUE');
  await see(page, 'Provided details is incorrect');
  await tap(page, 'OK');
  await page.getByRole('button', {name: 'Date of Birth'}).tap();
  await tap(page, /^\w+ 20\d\d$/);
  await tap(page, '2012');
  await tap(page, /^Jun$/i);
  await tap(page, '15 June 2012');
  await tap(page, 'CONTINUE');
  await type(page, 'Phone Number', '9876543210');
  await tap(page, 'CONTINUE');
  await tap(page, 'Resend Code');
  await see(page, 'OTP Resent Successfully');
  await tap(page, 'OK');
  await type(page, 'Enter OTP', '1234');
  await tap(page, 'VERIFIED & CONTINUE');
  await type(page, /^New password$/, 'fresh-start1');
  await type(page, /^Confirm new password$/, 'fresh-start1');
  await tap(page, 'Update Password');
  await see(page, 'Successfully update');
  await tap(page, 'OK');
  await type(page, 'User Id', 'student');
  await type(page, /^Password$/, 'fresh-start1');
  await tap(page, 'Sign In');
  await see(page, 'GV-1001');

  await openRoute(page, 'ChangePassword');
  await type(page, 'Current password', 'fresh-start');
  await type(page, /^New password$/, 'second-start2');
  await type(page, /^Confirm new password$/, 'second-start2');
  await tap(page, 'Update Password');
  await see(page, 'Wrong Password');
  await type(page, 'Current password', 'fresh-start1');
  await tap(page, 'Update Password');
  await see(page, 'Password Changed Successfully', 'Enter School Code');
});
