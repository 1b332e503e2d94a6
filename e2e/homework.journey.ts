/*
 * Follows homework from both sides: pupils answer it with text and files, teachers set it, remark
 * on answers and keep the syllabus. The steps share one demo school, so what a teacher saves is
 * read again as a pupil. Requests are refused, cut or lost on purpose; a cut one does not arrive,
 * while a lost one is carried out and only its answer is missing. The journeys then check the
 * screen and often the school's request log, which shows whether something was sent twice.
 */
import type {Page} from 'playwright-core';

import {journey} from './support/journey';
import {openRoute, see, tap, tapNotification, type} from './support/phone';

/**
 * The names are files in the demo school's folder. The chooser is awaited before the tap that
 * opens it, and all files go in at once.
 */
const pickFrom = async (page: Page, box: string, ...names: string[]) => {
  await tap(page, box);
  const chosen = page.waitForEvent('filechooser');
  await tap(page, 'Open Gallery');
  await (await chosen).setFiles(names.map(name => `demo-school/files/${name}`));
};

/**
 * Waits until the names are listed, so that a following submit does not run ahead of the files.
 * Use pickFrom where the form shows other names, as the teacher's form does with image_1.
 */
const pick = async (page: Page, ...names: string[]) => {
  await pickFrom(page, 'Upload your files here', ...names);
  await see(page, ...names);
};

journey(
  'Two homeworks are answered one after the other; an answer that could not leave, or was interrupted, loses nothing',
  async ({page, school}) => {
    await openRoute(page, 'HomeworkMainScreen', undefined, {user: 'student'});
    await tap(page, 'Filter');
    await tap(page, 'Mathematics');
    await tap(page, 'Apply');
    await page.getByText('A letter to a friend').first().waitFor({state: 'hidden'});

    await page.getByText('Fractions: exercise 7.3').first().tap();
    await type(page, 'Answer', 'It is five sixths');
    await pick(page, 'book-fair.png', 'cricket-final.png');
    // Opening the notification leaves the half-written answer; after Back its files must still be
    // attached.
    await tapNotification(page, 'Student Homework');
    await see(page, 'A letter to a friend');
    await tap(page, 'Back');
    await see(page, 'book-fair.png');
    // The delay of one second leaves time to open another screen before the request fails.
    school.trouble({path: 'api/mobile/studentsubmithomework', kind: 'cut', ms: 1000});
    await tap(page, 'SUBMIT');
    // Whoever reads something else meanwhile hears of it, too.
    await tapNotification(page, 'Communication');
    await see(page, 'All Mails', /^Your answer was not sent/);
    await tap(page, 'Back');
    await see(page, /^Your answer was not sent/, 'book-fair.png');
    await tap(page, 'SUBMIT');
    await see(page, 'Homework Sent Successfully', 'It is five sixths', 'Not Provided Yet');

    await tap(page, 'Filter');
    // The filter still holds Mathematics from before, so this tap takes it out and the next one
    // puts English in.
    await tap(page, 'Mathematics');
    await tap(page, 'English');
    await tap(page, 'Apply');
    await page.getByText('A letter to a friend').first().tap();
    await tap(page, 'SUBMIT');
    await see(page, 'Please write an answer.');
    await type(page, 'Answer', 'Dear Asha, we have a new library');
    await tap(page, 'SUBMIT');
    await see(page, 'Homework Sent Successfully', 'Dear Asha, we have a new library');
    await tap(page, 'Submitted');
    await page.getByText('SUBMITTED').first().waitFor();
    const sent = school.requests().filter(({path}) => path.endsWith('studentsubmithomework'));
    // The cut request and its repetition carry three names for an answer with two files, the
    // English answer carries one. The empty answer was stopped in the app, or a fourth request
    // would stand here.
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
    // The homework is reported as seen once, although the page was used for a refused and a
    // successful answer.
    expect(school.requests().filter(one => one.path.endsWith('homeworkseen'))).toHaveLength(1);
  },
);

/** As large as a camera's photo, since it has noise too. */
const cameraPhoto = async (page: Page) => {
  const content = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), {width: 1800, height: 2400});
    const brush = canvas.getContext('2d')!;
    const pixels = brush.createImageData(canvas.width, canvas.height);
    // Pixels are stored as four bytes, and the fourth is the opacity: index 3 or 7 gets 255, the
    // others a random grey level from 128 up to 168. Even areas would compress to a small file,
    // noise does not.
    pixels.data.forEach((_, at) => {
      pixels.data[at] = at % 4 === 3 ? 255 : 128 + Math.random() * 40;
    });
    brush.putImageData(pixels, 0, 0);
    // A data URL reads "data:image/jpeg;base64,...", so the part after the comma is the bare
    // content. It leaves the page as text, because evaluate returns serialized values, and becomes
    // bytes again in Node.
    return canvas.toDataURL('image/jpeg', 1).split(',')[1]!;
  });
  return Buffer.from(content, 'base64');
};

journey('A photo that is too large for the school goes out smaller', async ({page, school}) => {
  const data = {id: 500010001, assignmentname: 'A letter to a friend'};
  await openRoute(page, 'HomeworkDetails', {data}, {user: 'student'});
  const path = 'api/mobile/studentsubmithomework';
  // The limit of 200,000 bytes holds for all requests on this path, so the answer gets through
  // only once the photo is small enough.
  school.trouble({path, kind: 'tooLarge', bytes: 200_000, times: 'all'});
  await type(page, 'Answer', 'Dear Asha');
  await tap(page, 'Upload your files here');
  const chosen = page.waitForEvent('filechooser');
  await tap(page, 'Open Gallery');
  const photo = {name: 'page.jpg', mimeType: 'image/jpeg', buffer: await cameraPhoto(page)};
  await (await chosen).setFiles(photo);
  await see(page, 'page.jpg');
  await tap(page, 'Submit');
  await see(page, 'Homework Sent Successfully');
  const [first, second] = school.requests().filter(request => request.path === path);
  // Even the first attempt is reduced, to less than 1.9 million bytes; the second differs in the
  // size of its file but keeps the names, the fields and the file's name and type.
  expect(first!.files[0]!.size).toBeLessThan(1_900_000);
  expect(second).toMatchObject({names: first!.names, fields: first!.fields});
  expect(second!.files).toMatchObject([{filename: 'page.jpg', type: 'image/jpeg'}]);
});

journey(
  'A teacher sets homework for two sections once, and a pupil has it',
  async ({page, school}) => {
    // The class is read from the pupil who opens the homework at the end; set for another class,
    // it would not reach him.
    const {classname} = school.schools()[0]!.accounts[0]!.students[0]!;
    await openRoute(page, 'TeacherHomeworkList', undefined, {employee: 'Teacher'});
    await tap(page, 'Add homework');
    await tap(page, 'Select Class');
    await tap(page, classname);
    await tap(page, 'Select Section');
    await tap(page, 'A');
    await tap(page, 'B');
    await tap(page, 'APPLY');
    await tap(page, 'Select Subject');
    await tap(page, 'English');
    await tap(page, 'Select Assignment');
    await tap(page, 'Homework');
    await type(page, 'Title', 'The old bridge');
    await tap(page, 'Select Date');
    await tap(page, '10 December 2026');
    await type(page, 'Description', 'Read chapter 9');
    await pickFrom(page, 'Upload Attachment', 'book-fair.png', 'cricket-final.png');
    await see(page, 'image_1', 'image_2');
    // The school has saved the homework although the teacher reads that it was not saved, so the
    // next Submit must not create it again.
    school.trouble({path: 'api/employee/AddUpdateHomework', kind: 'lost'});
    await tap(page, 'Submit');
    await see(page, 'The homework was not saved.', 'image_2');
    await tap(page, 'Submit');
    await see(page, 'Successfully data saved');

    await openRoute(page, 'TeacherHomeworkList', undefined, {employee: 'Teacher'});
    await see(page, 'The old bridge');
    // Two entries are one for section A and one for section B; a repeated save would make four.
    expect(await page.getByText('The old bridge').count()).toBe(2);
    await openRoute(page, 'HomeworkMainScreen', undefined, {user: 'student'});
    await tap(page, 'The old bridge');
    await see(page, 'Read chapter 9', 'image_2.png');
  },
);

journey(
  'A pupil reads what the teacher remarks and corrects on his answer',
  async ({page, school}) => {
    const {studentname} = school.schools()[0]!.accounts[0]!.students[0]!;
    // The teacher's screen and the pupil's page must use the same homework, or the remark would
    // not be found.
    const id = 500010031;
    await openRoute(page, 'HomeworkStatus', {assignmentTypeId: id}, {employee: 'Teacher'});
    await tap(page, 'Search');
    await type(page, 'Enter Here', studentname);
    await page.getByRole('button', {name: studentname}).tap();
    await pickFrom(page, 'Upload Attachment', 'book-fair.png', 'cricket-final.png');
    await see(page, 'image_2');
    await type(page, 'Remarks', 'Well read');
    await tap(page, 'Save & Check');
    await see(page, 'Successfully Updated.');

    await openRoute(page, 'HomeworkDetails', {data: {id}}, {user: 'student'});
    await see(page, 'Homework Details', 'Well read', 'image_1.png', 'image_2.png');
  },
);

journey(
  "A teacher changes a class's syllabus, also at a second try, and deletes it",
  async ({page, school}) => {
    await openRoute(page, 'TeacherSyllbus', undefined, {employee: 'Teacher'});
    await see(page, /^Class: \w+ A$/, /^Class: \w+ B$/);
    await page.getByRole('button', {name: 'Actions for English'}).first().tap();
    await tap(page, 'Edit');
    await tap(page, 'Apply');
    await type(page, 'Description', 'Letters, and a play');
    const path = 'api/employee/CreateUpdateTeacherSyllabus';
    school.trouble({path, kind: 'refused', message: 'Closed until Monday'});
    await tap(page, 'SAVE');
    await see(page, 'Closed until Monday');
    await tap(page, 'SAVE');
    await see(page, 'Letters, and a play', '1 Attachment');
    await page.getByRole('button', {name: 'Actions for English'}).first().tap();
    // The school deletes it, and only its answer gets lost.
    school.trouble({path: 'api/employee/deleteSyllabus', kind: 'lost'});
    await tap(page, 'Delete');
    await tap(page, 'Apply');
    // The app has to find out that the deletion took place: the entry goes although no answer
    // came, and no failure is reported.
    await page.getByText('Letters, and a play').waitFor({state: 'detached'});
    expect(await page.getByText(/was not deleted/).count()).toBe(0);
  },
);
