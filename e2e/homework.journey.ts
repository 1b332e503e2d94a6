import type {Page} from 'playwright-core';

import {journey} from './support/journey';
import {openRoute, see, tap, type} from './support/phone';

const pick = async (page: Page, ...names: string[]) => {
  await tap(page, 'Upload your files here');
  const chosen = page.waitForEvent('filechooser');
  await tap(page, 'Open Gallery');
  await (await chosen).setFiles(names.map(name => `demo-school/files/${name}`));
  await see(page, ...names);
};

journey(
  'Two homeworks are answered one after the other; an answer that could not leave loses nothing',
  async ({page, school}) => {
    await openRoute(page, 'HomeworkMainScreen', undefined, {user: 'student'});
    await tap(page, 'Filter');
    await tap(page, 'Mathematics');
    await tap(page, 'Apply');
    await page.getByText('A letter to a friend').first().waitFor({state: 'hidden'});

    await page.getByText('Fractions: exercise 7.3').first().tap();
    await type(page, 'Answer', 'It is five sixths');
    await pick(page, 'book-fair.png', 'cricket-final.png');
    school.trouble({path: 'api/mobile/studentsubmithomework', kind: 'cut'});
    await tap(page, 'SUBMIT');
    await see(page, /^Your answer was not sent/, 'book-fair.png');
    await tap(page, 'SUBMIT');
    await see(page, 'Homework Sent Successfully', 'It is five sixths', 'Not Provided Yet');

    await tap(page, 'Filter');
    await tap(page, 'Mathematics');
    await tap(page, 'English');
    await tap(page, 'Apply');
    await page.getByText('A letter to a friend').first().tap();
    await type(page, 'Answer', 'Dear Asha, we have a new library');
    await tap(page, 'SUBMIT');
    await see(page, 'Homework Sent Successfully', 'Dear Asha, we have a new library');
    await tap(page, 'Submitted');
    await page.getByText('SUBMITTED').first().waitFor();
    const sent = school.requests().filter(({path}) => path.endsWith('studentsubmithomework'));
    expect(sent.map(({names}) => names.length)).toEqual([3, 3, 1]);
  },
);

journey(
  'The page of one homework takes an answer and leads to the list',
  async ({page, school}) => {
    const data = {id: 500010001, assignmentname: 'A letter to a friend'};
    await openRoute(page, 'HomeworkDetails', {data}, {user: 'student'});
    await type(page, 'Answer', 'Dear Asha');
    const path = 'api/mobile/studentsubmithomework';
    school.trouble({path, kind: 'refused', message: 'Please write more'});
    await tap(page, 'Submit');
    await see(page, 'Your answer was not sent.', 'Please write more');
    await tap(page, 'Submit');
    await see(page, 'Homework Sent Successfully', 'Pending');
    await tap(page, 'Submitted');
    await see(page, 'A letter to a friend');
    expect(school.requests().filter(one => one.path.endsWith('homeworkseen'))).toHaveLength(1);
  },
);
