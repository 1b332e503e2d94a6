/*
 * Serves small facts of school life: the week's menu, the people who may fetch a student, visits
 * to the infirmary and the lists for the library and leave forms. Students and staff share menuOf,
 * which differs only in whether dinner is shown. The replies are computed afresh from sample data
 * and nothing is stored. Dates count back from today, so the samples don't grow old.
 */
import type {AttendersReply, InfirmaryReply, MealsReply} from '../../src/contract/campus';
import type {MasterDataReply} from '../../src/contract/library';
import {daysAgo, DMY, today} from '../core/dates';
import {done, onlyFields, type Endpoints} from '../core/endpoints';
import {fileAt} from '../core/files';
import {refuse} from '../core/request';
import type {Student} from '../core/schools';
import {choices, startingAt} from '../core/text';
import {bookTypes, leaveTitles, libraries, meals, shelves, visits} from '../data/campus';

/** The menu of a day of this week; on Sunday the kitchen rests. */
const menuOf = (query: Record<string, string>, hasAll: boolean): MealsReply => {
  onlyFields(query, 'menudate');
  // Goes back to Monday: on a Wednesday (3) it is 9 % 7 = 2 days, and on a Sunday (0) it is 6, so
  // Sunday ends the week and does not begin it.
  const monday = today().subtract((today().day() + 6) % 7, 'day');
  const day = Array.from({length: 7}, (_, index) => index).find(
    index => monday.add(index, 'day').format(DMY) === query.menudate,
  );
  // Monday has the index 0, so the test has to be for undefined and not for a falsy value.
  if (day === undefined) {
    return refuse(400, 'The menu is that of this week');
  }
  // On Sunday both lists come back empty, which is an ordinary reply and no error.
  const served = day === 6 ? [] : meals.filter(([name]) => hasAll || name !== 'Dinner');
  return {
    ...done,
    data: {
      menu_frequency_array: served.map(([name], index) => ({id: index + 1, name})),
      meal_menu_array: served.flatMap(([name, week], index) =>
        week[day]!.map((menuname, dish) => {
          // The first dish of a meal has a PDF named after the meal, as in "dinner-menu.pdf"; the
          // others share one picture.
          const file = dish
            ? 'festival-mela.png'
            : `${name.toLowerCase().replace(' ', '-')}-menu.pdf`;
          // Refers to the id in the list of meals, which is why both lists number the same
          // filtered meals. It is text for the first dish and a number for the others: "2", then
          // 2.
          return {
            frequency_id: dish ? index + 1 : String(index + 1),
            menuname,
            file_name: file,
            menu_image: `${fileAt(file)}?week=1/2`,
          };
        }),
      ),
    },
  };
};

/**
 * Profile ids that leave 1 when divided by 3 get the parents only, so 4 has two people and 5 has
 * four. A student without parent data still has both entries, with the details undefined.
 */
const attendersOf = ({parent_obj, studentprofileid}: Student) =>
  [
    {
      name: parent_obj?.mothername,
      relationtypename: 'Mother',
      mobileno: parent_obj?.motherphoneno,
      emailid: parent_obj?.motheremailid,
      imagepath: fileAt('teacher-woman-1.png'),
    },
    {
      name: parent_obj?.fathername,
      relationtypename: 'Father',
      mobileno: parent_obj?.fatherphoneno,
      emailid: parent_obj?.fatheremailid,
      imagepath: fileAt('sports-day.png'), // no square
    },
    {name: 'सुनीता देवी', relationtypename: 'Grandmother', mobileno: '9812200417', imagepath: ''},
    {name: 'Ramesh', relationtypename: '', mobileno: '', emailid: '', imagepath: ''},
  ].slice(0, studentprofileid % 3 === 1 ? 2 : 4);

export const campus: Endpoints = {
  student: {
    'GET api/mobile/masterData': ({school}): MasterDataReply => ({
      ...done,
      data: {
        student_subject_array: school.teachers.map(({subjectid, subject}) => ({
          id: subjectid,
          name: subject,
        })),
        student_leave_titlelist: choices(leaveTitles),
        booktypelist: choices(bookTypes),
        student_library_array: choices(libraries),
        student_shelfrack_array: choices(shelves),
      },
    }),
    'GET api/mobile/studentMealMenus': ({query}) => menuOf(query, false),
    'GET api/mobile/StudentContactData': ({student, query}): AttendersReply => {
      onlyFields(query);
      return {...done, data: {studentdataarray: attendersOf(student)}};
    },
    'GET api/mobile/studentInfirmary': ({student, query}): InfirmaryReply => {
      onlyFields(query, 'studentprofileid');
      // Shifts the samples from student to student. For profile 3 the place is 2, so the visits
      // lie 8, 49 and 90 days back; the second date has no leading zeros.
      const place = student.studentprofileid - 1;
      const infirmary_visit_array = startingAt(visits, place).map((visit, index) => ({
        ...visit,
        date: daysAgo(6 + (place % 7) + index * 41).format(index === 1 ? 'D-M-YYYY' : DMY),
      }));
      return {...done, data: {infirmary_visit_array}};
    },
  },
  staff: {
    'GET api/employee/staffMealMenus': ({query}) => menuOf(query, true),
  },
};
