import type {Page} from 'playwright-core';

import {journey} from './support/journey';
import {openRoute, press, see, tap, type} from './support/phone';

const teacher = {employee: 'Teacher'} as const;

const open = (page: Page, field: string) =>
  press(page.getByRole('button', {name: new RegExp(`^${field}`)}).last());

const addPhoto = async (page: Page) => {
  await open(page, 'Upload file');
  const chosen = page.waitForEvent('filechooser');
  await tap(page, 'Select From Gallery');
  await (await chosen).setFiles('demo-school/files/book-fair.png');
  await see(page, 'book-fair.png');
};

journey(
  'A visit starts with a lead found by its name, ends with all that was typed once the school takes it, and turns green',
  async ({page, school}) => {
    await page.context().grantPermissions(['geolocation']);
    await page.context().setGeolocation({latitude: 29.87, longitude: 77.89, accuracy: 300});
    await openRoute(page, 'MyDayListScreen', undefined, teacher);
    await tap(page, 'Start a visit');
    await open(page, 'School Name');
    await type(page, 'Search here', 'roorkee');
    await tap(page, 'Search');
    await tap(page, /^3\. /);
    await type(page, 'Person Name ', 'Mr Rawat');
    school.trouble({path: 'api/employee/AddLeadTravel', kind: 'lost'});
    await tap(page, 'START NOW');
    await see(page, /Cannot connect/);
    await tap(page, 'START NOW');
    await tap(page, /Francis's Convent School, Roorkee/);
    await tap(page, 'END TRIP');
    await see(page, 'Please enter remark');
    await tap(page, 'OK');
    await type(page, 'Remark ', 'They come on Friday');
    await type(page, 'Expense Amount ', '120');
    await type(page, 'Next Action ', 'Send the plan');
    await open(page, 'Next Date');
    await tap(page, '15');
    await open(page, 'Next Time');
    await tap(page, 'OK');
    await addPhoto(page);
    const path = 'api/employee/UpdateLeadTravel';
    school.trouble({path, kind: 'refused', message: 'The day is closed'});
    await tap(page, 'END TRIP');
    await see(page, 'The day is closed', 'book-fair.png');
    await tap(page, 'END TRIP');
    await see(page, /₹ 120/);
    const starts = school.requests().filter(one => one.path === 'api/employee/AddLeadTravel');
    expect(starts).toHaveLength(1);
    const sent = school.requests().filter(one => one.path === path);
    expect(sent[1]!.fields).toMatchObject({
      latitude: '29.87',
      meeting_remarks: 'They come on Friday',
    });
    expect(sent.map(({files}) => files[0]?.filename)).toEqual(['book-fair.png', 'book-fair.png']);
  },
);

journey(
  'A task goes to a colleague, is corrected and answered; the list then shows all tasks again',
  async ({page, school}) => {
    await openRoute(page, 'AssignTask', undefined, teacher);
    await tap(page, 'Add task');
    await type(page, 'Task Name', 'Water the plants');
    await open(page, 'Priority');
    await tap(page, '1. High');
    await open(page, 'Assign To');
    await type(page, 'Search here', 'meera');
    await tap(page, '1. Meera Nair');
    await open(page, 'Estimated date');
    await tap(page, 'Next month');
    await tap(page, '15');
    await addPhoto(page);
    // the second try finds it there: nobody gets a task twice
    school.trouble({path: 'api/employee/UpdateMyAdhocTask', kind: 'lost'});
    await tap(page, 'Create');
    await see(page, /Cannot connect/);
    await tap(page, 'Create');
    await tap(page, /Water the plants/);
    await type(page, 'Task Name', 'Water all plants');
    await tap(page, 'Update');
    await see(page, /Water all plants/);

    await openRoute(page, 'MyTaskList', undefined, teacher);
    await tap(page, 'Filter');
    await tap(page, 'Pending');
    await page.getByText('Order new atlases').waitFor({state: 'hidden'});
    await tap(page, /Water all plants/);
    await open(page, 'Status');
    await tap(page, '1. Completed');
    await type(page, 'Comments', 'Done, all nine');
    await addPhoto(page);
    school.trouble({path: 'api/employee/UpdateMyAdhocTask', kind: 'lost'});
    await tap(page, 'Submit');
    await see(page, /Cannot connect/);
    await tap(page, 'Submit');
    await see(page, /Order new atlases/);
    await tap(page, /Water all plants/);
    await see(page, 'Done, all nine', '1 Attachment');
    expect(await page.getByText('Done, all nine').filter({visible: true}).count()).toBe(1);
  },
);

journey(
  'A payslip stands under its own year, also when another year could not be loaded',
  async ({page, school}) => {
    await openRoute(page, 'Payslip', undefined, teacher);
    await tap(page, /^Filter/);
    school.trouble({path: 'api/employee/SalarySlips', kind: 'cut'});
    await tap(page, '2025');
    await tap(page, 'Apply');
    await tap(page, 'Try Again');
    await tap(page, /April/);
    await see(page, 'April 2025', 'Exam Duty');
    const file = page.context().waitForEvent('page');
    await tap(page, 'Download payslip');
    expect((await file).url()).toContain('/files/payslip-2025-04.pdf');
  },
);
