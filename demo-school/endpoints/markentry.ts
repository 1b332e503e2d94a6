/*
 * Lets a teacher list what she enters marks for, fetch a class with the marks it has so far, and
 * save new ones. entriesOf works out the entries of a school, and bookOf fills a book of held
 * marks from them. Both rely on kept giving back the same objects for a school, because entries
 * are compared by identity and saves change the book in place. entryOf matches a request to its
 * entry, and saveMark then writes to the book and to the pupil's own record. The student list
 * supplies the activity and result ids that a save must send back.
 */
import type {Sent} from '../../src/contract/kinds';
import type {
  markEntryStudentsReply,
  markEntrySubjectsReply,
  markEntryTermsReply,
  MarkEntryRow,
  MarkEntrySubject,
} from '../../src/contract/progress';
import {currentYear} from '../core/dates';
import {done, filled, formFiles, inOrder, type Endpoints} from '../core/endpoints';
import {refuse} from '../core/request';
import {kept, type School} from '../core/schools';
import {pupilOf, pupilsOf, studentOf, taughtSections, type Pupil} from '../data/roster';
import {contentOf} from './elearning';
import {marksOf} from './progress';

/** What the sample teacher enters marks for, in each of her sections. */
const taught = ['English', 'Mathematics'];
const terms = ['Term I', 'Term II'];

/**
 * The activityid is used to check saved rows against the entry; the subject list leaves it out,
 * and the student list gives it.
 */
type Entry = MarkEntrySubject & {activityid: number; subjectname: string; termname: string};

/** A mark that the school holds. Nothing keeps a client from adding a second one for the same pupil. */
type Held = {
  id: number;
  studentid: number;
  entry: Entry;
  marks: string | number;
  remarks: MarkEntryRow['remarks'];
};

const termsOf = (classid: number) =>
  terms.map((name, place) => ({id: classid * 10 + place + 1, name}));

/**
 * Makes one entry per section, taught subject and term; a class without content adds none. For
 * section 12, subject 34 and term 71 the activityid is 1200 + 40 + 1 = 1241.
 */
const entriesOf = kept((school: School) =>
  taughtSections(school).flatMap(({id: sectionid, classid, fullname}) =>
    (contentOf(school).get(classid) ?? [])
      .filter(({name}) => taught.includes(name))
      .flatMap(({id: subjectid, name: subjectname}) =>
        termsOf(classid).map(({id: termid, name: termname}): Entry => ({
          ...{classid, sectionid, subjectid, termid, subjectname, termname},
          classname: fullname,
          activityid: sectionid * 100 + (subjectid % 10) * 10 + (termid % 10),
        })),
      ),
  ),
);

/** As schools write them: as numbers and as texts, with halves, 0, and none. */
const sampleMarks = (seat: number, termname: string) =>
  termname === 'Term I'
    ? [71, '64', 7.5, 88, 0, '93', undefined, 55][seat % 8]
    : [0, undefined, undefined, '7.5'][seat % 30];

/** The pupil's own record of this subject and term, which he sees under Performance. */
const ownRecord = (school: School, pupil: Pupil, {subjectname, termname}: Entry) => {
  // The result is the record itself and not a copy, so saveMark can change what the pupil sees by
  // assigning to it.
  const student = studentOf(school, pupil);
  return student
    ? marksOf(student).find(each => each.subject === subjectname && each.termname === termname)
    : undefined;
};

/**
 * The pupil's own mark comes first and a sample fills the gap. A mark of 0 counts as a mark, since
 * ?? passes over null and undefined alone. In Term II the samples cover seats 0 and 3 of each
 * thirty; the others are undefined and get no entry in the book.
 */
const bookOf = kept((school: School) => {
  const held: Held[] = [];
  for (const entry of entriesOf(school)) {
    pupilsOf(school, entry.sectionid).forEach((pupil, seat) => {
      const marks = ownRecord(school, pupil, entry)?.marks ?? sampleMarks(seat, entry.termname);
      if (marks !== undefined) {
        // Seats 0, 5, 10 and so on get the remark.
        const remarks = seat % 5 ? null : 'Copy checked';
        held.push({id: 8000 + held.length, studentid: pupil.studentid, entry, marks, remarks});
      }
    });
  }
  // The number of answers is kept with the book, so the order of the student list alternates per
  // school, whichever entry is asked for.
  return {held, answers: 0};
});

/** Every result that the school holds; a pupil who stands twice under a subject was entered twice. */
export const heldMarks = (school: School) =>
  bookOf(school).held.map(({id, studentid, entry, marks}) => ({
    ...{id, studentid, marks, name: pupilOf(school, studentid)?.name},
    ...{class: entry.classname, subject: entry.subjectname, term: entry.termname},
  }));

/**
 * The order matters twice: inOrder is given the names as they stand here, and entryOf cuts off the
 * first one because an entry has no school year.
 */
const ids = ['academicyearid', 'classid', 'sectionid', 'subjectid', 'termid'] as const;

const entryOf = (school: School, given: Record<string, unknown>): Entry => {
  if (filled(given, 'academicyearid') !== String(currentYear().id)) {
    refuse(400, 'The school year must be the present one');
  }
  // Both sides are compared as text, since an entry holds numbers while a query or form brings
  // strings. The entry returned is the kept object, which the identity checks on held marks need.
  return (
    entriesOf(school).find(entry =>
      ids.slice(1).every(name => String(entry[name as keyof Entry]) === String(given[name])),
    ) ?? refuse(404, 'You enter no marks here')
  );
};

/**
 * Names and order both count, because readRows compares the joined keys of a row with this text.
 */
const rowFields = 'studentid activityId marks remarks studentResultId';

const readRows = (text: string): MarkEntryRow[] => {
  const rows = JSON.parse(text) as unknown;
  // An empty list is refused too, as its length of 0 is falsy. A row with the right fields in
  // another order does not pass.
  return Array.isArray(rows) &&
    rows.length &&
    rows.every(row => Object.keys(row as object).join(' ') === rowFields)
    ? (rows as MarkEntryRow[])
    : refuse(400, `Each row of data_array must have the fields ${rowFields}`);
};

const saveMark = (school: School, entry: Entry, row: MarkEntryRow) => {
  const {held} = bookOf(school);
  // The pupil is looked up in the entry's own section, so a row cannot put a mark on a student of
  // another one.
  const pupil =
    pupilsOf(school, entry.sectionid).find(
      each => String(each.studentid) === String(row.studentid),
    ) ?? refuse(404, 'This student is in another class');
  if (String(row.activityId) !== String(entry.activityid)) {
    refuse(400, 'This activity belongs to another subject');
  }
  const {marks, remarks, studentResultId} = row;
  // Null means a new result, which is added even if the pupil has one already; the student list
  // then shows the later one. Any other id must belong to this very entry and pupil, and that
  // result is changed in place.
  if (studentResultId === null) {
    // The id is worked out before the push, so the first result gets 8000 and the next 8001. This
    // stays unique as long as nothing is taken out of the list.
    held.push({id: 8000 + held.length, studentid: pupil.studentid, entry, marks, remarks});
  } else {
    const result = held.find(
      each =>
        String(each.id) === String(studentResultId) &&
        each.entry === entry &&
        each.studentid === pupil.studentid,
    );
    Object.assign(result ?? refuse(404, 'This result belongs to another student'), {
      ...{marks, remarks},
    });
  }
  // Keeps the pupil's Performance page in step with the book. Without a record of his own, the
  // assignment goes to an empty object and is lost.
  Object.assign(ownRecord(school, pupil, entry) ?? {}, {marks});
};

export const markentry: Endpoints = {
  staff: {
    'GET api/employee/EnterMarksSubject': ({school}): Sent<typeof markEntrySubjectsReply> => ({
      ...done,
      exam_activity_array: entriesOf(school).map(({activityid: _, ...entry}) => entry),
    }),
    'GET api/employee/termList': ({query}): Sent<typeof markEntryTermsReply> => {
      inOrder(query, 'classid');
      return {...done, termList: termsOf(Number(query.classid))};
    },
    'POST api/employee/EnterMarksStudentDetails': ({
      school,
      query,
    }): Sent<typeof markEntryStudentsReply> => {
      inOrder(query, ...ids);
      const entry = entryOf(school, query);
      const book = bookOf(school);
      const rows = pupilsOf(school, entry.sectionid).map(pupil => {
        // Searches from the end, so of several results for one pupil the latest is shown and its
        // id is the one a save will change.
        const result = book.held.findLast(
          each => each.entry === entry && each.studentid === pupil.studentid,
        );
        return {
          studentid: pupil.studentid,
          name: pupil.name,
          enrollmentno: pupil.enrollmentno,
          imagepath: pupil.photo,
          old_marks: result?.marks ?? null,
          activityid: entry.activityid,
          remarks: result?.remarks ?? null,
          studentResultId: result?.id ?? null,
        };
      });
      // No two answers in a row have the same order.
      const byName = book.answers++ % 2 > 0;
      return {
        ...done,
        student_list: byName ? rows.sort((one, next) => one.name.localeCompare(next.name)) : rows,
      };
    },
    'POST api/employee/SaveEnterMarks': call => {
      const {school, fields, names} = call;
      const order = [...ids, 'data_array'];
      formFiles(call, order);
      // Catches parts beyond the expected ones by their number.
      if (names.length !== order.length) {
        refuse(400, `The parts of the form must be ${order.join(', ')}`);
      }
      const entry = entryOf(school, fields);
      const rows = readRows(filled(fields, 'data_array'));
      // Looks through the whole list before the first mark is stored, so one mark of 101 keeps the
      // others from being saved as well. Exactly 100 passes. The answer is an ordinary reply with
      // success false, not a refusal.
      const tooHigh = rows.find(({marks}) => Number(marks) > 100);
      if (tooHigh) {
        const name = pupilOf(school, tooHigh.studentid)?.name ?? 'A student';
        return {success: false, message: `${name} can't have more than 100 marks`};
      }
      rows.forEach(row => saveMark(school, entry, row));
      return done;
    },
  },
};
