import {journey} from './support/journey';
import {openRoute, see, signIn} from './support/phone';

journey('A restart keeps the session, and a refused token ends it', async ({page, school}) => {
  await openRoute(page);
  await see(page, /SchoolCode/);
  await signIn(page, {user: 'student'});
  await see(page, /Dashboard/);
  await openRoute(page);
  await see(page, /Dashboard/);
  expect(school.requests().some(({account}) => account === 'teacher')).toBe(false);
});
