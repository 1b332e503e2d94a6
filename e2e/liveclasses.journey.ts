import {journey} from './support/journey';
import {openRoute, phoneZone, see, tap, type} from './support/phone';

const user = {user: 'student'};

journey('A class turns live by itself and is joined', async ({page, school}) => {
  await page.clock.install();
  await openRoute(page, 'Econnect', undefined, user);
  await see(page, 'Linear equations in one variable');
  const ready = page.getByRole('button', {name: 'Join Now', disabled: false});
  const before = await ready.count();

  const soon = new Date(Date.now() + 3 * 60_000);
  school.clock(soon.toLocaleString('sv', {timeZone: phoneZone}));
  school.trouble({path: 'api/mobile/studentLiveClassesDashboard', kind: 'cut'});
  await page.clock.fastForward(15_000);
  await see(page, /^Cannot connect to the server/);
  await page.clock.fastForward(15_000);
  await ready.nth(before).waitFor();
  const opened = page.context().waitForEvent('page');
  await ready.first().tap();
  await see(await opened, 'You are in the class');
});

journey(
  'A discussion is answered with words and a file; what could not leave is still there',
  async ({page, school}) => {
    await page.clock.install();
    await openRoute(page, 'DIscussionList', undefined, user);
    await tap(page, 'What can we do with less plastic?');
    await type(page, 'Write a message', 'Glass jars!');
    school.trouble({path: 'api/mobile/StudentSaveDiscussionComment', kind: 'cut'});
    await tap(page, 'Send');
    await see(page, /^Cannot connect to the server/);
    await tap(page, 'Send');
    await see(page, 'Glass jars!');

    await tap(page, 'Attach a file');
    const chosen = page.waitForEvent('filechooser');
    await tap(page, 'Open Docs');
    await (await chosen).setFiles('demo-school/files/book-fair.png');
    await see(page, 'Discussion Forum', 'book-fair.png');
    await type(page, 'Write a message', 'Like these');
    school.trouble({
      path: 'api/mobile/StudentSaveDiscussionComment',
      kind: 'refused',
      message: 'The discussion is closed for an hour',
    });
    await tap(page, 'Send');
    await see(page, 'The discussion is closed for an hour', 'book-fair.png');
    await tap(page, 'Send');
    await see(page, 'Like these', 'What can we do with less plastic?');
  },
);

journey('The bus drives on the map, and an old place is told as one', async ({page, school}) => {
  await page.clock.install();
  await openRoute(page, 'Transport', undefined, user);
  await see(page, /^Bus no -UK07 PA 2210/);
  school.trouble({path: 'api/mobile/vehicleTracking', kind: 'cut'});
  await page.clock.fastForward(10_000);
  await see(page, /^The bus was here at/);
  await tap(page, 'Live Tracking');
  await see(page, /^Bus no - UK07 PA 2210/);
});
