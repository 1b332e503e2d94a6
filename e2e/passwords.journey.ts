import {journey} from './support/journey';
import {openRoute, restart, see, tap, type} from './support/phone';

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
  // as phones suggest their own
  await type(page, 'Phone Number', '+91 98765 43210');
  await tap(page, 'CONTINUE');
  await tap(page, 'Resend Code');
  await see(page, 'OTP Resent Successfully');
  await tap(page, 'OK');
  await type(page, 'Enter OTP', 'Your OTP is 1234');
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

  await restart(page, 'ChangePassword');
  await type(page, 'Current password', 'fresh-start');
  await type(page, /^New password$/, 'second-start2');
  await type(page, /^Confirm new password$/, 'second-start2');
  await tap(page, 'Update Password');
  await see(page, 'Wrong Password');
  await type(page, 'Current password', 'fresh-start1');
  await tap(page, 'Update Password');
  await see(page, 'Password Changed Successfully', 'Enter School Code');
});
