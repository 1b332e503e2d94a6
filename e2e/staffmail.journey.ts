import type {Page} from 'playwright-core';

import {journey} from './support/journey';
import {openRoute, see, tap, type} from './support/phone';

/** Opens a field of the form and taps what its list offers. */
const choose = async (page: Page, field: string, ...names: string[]) => {
  await page.getByRole('button', {name: new RegExp(`^${field}`)}).tap();
  for (const name of names) {
    await tap(page, name);
  }
};

journey(
  'A teacher answers a mail and writes to a group of her class, of which one student answers her',
  async ({page, school}) => {
    const {classname, sectionname} = school.schools()[0]!.accounts[0]!.students[0]!;
    await openRoute(page, 'TeacherMailBox', undefined, {employee: 'Teacher'});
    await see(page, 'Fever since last night');
    school.mail({user: 'teacher', subject: 'The blue umbrella'});
    await page.clock.fastForward(15_000);
    await tap(page, 'The blue umbrella');
    await tap(page, 'Reply');
    await type(page, 'Message', 'It hangs at the door.');
    school.trouble({path: 'api/employee/replycommunication', kind: 'cut'});
    await tap(page, 'Send');
    await see(page, /^Your mail was not sent/);
    await tap(page, 'Send');
    await see(page, 'Mail Sent Successfully', 'All Mails');

    await tap(page, 'Compose');
    await choose(page, 'To', 'Student');
    await choose(page, 'Class', `${classname}-${sectionname}`, 'Select');
    await choose(page, 'Student Name', 'Select all', 'Select');
    await choose(page, 'Group', 'Debate Team');
    await choose(page, 'Student Name', 'Select all', 'Select');
    await choose(page, 'Communication Type', 'Leave');
    await type(page, 'Subject', 'Debate on Friday');
    await tap(page, 'Send');
    await see(page, 'Failed to send the mail.');
    await choose(page, 'Communication Type', 'Query');
    await tap(page, 'Send');
    await see(page, 'Mail Sent Successfully', 'All Mails');
    const [refused, sent, ...others] = school
      .requests()
      .filter(({path}) => path === 'api/employee/createmessageservice');
    expect(others).toEqual([]);
    expect(sent!.fields.mul_studentid).toBe(refused!.fields.mul_studentid);
    expect(String(sent!.fields.mul_studentid).split(',').length).toBeLessThan(15);

    await openRoute(page, 'MailBox', undefined, {user: 'student'});
    await tap(page, 'Debate on Friday');
    await tap(page, 'Reply');
    await type(page, 'Message', 'I speak first.');
    await tap(page, 'Send');
    await see(page, 'Mail Sent Successfully');
    await openRoute(page, 'TeacherMailBox', undefined, {employee: 'Teacher'});
    await see(page, 'Re: Debate on Friday');
  },
);

journey(
  'A mail is forwarded with its files or not at all; the office answers in its own mailbox',
  async ({page, school}) => {
    const files = ['plan.pdf', 'lost.pdf'].map(filename => ({
      filename,
      servingUrl: `${school.url}/files/${filename}`,
      content_type: 'application/pdf',
    }));
    const data = {subject: 'Sports Day', message: 'See the plan.', employeename: 'Anil Bisht'};
    school.trouble({path: 'files/lost.pdf', kind: 'status', status: 404});
    await openRoute(page, 'ForwardMail', {data: {...data, image_array: files}}, {user: 'student'});
    await tap(page, 'Principal');
    await tap(page, 'Send');
    await see(page, /“lost.pdf” could not be loaded/);
    await tap(page, 'Send');
    await see(page, 'Message Sent');
    await tap(page, 'Sent');
    await see(page, 'FWD: Sports Day', '2 Attachmets');

    await openRoute(page, 'SchoolMailBox', undefined, {employee: 'Admin'});
    await tap(page, 'Open search');
    await type(page, 'Search here', 'sports');
    await tap(page, /^FWD/);
    await tap(page, 'Reply');
    await type(page, 'Message', 'Thank you.');
    await tap(page, 'Send');
    await see(page, 'Mail Sent Successfully', 'School Mail Box');
    await tap(page, 'Sent');
    await see(page, 'Re: FWD: Sports Day');
  },
);
