import type {Page} from 'playwright-core';

import {journey} from './support/journey';
import {openRoute, see, signInAgain, tap, tapNotification, type} from './support/phone';

/** Waits until it stands inside the page's window, not only somewhere on the page. */
const comesIntoView = (page: Page, text: string) =>
  page.getByText(text, {exact: true}).evaluate(
    element =>
      new Promise<void>(resolve => {
        const watch = ([entry]: IntersectionObserverEntry[]) => entry?.isIntersecting && resolve();
        new IntersectionObserver(watch).observe(element);
      }),
  );

const pick = async (page: Page, ...names: string[]) => {
  await tap(page, 'Upload Attachment');
  const chosen = page.waitForEvent('filechooser');
  await tap(page, 'Open Gallery');
  await (await chosen).setFiles(names.map(name => `demo-school/files/${name}`));
  await see(page, ...names);
};

journey(
  'A new mail arrives by itself and is answered; one whose sending failed loses nothing',
  async ({page, school}) => {
    await openRoute(page, 'MailBox', undefined, {user: 'student'});
    await see(page, 'Great progress in Mathematics');
    school.mail({subject: 'The green bottle'});
    await page.clock.fastForward(15_000);
    await see(page, 'The green bottle');
    const newest = await page.getByText('The green bottle').boundingBox();
    expect(newest!.y).toBeGreaterThan(150);

    await tap(page, 'Compose');
    await page.getByText('Upload Attachment').scrollIntoViewIfNeeded();
    await tap(page, 'Send');
    await comesIntoView(page, 'Class Teacher');
    await tap(page, 'Class Teacher');
    await tap(page, 'Query');
    await type(page, 'Subject', 'Lost water bottle');
    await type(page, 'Message', 'Has anybody found a green bottle?');
    await pick(page, 'book-fair.png', 'cricket-final.png');
    // Whoever reads something else meanwhile hears of it, too.
    school.trouble({path: 'api/mobile/Compose', kind: 'lost', ms: 1000});
    await tap(page, 'Send');
    await tapNotification(page, 'Student Homework');
    await see(page, 'A letter to a friend', /^Your mail was not sent. Cannot connect/);
    await tap(page, 'Back');
    await see(page, /^Your mail was not sent/, 'book-fair.png', 'cricket-final.png');
    await tap(page, 'Send');
    await see(page, 'Mail Sent Successfully', 'All Mails');
    expect(school.requests().filter(({path}) => path === 'api/mobile/Compose')).toHaveLength(1);
    await tap(page, 'Sent');
    await see(page, '2 Attachmets');
    await tap(page, 'Lost water bottle');
    await see(page, 'Has anybody found a green bottle?', 'cricket-final.png');

    await tap(page, 'Back');
    await tap(page, 'Inbox');
    await tap(page, 'The green bottle');
    await tap(page, 'Reply');
    await type(page, 'Message', 'That is ours, thank you!');
    await pick(page, 'tree-planting.png');
    school.trouble({path: 'api/mobile/ReplyTeacherCommunication', kind: 'lost'});
    await tap(page, 'Send');
    await see(page, /^Your mail was not sent/);
    school.trouble({path: 'api/mobile/studentoutbox', kind: 'slow', ms: 2000, times: 'all'});
    await tap(page, 'Send');
    await see(page, 'Mail Sent Successfully', 'All Mails');
    const answers = school.requests().filter(({path}) => path.includes('ReplyTeacher'));
    expect(answers).toHaveLength(1);
    await tap(page, 'Sent');
    await page.getByLabel('Refreshing').waitFor();
    await tap(page, 'Re: The green bottle');
    await see(page, 'That is ours, thank you!', 'tree-planting.png');
  },
);

journey('A mail outlives a session that ends as it is sent', async ({page, school}) => {
  await openRoute(page, 'ComposeMail', undefined, {user: 'student'});
  await tap(page, 'Class Teacher');
  await tap(page, 'Query');
  await type(page, 'Subject', 'Lost water bottle');
  await type(page, 'Message', 'Has anybody found a green bottle?');
  await pick(page, 'book-fair.png');
  school.trouble({path: 'api/mobile/Compose', kind: 'status', status: 401});
  await tap(page, 'Send');
  await signInAgain(page);
  await tapNotification(page, 'Communication');
  await tap(page, 'Compose');
  await see(page, 'Query', 'book-fair.png');
  await tap(page, 'Send');
  await see(page, 'Mail Sent Successfully', 'All Mails');
  await tap(page, 'Sent');
  await tap(page, 'Lost water bottle');
  await see(page, 'Has anybody found a green bottle?', 'book-fair.png');
});
