import type {Page} from 'playwright-core';

import {journey} from './support/journey';
import {openRoute, see, tap, type} from './support/phone';

const sign = async (page: Page) => {
  const {x, y} = (await page.getByLabel('Signature', {exact: true}).boundingBox())!;
  await page.mouse.move(x + 60, y + 120);
  await page.mouse.down();
  await page.mouse.move(x + 140, y + 40, {steps: 8});
  await page.mouse.move(x + 260, y + 150, {steps: 8});
  await page.mouse.up();
};

journey('A consent form is rejected, another signed and confirmed', async ({page, school}) => {
  await openRoute(page, 'ConsentForm', undefined, {user: 'parent'});
  await tap(page, 'Medicine during school hours');
  await tap(page, 'REJECT');
  await tap(page, 'OK');

  await tap(page, 'Visit to the science museum');
  await tap(page, 'ACCEPT');
  await tap(page, 'Submit & Next');
  await see(page, 'Please add your signature');
  await tap(page, 'OK');
  await sign(page);
  await tap(page, 'Submit & Next');
  await tap(page, 'Resend OTP?');
  await see(page, 'Otp Resent');
  await type(page, 'Enter OTP', '1234');
  await tap(page, 'Proceed');
  await see(page, 'OTP does not matched. Please enter valid otp');
  await tap(page, 'OK');
  await type(page, 'Enter OTP', '1235');
  school.trouble({path: 'api/mobile/updateConsentForm', kind: 'cut'});
  await tap(page, 'Proceed');
  await see(page, /Cannot connect to the server/);
  await tap(page, 'OK');
  expect(school.signatures()).toEqual([]);

  await tap(page, 'Proceed');
  await see(page, 'Consent form accepted successfully');
  await tap(page, 'OK');
  await tap(page, 'Approved');
  await see(page, 'Visit to the science museum');
  expect(school.signatures()).toHaveLength(1);
  const loads = school.requests().filter(({path}) => path === 'api/mobile/pendingConsentForm');
  expect(loads).toHaveLength(3);
});
