/*
 * Two journeys open a screen as the admin and steer it by the texts and roles on the page. Trouble
 * is announced just before the tap whose request it should hit, so those lines cannot change
 * places. The first journey compares figures on the page with each other and with the days above
 * them; the second also checks what the school has received.
 */
import type {Page} from 'playwright-core';

import {journey} from './support/journey';
import {openRoute, see, setClock, tap, type, visibleTexts} from './support/phone';

const admin = {employee: 'Admin'} as const;

const endWeekOn = async (page: Page, day: string) => {
  await page.getByRole('button', {name: /^Change date/}).tap();
  // The day has to match exactly, since part of a name is enough otherwise: 1 January 2027 is also
  // found in 11, 21 and 31 January 2027.
  await page.getByRole('button', {name: day, exact: true}).tap();
};

journey(
  'A fee notice leads to the school’s week, which stays under its own days until another has come',
  async ({page, school}) => {
    await setClock(page, '2027-01-02T10:00');
    await openRoute(page, 'NotificationScreen', undefined, admin);
    await tap(page, /^Cheque no/);
    await see(page, 'Total Amount', '27 Dec - 02 Jan');
    await tap(page, 'Table View');
    const cells = page.getByRole('row', {name: /^28 Dec/}).getByRole('cell');
    // Reading all the texts does not wait for the table, so a cell has to be there first.
    await cells.last().waitFor();
    // The total is the third cell, between cheque and the other amounts. It is taken out of the
    // row, and the rest has to add up to it, but for the rounding of fractions.
    const [cash = 0, cheque = 0, total, ...others] = (await cells.allInnerTexts()).map(Number);
    expect(others.reduce((sum, amount) => sum + amount, cash + cheque)).toBeCloseTo(total!);

    school.trouble({path: 'api/admin/MobileFeeSummaryReport', kind: 'cut'});
    // A week that ends on 1 January begins on 26 December. Its figures do not come at first, so
    // the old ones have to keep their own heading until the second try.
    await endWeekOn(page, '1 January 2027');
    await see(page, /Cannot connect/, '27 Dec - 02 Jan');
    await endWeekOn(page, '1 January 2027');
    await see(page, '26 Dec - 01 Jan');
    expect(await visibleTexts(page)).not.toContain('Cannot connect');
  },
);

journey(
  'A visitor gets the one answer that was tapped, and remarks are read again',
  async ({page, school}) => {
    await openRoute(page, 'TeacherMeetingRemark', undefined, admin);
    await tap(page, 'Pending Confirmation');
    await tap(page, 'Search');
    await type(page, 'Search Here', 'sunita');
    await tap(page, 'Reject');
    await see(page, 'The visitor has withdrawn this request.');
    await tap(page, 'OK');
    await type(page, 'Search Here', 'padma');
    await see(page, /a family wedding/);
    // the answer gets lost, and the school's list tells that it is done; a parent's request has the same id
    school.trouble({path: 'api/employee/UpdateVisitorMeetingStatus', kind: 'lost'});
    await page.getByRole('button', {name: 'Approved'}).dblclick();
    await see(page, 'Successfully Saved');
    await tap(page, 'OK');
    await see(page, /Progress of my son/);
    await tap(page, /a family wedding/);
    await type(page, 'Purpose', 'He reads well now.');
    await tap(page, 'Save');
    await see(page, 'Remarks saved successfully');
    await tap(page, 'OK');
    await tap(page, /He reads well now/);
    await see(page, 'Available');
    expect(await page.getByLabel('Purpose').inputValue()).toBe('He reads well now.');
    const sent = school.requests().filter(({path}) => /UpdateVisitorMeetingStatus/.test(path));
    // The rejection sends 3 and the approval 2. A double tap that counted twice, or a second
    // sending after the lost answer, would add another entry.
    expect(sent.map(({fields}) => fields.statusid)).toEqual([3, 2]);
  },
);
