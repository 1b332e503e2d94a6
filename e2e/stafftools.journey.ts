import type {Page} from 'playwright-core';

import {journey} from './support/journey';
import {openRoute, restart, see, tap, type} from './support/phone';

const teacher = {employee: 'Teacher'} as const;

const choose = async (page: Page, field: string, choice: string) => {
  await page.getByRole('button', {name: new RegExp(`^${field}`)}).tap();
  await tap(page, choice);
};

journey(
  'A complaint keeps every word when it is refused, stands in the register once, and goes when the school says so',
  async ({page, school}) => {
    const path = 'api/employee/UpdateComplaintRegister';
    await openRoute(page, 'TeacherComplaint', undefined, teacher);
    await tap(page, 'Add complaint');
    await see(page, 'Electrical');
    await choose(page, 'Block', 'Science Block');
    await choose(page, 'Floor', 'First Floor');
    await choose(page, 'Room', 'Computer Lab');
    // what lies inside the block before does not go along
    await choose(page, 'Block', 'Library');
    await type(page, 'Description', 'A shelf leans & creaks #2');
    await tap(page, 'Upload Your Image');
    const chosen = page.waitForEvent('filechooser');
    await tap(page, 'Choose from Gallary');
    await (await chosen).setFiles('demo-school/files/book-fair.png');
    await see(page, 'book-fair.png');
    school.trouble({path, kind: 'refused', message: 'The register is closed'});
    await tap(page, 'Submit');
    await see(page, 'The register is closed', 'A shelf leans & creaks #2');
    school.trouble({path, kind: 'lost'});
    await tap(page, 'Submit');
    await see(page, /Cannot connect/);
    await tap(page, 'Submit');
    await see(page, 'Complaint added successfully!');
    const [, sent, ...others] = school.requests().filter(one => one.path === path);
    expect(others).toEqual([]);
    expect(JSON.parse(sent!.query.complaint_register!)).toMatchObject({
      school_blockid: 3,
      school_floorid: '',
      school_roomid: '',
      id: '',
    });

    await openRoute(page, 'TeacherComplaint', undefined, teacher);
    await see(page, 'A shelf leans & creaks #2');
    // a correction whose answer got lost is not undone by the next one
    await tap(page, 'Actions for CMP-0240');
    await tap(page, 'Edit');
    await type(page, 'Description', 'The tap drips again');
    school.trouble({path, kind: 'lost'});
    await tap(page, 'Submit');
    await see(page, /Cannot connect/);
    await tap(page, 'Back');
    await tap(page, 'Actions for CMP-0240');
    await tap(page, 'Edit');
    await see(page, 'Create Complaint');
    expect(await page.getByLabel('Description').inputValue()).toBe('The tap drips again');
    await tap(page, 'Back');

    // somebody else was faster with the first one, and the answer about the second gets lost
    for (const [number, outcome] of [
      ['CMP-0239', 'This complaint has been resolved meanwhile'],
      ['CMP-0240', '42 Item deleted Successfully!!'],
    ] as const) {
      await tap(page, `Actions for ${number}`);
      await tap(page, 'Delete');
      if (number === 'CMP-0240') {
        school.trouble({path: 'api/employee/DeleteComplaintRegister', kind: 'lost'});
      }
      await tap(page, 'OK');
      await see(page, outcome);
      await tap(page, 'OK');
      await page.getByText(number).waitFor({state: 'hidden'});
    }
    await tap(page, 'Resolve Complaint');
    await see(page, 'CMP-0239');
  },
);

journey(
  'An approver sets a quantity, and the list shows the new status, also without a connection',
  async ({page, school}) => {
    await openRoute(page, 'TeacherRequisitionList', undefined, teacher);
    await tap(page, 'Search');
    await type(page, 'Search here', '0512');
    await page.getByText('REQ-0509').waitFor({state: 'hidden'});
    await tap(page, 'SEE DETAILS');
    await type(page, 'Approved Quantity: Chalk, white', '2.5');
    await tap(page, 'One more Chalk, white');
    await choose(page, 'Status', 'Partially Approved');
    school.trouble({path: 'api/employee/Update_Approval_Requisitions', kind: 'cut'});
    await tap(page, 'Save');
    await see(page, /Cannot connect/);
    // Not even the old row, whose fresh list never comes, may bring the old status back.
    const list = 'api/employee/Inventory_Approval_Requisitions';
    school.trouble({path: list, kind: 'cut', times: 'all'});
    await tap(page, 'Save');
    await see(page, 'Alerts & Approvals', 'REQ-0512');
    await page.getByText('REQ-0509').waitFor({state: 'hidden'});

    school.trouble({path: '*', kind: 'cut', times: 'all'});
    await restart(page, 'TeacherRequisitionList');
    await see(page, /Cannot connect/, 'REQ-0509');
    await page.getByText('SEE DETAILS').first().tap();
    await see(page, 'Partially Approved');
  },
);

journey(
  'An inspection of two colleagues is saved with the file that its box names',
  async ({page, school}) => {
    await openRoute(page, 'TeacherInspection', undefined, teacher);
    await tap(page, 'Add inspection');
    await choose(page, 'Date', '15');
    await choose(page, 'Employees', 'Sanjay Kulkarni');
    await tap(page, 'Priya Chauhan');
    await tap(page, 'APPLY');
    await choose(page, 'Inspection Type', 'Morning Assembly');
    await choose(page, 'Inspected by', 'Anil Bisht');
    await tap(page, 'Save');
    await see(page, 'Please Enter Your Remark');
    await tap(page, 'OK');
    await type(page, 'Remark', 'A fine song');
    await tap(page, 'Upload File');
    const chosen = page.waitForEvent('filechooser');
    await tap(page, 'Open Docs');
    await (await chosen).setFiles('package.json');
    await see(page, 'package.json');
    const path = 'api/employee/AddStaffDailyInspection';
    school.trouble({path, kind: 'lost'});
    await tap(page, 'Save');
    await see(page, 'The inspection was not saved.');
    await tap(page, 'Save');
    await see(page, 'Successfully saved');
    expect(school.requests().filter(one => one.path === path)).toHaveLength(1);
    await openRoute(page, 'TeacherInspection', undefined, teacher);
    await see(page, 'A fine song');
  },
);
