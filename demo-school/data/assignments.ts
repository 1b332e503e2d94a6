import type {Choice, ServerAttachment} from '../../src/contract/common';
import type {
  AssignmentRecord,
  HomeworkRecord,
  HomeworkStudentStatus,
  StudentSubmissionDetail,
} from '../../src/contract/coursework';
import {daysAgo, DMY, now, YMD} from '../core/dates';
import {attachment} from '../core/files';
import {kept, type School, type Teacher} from '../core/schools';
import {pupilAnswers, remarks, taught} from './homework';
import {homeworkOf, recordOf, type Kept} from './homeworkLists';
import {pupilsOf, sectionsOf, studentOf, taughtSections, type Pupil, type Section} from './roster';

/** What a teacher wrote under an answer, her files by their slots. */
type Check = {remarks: string; slots: Record<string, ServerAttachment>};

/** One homework of a section. What its pupils with an account see of it are records of their own. */
export type Assignment = {
  record: Kept;
  section: Section;
  kind: Choice;
  setAt: string;
  copies: Map<number, Kept>;
  /** set since the school opened */
  isNew?: boolean;
  checks: Map<number, Check>;
};

const dayFirst = (day: string) => day.split('-').reverse().join('-');

const homeworkKind: Choice = {id: 1, name: 'Homework'};

const asSet = (record: Kept, section: Section): Assignment => ({
  record,
  section,
  kind: homeworkKind,
  copies: new Map(),
  checks: new Map(),
  setAt: `${dayFirst(record.setOn)} 08:${10 + (Number(record.id) % 50)}`,
});

/** The homework of a section: what its pupil with an account has, or samples of all subjects. */
export const assignmentsOf = kept((section: Section, school: School): Assignment[] => {
  const student = pupilsOf(school, section.id)
    .map(pupil => studentOf(school, pupil))
    .find(each => each !== undefined);
  if (student) {
    return homeworkOf(student, school).map(record => ({
      ...asSet(record, section),
      copies: new Map([[student.studentid, record]]),
    }));
  }
  const samples = Array.from({length: 30}, (_, place) =>
    recordOf(school, section.id, place, 2 + place),
  );
  const hers = taughtSections(school).includes(section)
    ? taught.map((sample, place) => ({
        ...recordOf(school, section.id, 30 + place, 1 + place * 2, sample),
        createdbyname: school.teachers[0]!.name,
        createdbyimage: school.teachers[0]!.photo,
      }))
    : [];
  return [...hers, ...samples].map(record => asSet(record, section));
});

export const findAssignment = (school: School, id: unknown) =>
  sectionsOf(school)
    .flatMap(section => assignmentsOf(section, school))
    .find(({record}) => String(record.id) === String(id));

/** What the sample teacher has set in her classes, and since then in any other, newest first. */
export const assignmentsBy = (school: School, {name}: Teacher) => {
  const hers = taughtSections(school);
  return sectionsOf(school)
    .flatMap(section => assignmentsOf(section, school))
    .filter(
      ({record, section, isNew}) =>
        record.createdbyname === name && (isNew || hers.includes(section)),
    )
    .sort((one, other) => other.record.setOn.localeCompare(one.record.setOn));
};

/** Many more of them, in a class without an account. */
export const setAssignments = (school: School, count = 1) => {
  const section = taughtSections(school).find(({id}) =>
    pupilsOf(school, id).every(pupil => !studentOf(school, pupil)),
  )!;
  const list = assignmentsOf(section, school);
  const {name, photo} = school.teachers[0]!;
  const first = list.length;
  list.push(
    ...Array.from({length: count}, (_, index) => {
      const sample = taught[index % taught.length]!;
      const record = recordOf(school, section.id, first + index, Math.floor(index / 8), sample);
      return asSet({...record, createdbyname: name, createdbyimage: photo}, section);
    }),
  );
};

const subjectIdOf = (school: School, name?: string) =>
  school.teachers.find(({subject}) => subject === name)?.subjectid;

/** Administrators get some fields under other names and in other forms. */
export const asRecord = (
  school: School,
  {record, section, kind, setAt}: Assignment,
  forAdmin = false,
): AssignmentRecord => ({
  id: record.id,
  name: record.assignmentname,
  subjectid: subjectIdOf(school, record.subjectname),
  subjectname: record.subjectname,
  classid: section.classid,
  classname: section.classname,
  sectionid: section.id,
  sectionname: section.name,
  assignmenttypeid: kind.id,
  assignmenttype: kind.name,
  deadlinedate: record.deadlinedate,
  deadlinetime: record.deadlinetime,
  description: record.description,
  attachment_array: record.attachment_array?.image_array,
  createdbyname: record.createdbyname,
  ...(forAdmin
    ? {
        date: record.setOn,
        createdon: `${setAt}:00.0`,
        employeeimagefilepath: record.createdbyimage,
      }
    : {
        date: dayFirst(record.setOn),
        created_on: setAt,
        employeeimage: record.createdbyimage,
      }),
});

/** Nobody can have seen it yet, except pupils with an account. */
const isFresh = ({isNew, record}: Assignment) => isNew || record.setOn >= daysAgo(0).format(YMD);

const isIn = ({status}: HomeworkRecord) => status === 'Submit';

/** A time on the day it was set, another for each seat. */
const onItsDay = ({record}: Assignment, hour: number, seat: number) =>
  `${dayFirst(record.setOn)} ${hour}:${10 + seat}`;

const inAt = (assignment: Assignment, {studentid}: Pupil, seat: number) =>
  assignment.copies.get(studentid)?.submission_date_time || onItsDay(assignment, 18, seat);

/** What has become of the homework with a pupil: an account's own, or made up by the seat. */
const progressOf = (assignment: Assignment, pupil: Pupil, seat: number) => {
  const own = assignment.copies.get(pupil.studentid);
  if (own) {
    return {seen: own.seenAt ?? (isIn(own) ? own.submission_date_time! : ''), isIn: isIn(own)};
  }
  const hasSeen = !isFresh(assignment) && seat % 4 !== 3;
  return {seen: hasSeen ? onItsDay(assignment, 16, seat) : '', isIn: hasSeen && seat % 4 !== 2};
};

/** All pupils of the section; one has statuses that no other school knows. */
export const statusesOf = (school: School, assignment: Assignment): HomeworkStudentStatus[] =>
  pupilsOf(school, assignment.section.id).map((pupil, seat) => {
    const {seen, isIn: hasAnswered} = progressOf(assignment, pupil, seat);
    const isOdd = seat === 40 && !isFresh(assignment);
    return {
      studentid: pupil.studentid,
      studentname: pupil.name,
      studentimage: pupil.photo,
      seen_status: isOdd ? 'Delivered' : seen ? 'Seen' : 'Not Seen',
      seendatetime: seen,
      submit_status: isOdd ? 'Excused' : hasAnswered ? 'Submitted' : 'Not Submitted',
      submitdatetime: hasAnswered && !isOdd ? inAt(assignment, pupil, seat) : '',
    };
  });

const checkOf = ({checks}: Assignment, {studentid}: Pupil, seat: number): Check => {
  const sample: Check =
    seat % 8 === 4
      ? {
          remarks: remarks[0]!,
          slots: {image_1: attachment('book-fair.png'), image_3: attachment('art-exhibition.png')},
        }
      : {remarks: '', slots: {}};
  const check = checks.get(studentid) ?? sample;
  checks.set(studentid, check);
  return check;
};

const seatOf = (school: School, {section}: Assignment, pupil: Pupil) =>
  pupilsOf(school, section.id).indexOf(pupil);

export const submissionOf = (
  school: School,
  assignment: Assignment,
  pupil: Pupil,
): StudentSubmissionDetail => {
  const seat = seatOf(school, assignment, pupil);
  const own = assignment.copies.get(pupil.studentid)?.student_submit_homework_data;
  const check = checkOf(assignment, pupil, seat);
  const corrections = Object.values(check.slots);
  const sample = pupilAnswers[seat % pupilAnswers.length]!;
  const files = own
    ? own.image_array?.filter(file => !corrections.includes(file))
    : sample.files?.map(attachment);
  return {
    submit_status: 'Submitted',
    description: own ? own.description : sample.text,
    attachment: files?.length ? JSON.stringify({image_array: files}) : '',
    staff_correction_attachment: JSON.stringify(check.slots),
    remarks: check.remarks || own?.remarks || '',
    submitdatetime: inAt(assignment, pupil, seat),
  };
};

/** Her files and remarks reach the pupil's own list: the files stand after those of the answer. */
export const checkSubmission = (
  school: School,
  assignment: Assignment,
  pupil: Pupil,
  {remarks: written, slots}: Check,
) => {
  const before = Object.values(checkOf(assignment, pupil, seatOf(school, assignment, pupil)).slots);
  const own = assignment.copies.get(pupil.studentid)?.student_submit_homework_data;
  if (own) {
    own.remarks = written;
    own.image_array = [
      ...(own.image_array ?? []).filter(file => !before.includes(file)),
      ...Object.values(slots),
    ];
  }
  assignment.checks.set(pupil.studentid, {remarks: written, slots});
};

export const slotsOf = (school: School, assignment: Assignment, pupil: Pupil) =>
  checkOf(assignment, pupil, seatOf(school, assignment, pupil)).slots;

const numbers = kept((_school: School) => ({last: 900_000}));

type Written = Omit<Kept, 'id' | 'status'>;

/** A new homework of a section reaches each of its pupils with an account. */
const setFor = (school: School, section: Section, written: Written, kind: Choice, id?: number) => {
  const record: Kept = {...written, id: id ?? ++numbers(school).last, status: 'Not Submit'};
  const copies = new Map<number, Kept>();
  const list = assignmentsOf(section, school);
  for (const pupil of pupilsOf(school, section.id)) {
    const student = studentOf(school, pupil);
    if (student) {
      const copy = {...record};
      homeworkOf(student, school).unshift(copy);
      copies.set(student.studentid, copy);
    }
  }
  list.unshift({
    record,
    section,
    kind,
    copies,
    isNew: true,
    checks: new Map(),
    setAt: now().format(`${DMY} HH:mm`),
  });
};

/** One homework for each section; an edited one keeps its section where that is still among them. */
export const saveAssignment = (
  school: School,
  sections: readonly Section[],
  written: Written,
  kind: Choice,
  old?: Assignment,
) => {
  const stays = old && sections.includes(old.section);
  if (old && stays) {
    [old.record, ...old.copies.values()].forEach(record => Object.assign(record, written));
    old.kind = kind;
  } else if (old) {
    const list = assignmentsOf(old.section, school);
    list.splice(list.indexOf(old), 1);
    for (const [studentid, copy] of old.copies) {
      const student = studentOf(school, {studentid})!;
      const own = homeworkOf(student, school);
      own.splice(own.indexOf(copy), 1);
    }
  }
  sections
    .filter(section => !stays || section !== old?.section)
    .forEach(section => setFor(school, section, written, kind));
};

/** The day as the students' list has it, and as it can be compared. */
export const dayFields = (date: string) => {
  const [day, month, year] = date.split('-').map(Number) as [number, number, number];
  const set = daysAgo(0)
    .year(year)
    .month(month - 1)
    .date(day);
  return {date: set.format('DD MMM,YY'), setOn: set.format(YMD)};
};
