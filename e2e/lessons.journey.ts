/*
 * Follows a teacher's diary and lesson plan through lost and late answers. The diary journey saves
 * an entry whose answer gets lost, then corrects one of the day before and checks which date is
 * sent. The plan journey switches subjects faster than the school answers. Both begin by choosing
 * class or section and subject, since the lists depend on them.
 */
import type {Page} from 'playwright-core';

import {journey} from './support/journey';
import {openRoute, see, setClock, tap, type} from './support/phone';

/**
 * Screens below may hold a field with the same name, so the last visible one is opened before the
 * choice is tapped.
 */
const choose = async (page: Page, field: string | RegExp, choice: string) => {
  await page.getByRole('button', {name: field}).filter({visible: true}).last().tap();
  await tap(page, choice);
};

const edit = async (page: Page, subtopic: string) => {
  await tap(page, `Actions for ${subtopic}`);
  await tap(page, 'Edit');
};

journey(
  'A lesson is written down once, though the first answer gets lost, and one of yesterday stays yesterday’s',
  async ({page, school}) => {
    // The evening of 16 December makes the entry of the 15th one of yesterday, whatever day the
    // machine has.
    await setClock(page, '2026-12-16T20:30');
    await openRoute(page, 'TeacherDairyList', undefined, {employee: 'Teacher'});
    await choose(page, 'Section', 'IX-A');
    await choose(page, 'Subject', 'Science');
    await see(page, /First law/);
    await tap(page, 'Add to the diary');
    await choose(page, 'Chapter', 'Life Processes in Plants');
    await choose(page, /^Topic/, 'Photosynthesis');
    await choose(page, 'Sub Topic', 'Role of chlorophyll');
    await choose(page, 'Status', 'Completed');
    school.trouble({path: 'api/employee/updateLMSTeacherDiaries', kind: 'lost'});
    await tap(page, 'Submit');
    await see(page, /^Cannot connect/);
    await tap(page, 'OK');
    await tap(page, 'Submit');
    await see(page, /Role of chlorophyll/);

    await choose(page, 'Date', '15 December 2026');
    await edit(page, 'Third law');
    await type(page, 'Remark', 'Once more on Friday');
    school.trouble({path: 'api/employee/updateLMSTeacherDiaries', kind: 'lost'});
    await tap(page, 'Update');
    await tap(page, 'OK');
    // The school has it: until the list says so, there is no older entry to correct.
    school.trouble({path: 'api/employee/LMSTeacherDiaries', kind: 'slow', ms: 1000});
    await tap(page, 'Back');
    await edit(page, 'Third law');
    await type(page, 'Coverage Percentage', '30');
    await tap(page, 'Update');
    // The remark comes from the update whose answer was lost, the 30% from the one after it; an
    // edit based on the old entry would have wiped the remark.
    await see(page, /Once more on Friday/, '30%');
    // The last update must carry the entry's own day, the 15th, and not the 16th on which it was
    // corrected.
    expect(
      school.requests().findLast(({path}) => path.includes('updateLMS'))?.fields,
    ).toMatchObject({date: '15-12-2026', coverage_per: 30});

    // Another section shows nothing of this one.
    await choose(page, 'Section', 'IX-B');
    await see(page, 'Teacher Diary Not Found!');
  },
);

journey('The plan is that of the subject tapped last', async ({page, school}) => {
  await openRoute(page, 'LessonPlannerList', undefined, {employee: 'Teacher'});
  await choose(page, 'Class', 'IX');
  await choose(page, 'Section', 'A');
  await see(page, '1. Tenses in a Story');
  // The delay hits the first request, that for Mathematics, so the answer for Science overtakes
  // it.
  school.trouble({path: 'api/employee/LPSubjectChapterDetails', kind: 'slow', ms: 1500});
  await page.getByRole('tab', {name: /Mathematics/}).tap();
  await page.getByRole('tab', {name: /Science/}).tap();
  await tap(page, 'Show the topics of Force and Motion');
  await see(page, 'Newton’s laws');
  // Waits until the late answer is in; it must not replace the plan of Science.
  await page.waitForTimeout(1500);
  await see(page, '1. Force and Motion', 'Newton’s laws');
});
