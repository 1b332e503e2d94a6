/*
 * Builds the one record from which a staff member's screens take her own data, her sections and
 * their choice lists. `employeeRecord` starts from the school's first teacher, gathers classes,
 * sections and colleagues through the roster helpers, and cuts them down to the fields that the
 * record carries. `birthdayAt` spreads both birthday lists around the current day, so the same
 * school gives a different record on another day.
 */
import dayjs from 'dayjs';

import type {EmployeeRecord, SchoolSection} from '../../src/contract/employee';
import {currentYear, daysAgo, DMY, schoolYears, today, YMD} from '../core/dates';
import type {School} from '../core/schools';
import {choices} from '../core/text';
import {bookTypes, libraries, shelves} from './campus';
import {communicationTypes} from './mails';
import {attendanceStatuses} from './marks';
import {classNames} from './people';
import {
  allPupils,
  classesAround,
  colleagues,
  departments,
  groups,
  ownSectionId,
  sectionOf,
  sectionsOf,
  taughtSections,
  type Section,
} from './roster';
import {leaveTypes} from './staffLeaves';

/**
 * Picks four fields into a new object, so that the rest of a roster section, such as its
 * `classname`, stays out of the record.
 */
const asChoice = ({id, name, fullname, classid}: Section): SchoolSection => ({
  ...{id, name, fullname, classid},
});

/** Yesterday, today, around the end of the week, next month; then the days of this month in turn. */
const birthdayAt = (index: number) => {
  // Indexes 0 to 6 find an offset and later ones give undefined. The test must compare with
  // undefined, because the offset 0 means today.
  const daysAhead = [-1, 0, 0, 1, 7, 8, 35][index];
  // The remainder keeps the day within the month, since `date` would otherwise roll into the next
  // one: index 7 gives the 8th, and index 30 in a month of 30 days starts again at the 1st.
  // Offsets change their sign because `daysAgo` counts backwards.
  return daysAhead === undefined
    ? today().date((index % today().daysInMonth()) + 1)
    : daysAgo(-daysAhead);
};

/**
 * The school's first teacher, class teacher of `student`, with the choice lists of the staff screens. As
 * an administrator she may write to all sections, her own first.
 */
export const employeeRecord = (school: School, isAdmin = false): EmployeeRecord => {
  const {facts, teachers} = school;
  // The school needs at least one teacher, as the `!` checks nothing at run time. Name, gender and
  // photo follow this teacher, while mail, phone and birth date below are fixed texts.
  const me = teachers[0]!;
  const year = currentYear();
  const home = `8, Teachers' Colony, ${facts.city} ${facts.pincode}`;
  const own = sectionOf(school, ownSectionId(school))!;
  // Class ids start at 101: `classarray` looks up id 101 at place 0 of `classNames`. The same ids
  // filter `sections`, so both lists cover the same classes.
  const classes = classesAround(school);
  const sections = sectionsOf(school).filter(({classid}) => classes.includes(classid));
  // These go into the Set first, and a Set keeps the order of insertion, which puts her own
  // sections ahead of an administrator's others. It drops repeats by object identity, not by id.
  const taught = taughtSections(school);
  return {
    employeeId: me.id,
    name: me.name,
    image_path: me.photo,
    email: 'meera.nair@mail.example',
    emp_officialemailid: `meera.nair@${facts.website.replace('www.', '')}`,
    mobile_no: '9412300300',
    gender: me.gender,
    dob: '21-09-1986',
    doj: '01-07-2012',
    blood_group: 'O+',
    religion: 'Hinduism',
    nationality: 'Indian',
    home_address: home,
    correspondence_address: home,
    biometric_code: 1046,
    departmentid: 1,
    departmentName: 'Languages',
    departmentlist: departments,
    currentacademicyearid: year.id,
    currentacademicyear: year.name,
    academicyear_array: schoolYears().map(({id, name, active, from, to}) => ({
      ...{id, name, active},
      fromdate: from.format(YMD),
      todate: to.subtract(1, 'day').format(YMD),
    })),
    classsectionid: own.id,
    classsectionname: own.fullname,
    classarray: classes.map(id => ({id, name: classNames[id - 101]!})),
    sectionarray: sections.map(asChoice),
    teacherarray: colleagues(school).map(({id, name, designation, departmentid}) => ({
      ...{id, name, designation, departmentid},
    })),
    teacher_section_array: [...new Set([...taught, ...(isAdmin ? sectionsOf(school) : [])])].map(
      asChoice,
    ),
    employee_subject_array: [
      {id: 11, name: 'English'},
      {id: 14, name: 'Social Science'},
    ],
    group_arary: groups,
    school_periods: choices(
      'Period 1, Period 2, Period 3, Period 4, Period 5, Period 6, Period 7, Period 8',
    ),
    communication_type_array: communicationTypes,
    student_status_array: attendanceStatuses,
    employee_leave_type_array: leaveTypes,
    assigntypearray: choices('Homework, Classwork, Assignment, Project'),
    task_priorities_list: choices('High, Medium, Low'),
    salaryyearlist: [2, 1, 0].map(back => {
      // Counts calendar years, not school years, oldest first: in 2030 the list is 2028, 2029,
      // 2030, and only the last, with `back` 0, is active.
      const name = String(today().year() - back);
      return {id: name, name, active: !back};
    }),
    salarymonthlist: Array.from({length: 12}, (_, month) => ({
      id: month + 1,
      name: dayjs(new Date(2024, month, 1)).format('MMMM'),
    })),
    book_type_array: choices(bookTypes),
    student_library_array: choices(libraries),
    teacher_shelfrack_array: choices(shelves),
    birthdayteacherarray: colleagues(school, 12).map((colleague, index) => ({
      name: colleague.name,
      dob: birthdayAt(index).format('DD MMM'),
      classname: index % 3 ? 'VII' : '',
      sectionname: index % 3 ? 'B' : '',
      designation: colleague.designation,
      adm: `EMP-${1050 + index}`,
      universal_file_path: colleague.photo,
    })),
    birthdaystudentarray: allPupils(school)
      .slice(0, 150)
      .map((pupil, index) => ({
        name: pupil.name,
        dob: index === 8 ? 'not known' : birthdayAt(index).subtract(13, 'year').format(DMY),
        classname: pupil.section.classname,
        sectionname: pupil.section.name,
        admissionno: pupil.enrollmentno,
        universal_file_path: pupil.photo,
      })),
  };
};
