import {journey} from './support/journey';
import {openRoute, see, tap} from './support/phone';

journey(
  'Each year shows its own results, also after a failure, and a report opens',
  async parts => {
    const {page, school} = parts;
    await openRoute(page, 'ResultScreen', undefined, {user: 'student'});
    await see(page, 'Half-Yearly Report Card');
    const years = page.getByRole('radio');
    await tap(page, 'Filter');
    await years.nth(1).click();
    school.trouble({path: 'api/mobile/studentResult', kind: 'status'});
    await tap(page, 'Apply');
    await see(page, 'Something went wrong');
    await page.getByText('Half-Yearly Report Card').waitFor({state: 'hidden'});
    await tap(page, 'Try Again');
    await see(page, 'Unit Test II');
    const opened = page.context().waitForEvent('page');
    await tap(page, 'Unit Test II');
    const report = await opened;
    await report.getByRole('cell', {name: 'Mathematics'}).waitFor();
    await report.close();
  },
);

journey('The marks that open are those of the subject tapped last', async ({page, school}) => {
  await openRoute(page, 'Performance', undefined, {user: 'student'});
  await see(page, 'English', 'Mathematics');
  const path = 'api/mobile/getSubActivityDetails';
  school.trouble({path, kind: 'slow', ms: 1000});
  const links = page.getByRole('button', {name: 'Sub-Activity'});
  await links.nth(1).click();
  await links.first().click();
  await see(page, 'Written Paper');
  const table = await page.getByRole('dialog').innerText();
  await page.waitForTimeout(1200);
  expect(await page.getByRole('dialog').innerText()).toBe(table);
});
