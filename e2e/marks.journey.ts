import type {Page} from 'playwright-core';

import type {DemoSchool} from '../demo-school/server';
import {journey} from './support/journey';
import {openRoute, see, tap, type} from './support/phone';

/** The pupil who signs in as `student`; his class moves up with each school year. */
const studentOf = (school: DemoSchool) => school.schools()[0]!.accounts[0]!.students[0]!;

const choose = async (page: Page, field: string, choice: string) => {
  await page.getByRole('button', {name: field}).filter({visible: true}).last().tap();
  await tap(page, choice);
};

journey(
  'Marks whose save got no answer are there once after the next try, and the student sees his',
  async ({page, school}) => {
    const {classname, sectionname, enrollmentno} = studentOf(school);
    const rows = page.getByRole('button', {name: 'Adm No.'}).filter({visible: true});
    const enter = async (marks: string) => {
      await type(page, 'Marks', marks);
      await tap(page, 'Submit');
    };
    await openRoute(page, 'MarkEntry', undefined, {employee: 'Teacher'});
    await tap(page, 'Filter');
    await choose(page, 'Class', classname);
    await choose(page, 'Subject', 'English');
    await choose(page, 'Term', 'Term I');
    await tap(page, 'Apply');
    await tap(page, `Class: ${classname}-${sectionname}`);
    await rows.first().tap();
    await enter('7.25');
    await rows.filter({hasText: enrollmentno}).tap();
    await enter('0');
    school.trouble({path: 'api/employee/SaveEnterMarks', kind: 'lost'});
    await tap(page, 'Save');
    await see(page, /Cannot connect/, '2 marks are not confirmed yet');
    await tap(page, 'Save');
    await page.getByText('not confirmed yet').waitFor({state: 'hidden'});

    const held = school.marks();
    const places = held.map(each => [each.studentid, each.subject, each.term].join());
    expect(new Set(places).size).toBe(places.length);
    expect(held.filter(({marks}) => marks === '7.25')).toHaveLength(1);

    await openRoute(page, 'Performance', undefined, {user: 'student'});
    await see(page, '0%');
  },
);

journey(
  'A new meeting stands under its date, and the student reads what was said there',
  async ({page, school}) => {
    const {classname, sectionname, enrollmentno} = studentOf(school);
    await openRoute(page, 'PTMListScreen', undefined, {employee: 'Teacher'});
    await tap(page, 'Add PTM');
    await choose(page, 'Select Class & Section', `${classname}-${sectionname}`);
    await choose(page, 'PTM Date', '15');
    await type(page, 'Description', 'Choice of books');
    school.trouble({path: 'api/employee/AddPTM', kind: 'refused', message: 'The hall is taken'});
    await tap(page, 'Save');
    await see(page, 'The hall is taken');
    school.trouble({path: 'api/employee/AddPTM', kind: 'lost'});
    await tap(page, 'Save');
    await see(page, /Cannot connect/);
    await tap(page, 'Save');
    await choose(page, 'Date', '15');
    expect(school.requests().filter(({path}) => path === 'api/employee/AddPTM')).toHaveLength(2);
    await tap(page, /Choice of books/);
    await type(page, 'Search Student Name & Adm. No.', enrollmentno.toLowerCase());
    await see(page, 'Total Student: 1');
    await tap(page, `Adm. No.: ${enrollmentno}`);
    await choose(page, 'Attended By', 'Mother');
    await type(page, 'Teacher Remarks', 'Reads a book a week.');
    await type(page, 'Parent Remarks', 'We are glad.');
    // The fresh list does not arrive: the talk must stand there all the same.
    school.trouble({path: 'api/employee/PTMStudentDetails', kind: 'cut'});
    await tap(page, 'Save');
    await see(page, /Cannot connect/, /Reads a book a week/, 'Completed');
    await tap(page, `Adm. No.: ${enrollmentno}`);
    expect(await page.getByLabel('Parent Remarks').inputValue()).toBe('We are glad.');
    await tap(page, 'Cancel');
    await see(page, 'Completed', 'Total Student: 1');
    await openRoute(page, 'PtmList', undefined, {user: 'student'});
    await see(page, /Reads a book a week/);
  },
);
