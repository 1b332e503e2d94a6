/*
 * A parent rejects one consent form, then signs another and confirms it with a code, while
 * connections fail at both answers. The signature is drawn with the mouse on the page, whose size
 * changes as a phone's would. What the app shows is compared with what the school holds: no
 * signature before the confirmation, a single one after it, and no more loads of the list than
 * needed.
 */
import type {Page} from 'playwright-core';

import {journey} from './support/journey';
import {openRoute, see, tap, type} from './support/phone';

const sign = async (page: Page) => {
  // The place is measured on each call, since a page of another size may have moved the field. The
  // points drawn below are counted from its top left corner.
  const {x, y} = (await page.getByLabel('Signature', {exact: true}).boundingBox())!;
  await page.mouse.move(x + 60, y + 120);
  await page.mouse.down();
  // Eight steps give the field several moves on the way, as a finger would, instead of one jump to
  // the end.
  await page.mouse.move(x + 140, y + 40, {steps: 8});
  await page.mouse.move(x + 260, y + 150, {steps: 8});
  await page.mouse.up();
};

/** Those that the school holds: a PNG has its height at the 20th byte. */
const heightsOfSignatures = async (url: string) => {
  const held = (await (await fetch(`${url}/_demo/signatures`)).json()) as {signature: string}[];
  // Before the height come 8 bytes of file signature, 4 of length, 4 of chunk type and 4 of width,
  // which makes 20.
  const files = await Promise.all(held.map(async ({signature}) => fetch(signature)));
  return Promise.all(
    files.map(async file => Buffer.from(await file.arrayBuffer()).readUInt32BE(20)),
  );
};

journey('A consent form is rejected, another signed and confirmed', async ({page, school}) => {
  await openRoute(page, 'ConsentForm', undefined, {user: 'parent'});
  await tap(page, 'Medicine during school hours');
  school.trouble({path: 'api/mobile/updateConsentForm', kind: 'lost'});
  await tap(page, 'REJECT');
  await see(page, /Cannot connect to the server/);
  await tap(page, 'OK');
  await tap(page, 'REJECT');

  await tap(page, 'Visit to the science museum');
  await tap(page, 'ACCEPT');
  await sign(page);
  await page.setViewportSize({width: 360, height: 874}); // the phone was turned
  // Turning the phone has emptied the field, so the form has to ask for a signature again instead
  // of sending a blank one.
  await tap(page, 'Submit & Next');
  await see(page, 'Please add your signature');
  await tap(page, 'OK');
  await page.setViewportSize({width: 414, height: 874});
  await sign(page);
  await tap(page, 'Submit & Next');
  await see(page, 'Enter OTP');
  await page.setViewportSize({width: 414, height: 440}); // the keyboard opens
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
  // Neither the wrong code nor the request that was cut off may have left a signature behind.
  expect(school.signatures()).toEqual([]);

  // The code 1235 is still in its field, so the second try needs no typing.
  await tap(page, 'Proceed');
  await see(page, 'Consent form accepted successfully');
  await tap(page, 'OK');
  await tap(page, 'Approved');
  await see(page, 'Visit to the science museum');
  // One entry means that the second try has not stored the signature twice. The page had shrunk to
  // 440 for the keyboard after the signing, which must not shrink the picture.
  expect(await heightsOfSignatures(school.url)).toEqual([318]);
  const loads = school.requests().filter(({path}) => path === 'api/mobile/pendingConsentForm');
  // On opening, after each answer, and before each second try.
  expect(loads).toHaveLength(5);
});
