import {journey} from './support/journey';
import {openRoute, restart, see, signIn, tap, type} from './support/phone';

journey('A school code typed in finds its school', async ({page, school}) => {
  await openRoute(page);
  await type(page, 'Enter school code here', 'demo');
  await tap(page, 'Proceed');
  await see(page, /Green Valley Public School/i);
  expect(school.requests().map(({path}) => path)).toContain('api/schools');
});

journey('A restart keeps the session', async ({page}) => {
  await signIn(page, {user: 'student'});
  await see(page, /Dashboard/);
  await restart(page);
  await see(page, /Dashboard/);
});
