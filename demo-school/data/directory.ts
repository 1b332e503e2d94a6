/*
 * Makes up a staff directory in which nearly every detail is worked out from a person's number, so
 * the same number gives the same details each time. `staffByDepartment` cuts one list of
 * colleagues into groups and gives each group a first number; `asEntry` turns a colleague and a
 * number into an entry. Remainders of that number decide which fields stay empty.
 */
import type {StaffDepartment, StaffDirectoryEntry} from '../../src/contract/admin';
import type {School} from '../core/schools';
import {colleagues, departments, sectionsOf, type Colleague} from './roster';

/**
 * None of these ends in " Teacher", so `asEntry` gives the support staff no subjects.
 */
const helpers = ['Bus Attendant', 'Gardener', 'Security Guard', 'Cook', 'Housekeeper'];

/** How many subjects the n-th employee teaches: none, some, or more than a page shows at once. */
const taught = [6, 2, 4, 5, 0];

/**
 * Place 103, for example, gives EMP-1149, no official mail address (103 % 4 is 3), birth on
 * 23-05-1989 and, for a teacher, the five sections from index 23 on.
 */
const asEntry = (school: School, colleague: Colleague, place: number): StaffDirectoryEntry => {
  const {name, designation, mobile} = colleague;
  const [given = '', surname = ''] = name.toLowerCase().split(' ');
  // "Physics Teacher" gives "Physics"; any other ending gives an empty string, and with it an
  // empty `subject_array`.
  const subject = / Teacher$/.test(designation) ? designation.replace(' Teacher', '') : '';
  const sections = sectionsOf(school);
  // From 1970 to 1997. Days run from 10 to 27 and months from 1 to 9, so each date exists and
  // needs no further padding.
  const year = 1970 + (place % 28);
  return {
    name,
    employee_code: `EMP-${1046 + place}`,
    designation,
    officialemailid:
      place % 4 === 3 ? '' : `${given}.${surname}@${school.facts.website.replace('www.', '')}`,
    personalemailid: `${given}${year}@mail.example`,
    mobileno: mobile,
    phonono: place % 3 ? '' : `0135-27${String(10000 + place * 37).slice(-5)}`,
    joiningdate: `01-07-${year + 27}`,
    dob: `${10 + (place % 18)}-0${1 + (place % 9)}-${year}`,
    address: place % 6 === 5 ? '' : `${3 + place}, Teachers' Colony, ${school.facts.city}`,
    subject_array: subject
      ? sections.slice(place % 40, (place % 40) + taught[place % taught.length]!).map(section => ({
          subject_name: subject,
          class_section: section.fullname,
        }))
      : [],
  };
};

/** The whole staff by department: one of 500 people, one without anybody and one without a name. */
export const staffByDepartment = (school: School): StaffDepartment[] => {
  const all = colleagues(school, 662);
  // 150, 500 and 12 people; the 662 above is their sum.
  const [teaching, support, unnamed] = [all.slice(0, 150), all.slice(150, 650), all.slice(650)];
  // `first` keeps the employee codes of the groups apart: support has 1000 to 1499, the unnamed
  // group 1600 to 1611.
  const entries = (people: Colleague[], first: number) =>
    people.map((person, place) => asEntry(school, person, first + place));
  return [
    ...departments.map(({id, name}) => ({
      departmentname: name,
      employee_array: entries(
        teaching.filter(({departmentid}) => departmentid === id),
        Number(id) * 100,
      ),
    })),
    {
      departmentname: 'Transport and Support Services',
      employee_array: entries(
        support.map((person, place) => ({
          ...person,
          designation: helpers[place % helpers.length]!,
        })),
        1000,
      ),
    },
    {departmentname: 'Hostel', employee_array: []},
    {employee_array: entries(unnamed, 1600)},
  ];
};
