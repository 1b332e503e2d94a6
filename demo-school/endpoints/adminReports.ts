/*
 * Answers the staff's reports on logins, fees, employees, pupils and attendance from the demo
 * data. Handlers that take input check it and refuse what they do not know, then build the reply
 * around `done`. The two reports over seven days share `daysOf`, whose order serves both labels
 * and values; the two pupil counts share `countRow` and `studentCounts`. The code relies on
 * `refuse` not coming back, since it goes straight on after the call.
 */
import type {
  feeReportReply,
  loginReportReply,
  schoolAttendanceReply,
  staffDirectoryReply,
  studentCountReply,
  StudentCountRow,
  todayFeeReply,
} from '../../src/contract/admin';
import type {Sent} from '../../src/contract/kinds';
import {readDay, schoolYears, today} from '../core/dates';
import {done, filled, onlyFields, required, type Endpoints} from '../core/endpoints';
import {refuse} from '../core/request';
import type {School} from '../core/schools';
import {collected, feeModes, logins} from '../data/adminReports';
import {staffByDepartment} from '../data/directory';
import {classNames} from '../data/people';
import {allPupils, pupilsOf, sectionsOf, type Pupil} from '../data/roster';

/** The seven days of a report, oldest first. */
const daysOf = (fields: Record<string, unknown>) => {
  if (filled(fields, 'daycount') !== '7') {
    refuse(400, 'A report covers seven days');
  }
  const last = readDay(filled(fields, 'todate'));
  // Counting back from 6 to 0 puts the asked day last: the 10th gives the 4th to the 10th.
  return [6, 5, 4, 3, 2, 1, 0].map(back => last.subtract(back, 'day'));
};

/**
 * `key` becomes part of the count fields' names and is also sent along, so both must stay in step;
 * `is` is compared with a pupil's `gender`.
 */
const genders = [
  {key: 'boys', label: 'Boys', is: 'Male'},
  {key: 'girls', label: 'Girls', is: 'Female'},
];
const studentTypes = [
  {key: 'old', label: 'Old', isNew: false},
  {key: 'new', label: 'New', isNew: true},
];
/**
 * Derived from the id, so a pupil is old or new alike in both reports: 27 is new, 28 is old.
 */
const isNew = ({studentid}: Pupil) => studentid % 9 === 0;

/** Counts travel as numbers, in every third row as texts, and none as an empty text. */
const countRow = (classname: string, pupils: Pupil[], place: number): StudentCountRow => {
  // Place 0 is a row of texts too: there 12 becomes '12' and 0 becomes '', while place 1 keeps
  // both as numbers. Sections are numbered from 0 but classes from 1, so the first class row has
  // numbers.
  const count = (fits: (pupil: Pupil) => boolean) => {
    const number = pupils.filter(fits).length;
    return place % 3 ? number : number ? String(number) : '';
  };
  // Names are put together, such as `boys_count` and `old_boys_count`. Old and new do not overlap,
  // so these two add up to the count of their gender.
  return {
    classname,
    student_count: count(() => true),
    ...Object.fromEntries(
      genders.flatMap(({key, is}) => [
        [`${key}_count`, count(({gender}) => gender === is)],
        ...studentTypes.map(type => [
          `${type.key}_${key}_count`,
          count(pupil => pupil.gender === is && isNew(pupil) === type.isNew),
        ]),
      ]),
    ),
  };
};

const studentCounts = (
  school: School,
  year: string,
  class_array: StudentCountRow[],
): Sent<typeof studentCountReply> => {
  // The year is merely checked and does not change the counts. Ids are compared as texts because
  // `year` is one.
  if (!schoolYears().some(({id}) => String(id) === year)) {
    refuse(400, 'There is no such school year');
  }
  return {
    ...done,
    data: [
      {
        total_student_count: allPupils(school).length,
        inactive_student_count: '37',
        gender_array: genders.map(({key, label}) => ({key, label})),
        student_type_array: studentTypes.map(({key, label}) => ({key, label})),
        class_array,
      },
    ],
  };
};

export const adminReports: Endpoints = {
  staff: {
    'POST api/admin/UserLoginInfo': ({fields}): Sent<typeof loginReportReply> => {
      onlyFields(fields, 'daycount', 'todate');
      const days = daysOf(fields);
      const series = (of: (typeof logins)[keyof typeof logins]) =>
        of.map(({name, on}) => ({name, data: days.map(day => on(day))}));
      return {
        ...done,
        data: {
          categoryArray: days.map(day => day.format('DD MMM')),
          seriesArray: series(logins.teachers),
          studentseriesArray: series(logins.students),
        },
      };
    },
    'POST api/admin/todayfee': (): Sent<typeof todayFeeReply> => ({
      ...done,
      data: {
        payment_array: feeModes.map(({name, colour}) => ({
          name,
          amount: collected(name, today()),
          color_code: colour,
        })),
      },
    }),
    'POST api/admin/MobileFeeSummaryReport': ({fields}): Sent<typeof feeReportReply> => {
      onlyFields(fields, 'todate', 'daycount');
      const days = daysOf(fields);
      return {
        ...done,
        data: {
          category_array: days.map(day => day.format('DD MMM')),
          admission_array: feeModes.map(({name}) => ({
            name,
            data: days.map(day => collected(name, day)),
          })),
        },
      };
    },
    'POST api/admin/employeeInfo': ({school, fields}): Sent<typeof staffDirectoryReply> => {
      onlyFields(fields, 'departmentid', 'name', 'id', 'exclude_departments');
      // The four fields may come, but empty. Even the text '0' is refused, as a text with a
      // character in it is truthy.
      if (Object.values(fields).some(Boolean)) {
        refuse(400, 'The demo school knows no filters here');
      }
      // A department without `employee_array` adds 0 to the sum below, thanks to the default. That
      // sum goes out as text, the number of departments as a number.
      const departments = staffByDepartment(school);
      return {
        ...done,
        data: [
          {
            total_number_of_deparment: departments.length,
            total_number_of_employee: String(
              departments.reduce((sum, {employee_array = []}) => sum + employee_array.length, 0),
            ),
            departmentwise_array_list: departments,
          },
        ],
      };
    },
    'POST api/admin/studentInfoClassWise': ({school, fields}) =>
      studentCounts(
        school,
        required(fields, 'academicyearid'),
        classNames.map((name, grade) =>
          countRow(
            name,
            allPupils(school).filter(({section}) => section.classid === 101 + grade),
            grade + 1,
          ),
        ),
      ),
    'GET api/admin/studentInfoSectionWise': ({school, query}) =>
      studentCounts(
        school,
        required(query, 'academicyearid'),
        sectionsOf(school).map(({id, fullname}, place) =>
          countRow(fullname, pupilsOf(school, id), place),
        ),
      ),
    'POST api/admin/schoolAttendanceService': ({
      school,
      fields,
    }): Sent<typeof schoolAttendanceReply> => {
      onlyFields(fields, 'date');
      // Day 0 is Sunday: the kinds of leave are then an empty list, while the number of pupils is
      // sent as on other days.
      const isOff = readDay(filled(fields, 'date')).day() === 0;
      const names = ['Present', 'Absent', 'Medical Leave', 'Half Day', 'Late Coming'];
      return {
        ...done,
        data: {
          total_student: allPupils(school).length,
          leave_type_array: isOff ? [] : names.map(name => ({name})),
        },
      };
    },
  },
};
