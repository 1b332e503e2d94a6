import {journey} from './support/journey';
import {openRoute, restart, see, signIn, tap, tapNotification, type} from './support/phone';

journey('A school code typed in finds its school', async ({page, school}) => {
  await openRoute(page);
  await type(page, 'Enter school code here', 'demo');
  await tap(page, 'Proceed');
  await see(page, /Green Valley Public School/i);
  expect(school.requests().map(({path}) => path)).toContain('api/schools');
});

journey('A restart keeps the session; a refused token ends it', async ({page, school}) => {
  await signIn(page, {user: 'student'});
  await see(page, 'Hello, Aarav Sharma');
  await restart(page);
  await see(page, 'Hello, Aarav Sharma');
  school.trouble({path: '*', kind: 'status', status: 401, times: 'all'});
  await openRoute(page);
  await see(page, 'Enter School Code');
});

journey('A tapped notification opens its screen', async ({page}) => {
  await signIn(page, {user: 'student'});
  await see(page, 'Hello, Aarav Sharma');
  await tapNotification(page, 'News');
  await see(page, 'Debate team reaches the state final');
});

journey('A page that cannot be rendered costs only itself', async ({page}) => {
  await openRoute(page, 'CircularDetail', {}, {user: 'student'});
  await see(page, 'Something went wrong', 'Try Again');
  await tap(page, 'Go back');
  await see(page, 'Hello, Aarav Sharma');
});

journey('A tapped notification loads its list anew, also beneath other screens', async ({page}) => {
  const news = 'Debate team reaches the state final';
  await openRoute(page, 'NewsList', undefined, {user: 'student'});
  await tap(page, news);
  await see(page, 'School News Details');
  const asked = page.waitForRequest(/schoolNews/);
  await tapNotification(page, 'News');
  await asked;
  await see(page, news, 'A robot that waters plants');
  await page.goBack();
  await see(page, 'Hello, Aarav Sharma');
});

journey('A tapped notification leaves an unsent form beneath it', async ({page}) => {
  await openRoute(page, 'MailBox', undefined, {user: 'student'});
  await tap(page, 'Compose');
  await type(page, 'Subject', 'Bus on Saturday');
  await tapNotification(page, 'Communication');
  await see(page, 'Inbox');
  await tapNotification(page, 'unheard of');
  await see(page, 'Hello, Aarav Sharma');
  await tap(page, 'Back');
  await see(page, 'Inbox');
  await tap(page, 'Back');
  const subject = page.getByLabel('Subject').or(page.getByPlaceholder('Subject'));
  expect(await subject.filter({visible: true}).inputValue()).toBe('Bus on Saturday');
});
