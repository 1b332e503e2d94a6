/*
 * Four journeys go through the library, the meals, the gallery and a teacher's upload of photos.
 * Each lets a request fail on the way and goes on from the same screen, which has to recover
 * without being opened anew. The upload is followed to its end: the child is taken from the
 * school's own data, the teacher sends the photos, and a student then finds them in the gallery.
 */
import {journey} from './support/journey';
import {openRoute, see, tap, type} from './support/phone';

journey('A book is found, also after a failed search', async ({page, school}) => {
  await openRoute(page, 'Library', undefined, {user: 'student'});
  await see(page, 'Wings of Fire', 'Overdue');
  await tap(page, 'Search the library');
  await tap(page, 'Fiction');
  await tap(page, 'Art & Craft');
  await type(page, 'Book Title', 'warli');
  school.trouble({path: 'api/mobile/searchBook', kind: 'status'});
  await tap(page, 'Submit');
  await see(page, 'Something went wrong. Please try again after some time.');
  // The form has kept its title and category, so a single tap repeats the search.
  await tap(page, 'Submit');
  await see(page, 'Warli Painting for Children');
  // Counting does not wait, so it comes after the book that is expected. The other title shows
  // whether the search has narrowed the list at all.
  expect(await page.getByText('Paper Folding Step by Step').count()).toBe(0);
});

journey('A day without meals, or one that fails, hides no other day', async ({page, school}) => {
  await openRoute(page, 'MealMenu', undefined, {user: 'student'});
  await tap(page, 'Sun');
  await see(page, /meal menu not found!/i);
  // Announced only after Sunday has been answered, so that it hits Monday's request.
  school.trouble({path: 'api/mobile/studentMealMenus', kind: 'status'});
  await tap(page, 'Mon');
  await see(page, 'Something went wrong');
  await tap(page, 'Try Again');
  await see(page, 'Vegetable Poha');
});

journey('The albums are those of the chosen month, and a photo opens', async ({page, school}) => {
  await openRoute(page, 'GalleryMainScreen', undefined, {user: 'student'});
  await see(page, 'All Images', 'More Images');
  // The first heading is remembered before another month is chosen, because it has to vanish when
  // that month fails to load. Otherwise its albums would pass for those of November.
  const newest = await page
    .getByRole('heading', {name: /^\w+, /})
    .first()
    .innerText();
  await tap(page, 'Filter');
  await tap(page, 'November');
  school.trouble({path: 'api/mobile/imageGallery', kind: 'refused'});
  await tap(page, 'Select');
  await see(page, 'Something went wrong');
  await page.getByText(newest).waitFor({state: 'hidden'});
  await tap(page, 'Try Again');
  await see(page, /^November, /);
  // Finds a name that ends in a space and 1, unless it begins with More, so the buttons for more
  // images are passed over.
  await tap(page, /^(?!More).* 1$/);
  await see(page, 'Preview');
  await tap(page, 'Close');
  await see(page, /^November, /);
});

journey('Photos of a trip reach the child they are for, once', async ({page, school}) => {
  // The first student of the first account supplies the class, the name and the number that the
  // steps below choose and compare.
  const {accounts} = school.schools()[0]!;
  const [child] = accounts[0]!.students;
  const {classname, sectionname, studentname = '', studentprofileid} = child!;
  await openRoute(page, 'UploadImageScreen', undefined, {employee: 'Teacher'});
  await page.getByRole('button', {name: /^Academic Year/}).tap();
  await tap(page, '2025-26');
  await tap(page, 'Select Class');
  await tap(page, 'Select all');
  await tap(page, 'Select');
  await tap(page, 'Select Student');
  await page.getByRole('checkbox').first().tap();
  await tap(page, 'Select');
  // other classes have other pupils
  await tap(page, /^[IVX]+-[A-E], /);
  await tap(page, 'Unselect all');
  await tap(page, `${classname}-${sectionname}`);
  await tap(page, 'Select');
  // The student was ticked while other classes were chosen. Changing the class has to drop that
  // choice, or the photos would go to a pupil who is no longer on the list.
  await tap(page, 'Upload');
  await see(page, 'Please select student');
  await tap(page, 'OK');
  await tap(page, 'Select Student');
  await page.getByRole('checkbox', {name: studentname}).first().tap();
  await tap(page, 'Select');
  await type(page, 'Title', 'Trip to the zoo');
  await tap(page, 'Select Date');
  await page.getByRole('button', {name: /^1 /}).tap();
  await tap(page, 'Upload');
  await see(page, 'Please add a photo');
  await tap(page, 'OK');
  for (const photo of ['garden', 'field']) {
    await tap(page, 'Upload Attachment');
    // The wait begins before the tap, since the event could otherwise pass before anybody listens.
    // It is awaited only after the tap that causes it.
    const chosen = page.waitForEvent('filechooser');
    await tap(page, 'Open Gallary');
    await (await chosen).setFiles(`demo-school/files/camera-${photo}.jpg`);
    await see(page, `camera-${photo}.jpg`);
  }
  // The school keeps these photos, but the app does not learn of it. On the next tap the gallery
  // cannot be read either, so the app can only say that it does not know. The last tap finds the
  // photos there and has nothing left to send.
  school.trouble({path: 'api/employee/UpdateMultiplePartStudentImageGallary', kind: 'lost'});
  await tap(page, 'Upload');
  await see(page, /^Failed {2}To Save data, due to Error: Cannot connect/);
  await tap(page, 'OK');
  school.trouble({path: 'api/employee/StudentImageGallary', kind: 'cut'});
  await tap(page, 'Upload');
  await see(page, /^Your school did not say whether/);
  await tap(page, 'OK');
  await page.getByRole('button', {name: 'Upload', exact: true}).dblclick();
  await see(page, 'Your photos are in the gallery.');
  const sent = school
    .requests()
    .filter(({path}) => path === 'api/employee/UpdateMultiplePartStudentImageGallary');
  // One entry is left of all the taps on Upload: the refusals for want of a student or a photo,
  // the tries after the failure and the double tap have sent nothing more. The form carries the
  // number as text, hence the conversion.
  expect(sent.map(({fields}) => fields.studentprofileid)).toEqual([String(studentprofileid)]);
  await openRoute(page, 'GalleryMainScreen', undefined, {user: 'student'});
  await see(page, /, Trip to the zoo$/);
});
