import {journey} from './support/journey';
import {openRoute, restart, see, signIn, tap, tapNotification, type} from './support/phone';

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
  await page.getByRole('button', {name: 'Facebook', disabled: false}).waitFor();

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

journey('No mail leaves as another child', async ({page, school}) => {
  await openRoute(page, 'UserManagement', undefined, {user: 'parent'});
  school.trouble({path: 'api/mobile/familyUserSwitch', kind: 'slow', ms: 3000});
  await tap(page, /GV-1003/);
  await see(page, 'Refresh');
  await tapNotification(page, 'Communication');
  await see(page, 'You opened another page, so the user was not changed.');

  await tap(page, 'Compose');
  await type(page, 'Subject', 'Ananya has a fever');
  await tapNotification(page, 'Anything');
  await see(page, 'Hello, Ananya Mehta');
  await expect(page.getByLabel('Subject').count()).resolves.toBe(1);
  await tap(page, 'Menu');
  await tap(page, 'Manage User');
  await tap(page, /GV-1003/);
  await page.getByLabel('Subject').waitFor({state: 'detached'});
  await tap(page, 'Back');
  await see(page, 'Hello, Vihaan Mehta');
});
