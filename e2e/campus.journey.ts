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
  await tap(page, 'Submit');
  await see(page, 'Warli Painting for Children');
  expect(await page.getByText('Paper Folding Step by Step').count()).toBe(0);
});

journey('A day without meals, or one that fails, hides no other day', async ({page, school}) => {
  await openRoute(page, 'MealMenu', undefined, {user: 'student'});
  await tap(page, 'Sun');
  await see(page, /meal menu not found!/i);
  school.trouble({path: 'api/mobile/studentMealMenus', kind: 'status'});
  await tap(page, 'Mon');
  await see(page, 'Something went wrong');
  await tap(page, 'Try Again');
  await see(page, 'Vegetable Poha');
});

journey('The albums are those of the chosen month, and a photo opens', async ({page, school}) => {
  const lastMonth = new Date(new Date().setDate(0)).toLocaleString('en', {month: 'long'});
  await openRoute(page, 'GalleryMainScreen', undefined, {user: 'student'});
  await see(page, 'All Images', 'More Images');
  const newest = await page
    .getByRole('heading', {name: /^\w+, /})
    .first()
    .innerText();
  await tap(page, 'Filter');
  await tap(page, lastMonth);
  school.trouble({path: 'api/mobile/imageGallery', kind: 'refused'});
  await tap(page, 'Select');
  await see(page, 'Something went wrong');
  await page.getByText(newest).waitFor({state: 'hidden'});
  await tap(page, 'Try Again');
  await see(page, new RegExp(`^${lastMonth}, `));
  await tap(page, /^(?!More).* 1$/);
  await see(page, 'Preview');
  await tap(page, 'Close');
  await see(page, new RegExp(`^${lastMonth}, `));
});
