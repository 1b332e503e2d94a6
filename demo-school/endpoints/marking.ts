/*
 * Serves the staff's attendance screens: counts of what is marked, rosters to mark, and the saving
 * of marks, by day or by period. Marks are held under a place, a text key that dayPlace makes for
 * a section's day and periodOf for a lesson. Saving and reading must arrive at the same key, or
 * saved marks do not show up again. On a save, entriesOf turns the sent rows into pairs of student
 * and status before saveMarks stores them. Rosters are built by rowsOf, and the summary cards take
 * their counts from markedBy.
 */
import type dayjs from 'dayjs';

import type {ApiReply} from '../../src/contract/common';
import type {
  AttendanceSummaryCard,
  AttendanceSummaryReply,
  DailyAttendanceSubmission,
  DayRosterReply,
  PeriodAttendanceSubmission,
  PeriodRosterReply,
  StudentAttendanceRow,
} from '../../src/contract/marking';
import {DMY, readDay} from '../core/dates';
import {checkEmployee} from '../core/decisions';
import {done, filled, inOrder, onlyFields, type Endpoints, type StaffCall} from '../core/endpoints';
import {refuse} from '../core/request';
import type {School} from '../core/schools';
import {same} from '../core/text';
import {
  attendanceStatuses,
  dayMarks,
  dayPlace,
  markedOn,
  marksAt,
  saveMarks,
  statusWith,
  type Marks,
} from '../data/marks';
import {
  groups,
  membersOf,
  pupilsOf,
  sectionOf,
  subjectsOf,
  taughtSections,
  type Pupil,
} from '../data/roster';

type Values = Record<string, unknown>;

const dayIn = (values: Values, name: string) => readDay(filled(values, name));

/**
 * Goes from each student's status id to the type of that status, so several statuses of one type
 * are counted together. An id without a known status counts nowhere.
 */
const count = ({statusOf}: Marks, typeid: number) =>
  [...statusOf.values()].filter(id => statusWith(id)?.typeid === typeid).length;

/**
 * Type 1 counts as present, 2 as absent and 3 as leave; a status of another type would be in none
 * of the three totals.
 */
const markedBy = (marks: Marks): AttendanceSummaryCard => ({
  createdby: marks.by,
  creationdatetime: marks.at,
  totalpresentdays: count(marks, 1),
  totalabsentdays: count(marks, 2),
  totalleavedays: count(marks, 3),
});

/** A roster's rows; who is missing in the saved marks is gone from it. Its roll numbers go by either name. */
const rowsOf = (
  pupils: readonly Pupil[],
  marks: Marks | undefined,
  rollName: 'rollno' | 'roll_no',
): StudentAttendanceRow[] =>
  pupils
    .filter(({studentid}) => !marks || marks.statusOf.has(studentid))
    .map(({studentid, studentprofileid, name, enrollmentno, rollno}) => {
      // Before anything is saved, each pupil starts with the first status of the list, so that
      // entry serves as the default.
      const status = statusWith(marks?.statusOf.get(studentid)) ?? attendanceStatuses[0]!;
      return {
        ...{studentid, studentprofileid, name, enrollmentno},
        statusid: status.id,
        attendancestatus: status.short_name,
        typeid: status.typeid,
        [rollName]: rollno,
      };
    });

/** A mark for each student that is sent; one of somebody else, or an unknown status, is refused. */
const entriesOf = (
  rows: readonly Values[],
  order: string[],
  pupils: readonly Pupil[],
): [number, number][] =>
  rows.map(row => {
    // The fields a row may have differ between the two saves: the daily one sends a name, the
    // period one a studentprofileid.
    onlyFields(row, ...order);
    const pupil = pupils.find(({studentid}) => same(studentid, row.studentid));
    const status = statusWith(row.statusid);
    // The pair takes its ids from the roster and the status list, not from the row, so they are
    // numbers even if the client sent texts. Rows of the period save carry no name, so there the
    // message shows the student id.
    return pupil && status
      ? [pupil.studentid, Number(status.id)]
      : refuse(400, `${String(row.name ?? row.studentid)} is not in this class, or has no status`);
  });

/** Of which class or group, subject and period a roster is, and who belongs to it. */
const periodOf = (school: School, values: Values) => {
  const {classid, sectionid, groupid, subjectid} = values;
  const taught = subjectsOf(school, classid);
  const isTaught = taught.some(({id}) => same(id, subjectid));
  // An unknown groupid leaves this undefined, and the request is then judged by its section.
  const group = groupid ? groups.find(({id}) => same(id, groupid)) : undefined;
  const section = sectionOf(school, sectionid);
  // A class with subjects needs one of them; a class without any must send the subject as an empty
  // text.
  if (taught.length ? !isTaught : subjectid !== '') {
    refuse(400, 'This class has no such subject');
  }
  // A group is exempt, as its members are found by the group and not by a section of the class.
  if (!group && !same(section?.classid, classid)) {
    refuse(400, 'This class has no such section');
  }
  const mode = group ? 'g_wise' : 's_wise';
  const of = group ? group.id : section!.id;
  // Section 12, subject 34 and period 3 give s_wise, the date, 12, 34 and 3, joined by bars. Mode
  // and date must stay in front, since the summaries look places up by these two, and cardOf reads
  // the parts by position. The date goes in as it was sent, so it has to be written in the DMY
  // format that the summaries use.
  return {
    place: [mode, values.date, of, subjectid, values.periodid].join('|'),
    pupils: group ? membersOf(school, groupid) : pupilsOf(school, sectionid),
  };
};

/**
 * Takes the place apart again, passing over the date and leaving the period. The subject's name is
 * found through a teacher who has that subject id. It must be given a place that has marks, such
 * as those from markedOn.
 */
const cardOf = (school: School, place: string): AttendanceSummaryCard => {
  const [mode, , of, subjectid] = place.split('|');
  const names =
    mode === 'g_wise'
      ? {groupname: groups.find(({id}) => same(id, of))?.name}
      : {
          subjectname: school.teachers.find(each => same(each.subjectid, subjectid))?.subject,
          classsectionname: sectionOf(school, of)?.fullname,
        };
  return {...names, ...markedBy(marksAt(school, place)!)};
};

/**
 * The sectionid is missing here because the roster request adds either that or the two group
 * fields.
 */
const periodFields = 'date periodid classid academicyearid type defaultstatusid subjectid'.split(
  ' ',
);
/**
 * Unlike the roster request, a save lists sectionid for groups too, and its extra field is
 * isgroup, not isGroup.
 */
const submissionFields =
  'classid academicyearid date periodid subjectid defaultstatusid sectionid attendancearray'.split(
    ' ',
  );

/**
 * Builds an endpoint from the name of its list and a function that makes the cards. The checks of
 * the query and the employee run first, so the card functions can count on a day that has been
 * read.
 */
const summary =
  (list: keyof NonNullable<AttendanceSummaryReply['data']>, cards: SummaryCards) =>
  (call: StaffCall): AttendanceSummaryReply => {
    const {school, query, employee} = call;
    inOrder(query, 'employeeid', 'attdate');
    checkEmployee(employee, query);
    return {...done, data: {[list]: cards(school, dayIn(query, 'attdate'))}};
  };
type SummaryCards = (school: School, day: dayjs.Dayjs) => AttendanceSummaryCard[];

export const marking: Endpoints = {
  staff: {
    'GET api/employee/DayWiseAttendanceCount': summary('student_attendance_detail', (school, day) =>
      taughtSections(school).map(({id, fullname}) => {
        // A section without marks for the day still gets a card, with its id and name but no
        // totals.
        const marks = dayMarks(school, id, day);
        return {sectionid: id, classsection: fullname, ...(marks && markedBy(marks))};
      }),
    ),
    'GET api/employee/SubjectWiseAttendanceCount': summary(
      'subject_period_array',
      (school, day) => {
        const saved = markedOn(school, `s_wise|${day.format(DMY)}`).map(place =>
          cardOf(school, place),
        );
        // Her lessons of the day; a colleague has marked the first one.
        const lessons = taughtSections(school)
          .slice(2, 5)
          .map(({fullname}, index) => ({
            subjectname: school.teachers[0]!.subject,
            classsectionname: fullname,
            ...(index === 0 && {
              createdbyname: school.teachers[2]!.name,
              creationdatetime: `${day.format(DMY)} 09:05`,
            }),
          }));
        // Cards hold names and no ids, so a lesson is matched by section and subject name
        // together. Once the teacher saves one, its real card takes the place of the sample,
        // including the one shown as marked by a colleague.
        const isOpen = (lesson: AttendanceSummaryCard) =>
          !saved.some(
            card =>
              card.classsectionname === lesson.classsectionname &&
              card.subjectname === lesson.subjectname,
          );
        return [...saved, ...lessons.filter(isOpen)];
      },
    ),
    'GET api/employee/GroupWiseSubjectAttendanceCount': summary(
      'group_period_array',
      (school, day) => {
        const saved = markedOn(school, `g_wise|${day.format(DMY)}`).map(place =>
          cardOf(school, place),
        );
        // A saved group card names just the group, so one saved lesson in any subject or period
        // takes that group off the open ones.
        const open = groups.filter(({name}) => !saved.some(({groupname}) => groupname === name));
        return [...saved, ...open.map(({name}) => ({groupname: name}))];
      },
    ),
    'GET api/employee/mobattendanceservice': ({school, query}): DayRosterReply => {
      onlyFields(query, 'auto_status', 'classsectionid', 'date', 'subjectid');
      const sectionid = Number(filled(query, 'classsectionid'));
      const pupils = pupilsOf(school, sectionid);
      const marks = dayMarks(school, sectionid, dayIn(query, 'date'));
      return {
        ...done,
        studentattendance: rowsOf(pupils, marks, 'rollno'),
      };
    },
    'POST api/employee/createdailyattendance': ({school, fields, employee}): ApiReply => {
      onlyFields(fields, 'attendancedata', 'auto_status');
      // The whole submission arrives as JSON text in a single form field, so its own fields are
      // checked after parsing.
      const sent = JSON.parse(filled(fields, 'attendancedata')) as DailyAttendanceSubmission;
      onlyFields(
        sent,
        ...['employeeid', 'sectionid', 'attendancearray', 'date'],
        ...['is_sms_send', 'is_response_json'],
      );
      if (typeof sent.is_sms_send !== 'boolean' || sent.is_response_json !== '1') {
        refuse(400, 'is_sms_send must be a boolean and is_response_json "1"');
      }
      const {sectionid} = sent;
      const pupils = pupilsOf(school, sectionid);
      // The rows are turned into pairs before saveMarks is called, so a single refused row means
      // that nothing of the submission is stored.
      const marks = entriesOf(sent.attendancearray, ['studentid', 'name', 'statusid'], pupils);
      // The day is read and written out again so that the key has one form of the date.
      const date = dayIn(sent, 'date').format(DMY);
      saveMarks(school, dayPlace(sectionid, date), employee.name, marks);
      return {...done, message: 'Attendance saved successfully'};
    },
    'GET api/employee/getPeriodwiseStudent': ({school, query}): PeriodRosterReply => {
      onlyFields(
        query,
        ...periodFields,
        ...(query.groupid ? ['groupid', 'isGroup'] : ['sectionid']),
      );
      // Called for its check alone; periodOf uses the text of the date and not the day read from
      // it.
      dayIn(query, 'date');
      const {place, pupils} = periodOf(school, query);
      // An empty class or group is a success with an empty data object, so student_array is absent
      // here.
      if (!pupils.length) {
        return {success: true, message: 'No Students Found', data: {}};
      }
      return {
        ...done,
        data: {student_array: rowsOf(pupils, marksAt(school, place), 'roll_no')},
      };
    },
    'POST api/employee/updatePeriodwiseStudent': ({school, fields, employee}): ApiReply => {
      // The group fields are expected just when groupid has a value; an empty one counts as a
      // lesson of a section.
      onlyFields(fields, ...submissionFields, ...(fields.groupid ? ['isgroup', 'groupid'] : []));
      dayIn(fields, 'date');
      const {attendancearray} = fields as unknown as PeriodAttendanceSubmission;
      const {place, pupils} = periodOf(school, fields);
      const order = ['studentid', 'studentprofileid', 'statusid'];
      saveMarks(school, place, employee.name, entriesOf(attendancearray, order, pupils));
      return {...done, message: 'Attendance saved successfully'};
    },
  },
};
