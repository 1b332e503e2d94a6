/*
 * Follows employees who edit data of single pupils: the place of their home and their photo. The
 * first journey switches between two pupils and returns to the first, to show that a saved place
 * stays with its pupil. The second sorts and searches a class and replaces photos. Both let
 * requests fail in between and expect a message that tells what was saved.
 */
import type {Page} from 'playwright-core';

import {journey} from './support/journey';
import {openRoute, press, see, tap, type} from './support/phone';

/**
 * Has to start on the list with its search field; after a pupil's map, go back first. The pattern
 * is open at its end because the button's name goes on after the number.
 */
const homeOf = async (page: Page, student: string) => {
  await type(page, 'Enter Student Name/Admission No.', student);
  await tap(page, 'Search');
  await tap(page, new RegExp(`^Enrolment No. ${student}`));
};

journey(
  'A home is set from the phone, another from an address, and each belongs to the pupil who was tapped',
  async ({page, school}) => {
    // Permission and position are set before the screen opens, so that its first look at the
    // location already finds them.
    await page.context().grantPermissions(['geolocation']);
    await page.context().setGeolocation({latitude: 30.35, longitude: 78.05, accuracy: 20});
    await openRoute(page, 'StudentLocation', undefined, {employee: 'Teacher'});
    await see(page, 'No Data Available');
    await press(page.getByRole('button', {name: /^Select Class/}));
    await tap(page, 'All');
    await homeOf(page, 'GV-2002');
    await see(page, /India$/);
    school.trouble({path: 'api/employee/UpdateAddressDetail', kind: 'cut'});
    await tap(page, 'Update Location');
    await see(page, 'Failed to update the details. Please try again.');
    await tap(page, 'OK');
    await tap(page, 'Update Location');
    await see(page, 'Location Updated Successfully.');
    await tap(page, 'OK');
    await page.goBack();
    await homeOf(page, 'GV-2003');
    await type(page, 'Search Address', 'refused');
    await tap(page, 'Search');
    await see(page, 'The search for this address failed. Please try again.');
    await tap(page, 'OK');
    // The ampersand belongs to the search text; unescaped in a URL it would end the value after
    // "gandhi".
    await type(page, 'Search Address', 'gandhi & road');
    await tap(page, 'Search');
    await tap(page, /^Gandhi Park, /);
    await see(page, /Selected Location : Gandhi Park/);
    await tap(page, 'Update Location');
    await see(page, 'Location Updated Successfully.');
    await tap(page, 'OK');
    await page.goBack();
    await homeOf(page, 'GV-2002');
    await tap(page, 'View Last Location');
    await see(page, /^Last Location : .*India$/);
  },
);

const replacePhoto = async (page: Page, student: RegExp) => {
  await press(page.getByRole('button', {name: student}).first());
  // The wait starts before the tap, or the chooser's event could pass unheard.
  const chosen = page.waitForEvent('filechooser');
  await tap(page, 'Select From Gallery');
  await (await chosen).setFiles('demo-school/files/camera-portrait.jpg');
};

journey(
  'A class teacher sorts and finds pupils, and a new photo stands in the list',
  async ({page, school}) => {
    await openRoute(page, 'TeacherMyStudent', undefined, {employee: 'Teacher'});
    await see(page, /^No. of Girls- \d+$/);
    await tap(page, 'Sort by');
    await tap(page, 'By Name');
    await tap(page, 'Apply');
    await see(page, /^Name: Aa/);
    await press(page.getByRole('button', {name: /^Name: /}).first());
    await tap(page, 'Close');
    await tap(page, 'Search');
    await type(page, 'Search here', 'zzz');
    await see(page, 'Students Not Found');
    await tap(page, 'Close search');
    await replacePhoto(page, /^Change the photo of Aarav Sharma/);
    await see(page, 'The photo of this student is kept by the office.');
    await tap(page, 'OK');
    // Without a name the pattern fits any pupil, and replacePhoto takes the first in the list.
    await replacePhoto(page, /^Change the photo/);
    await page.locator('[style*="uploads"]').first().waitFor();
    // The upload itself succeeds and this other request fails, so the message has to say that the
    // photo was saved.
    school.trouble({path: 'api/employee/StudentService', kind: 'cut'});
    await replacePhoto(page, /^Change the photo/);
    await see(page, /^The photo was saved/);
  },
);
