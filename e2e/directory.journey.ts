/*
 * A teacher goes from the list of a class through the search to one student's page, and from there
 * to the remarks and the bus. Each way back uses the browser's history and has to end on the page
 * that was left.
 */
import {journey} from './support/journey';
import {openRoute, see, tap, type} from './support/phone';

journey(
  'From the school’s directory to the remarks and the bus of the one student who was tapped',
  async ({page, school}) => {
    // The list is loaded as the screen opens, so the trouble has to be announced before that.
    school.trouble({path: 'api/employee/SectionWiseCountDetails', kind: 'cut'});
    await openRoute(page, 'TeacherStudentList', undefined, {employee: 'Teacher'});
    await tap(page, 'Try Again');
    await see(page, 'Class: I-A');
    await type(page, 'Search Here', 'meera');
    await tap(page, 'Meera Nair');
    await see(page, /^Name: Aarav Sharma/);
    await tap(page, 'Search');
    await type(page, 'Search Hereee', 'pihu khan');
    await tap(page, /^Name: Pihu Khan/);
    await tap(page, 'Remarks');
    await see(page, 'Positive');
    await page.goBack();
    await tap(page, 'Transport');
    await see(page, 'Pick Up Details');
    await page.goBack();
    await see(page, 'Others Details');
    await page.goBack();
    await see(page, /^Name: Pihu Khan/);

    const asked = school.requests().filter(({path}) => /studentRemarks|TransportData/i.test(path));
    const profiles = asked.map(({fields}) => fields.studentprofileid);
    expect(profiles).toHaveLength(2);
    // Two requests with one number between them: a page that still held another student's number
    // would make it two.
    expect(new Set(profiles).size).toBe(1);
  },
);
