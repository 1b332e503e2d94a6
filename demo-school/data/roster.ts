import type {Choice} from '../../src/contract/common';
import type {SchoolSection} from '../../src/contract/employee';
import {fileAt} from '../core/files';
import {kept, type School, type Student, type Teacher} from '../core/schools';
import {choices, same} from '../core/text';
import {boys, classNames, families, girls, subjects} from './people';

export type Section = SchoolSection & {
  id: number;
  fullname: string;
  classid: number;
  classname: string;
  /** how many pupils it has */
  size: number;
};

/** A pupil as the staff see one. Only those of an account sign in: `studentOf` finds their record. */
export type Pupil = {
  studentid: number;
  studentprofileid: number;
  name: string;
  enrollmentno: string;
  /** '' where the school has none, as with photo and phone */
  rollno: number | '';
  gender: string;
  photo: string;
  mobile: string;
  section: Section;
};

export type Colleague = {
  id: number;
  name: string;
  gender: string;
  designation: string;
  departmentid: number;
  photo: string;
  mobile: string;
};

const wholeSchool = 2000;
const taughtSize = 45;
const letters = ['A', 'B', 'C', 'D', 'E'];

/** The pupil of the school's first account. */
const firstStudent = ({accounts}: School) => accounts[0]!.students[0]!;

/** The class of `student`, of which the sample teacher is the class teacher, also after he moved up. */
export const ownSectionId = (school: School) => Number(firstStudent(school).sectionid);

const taughtIds = (school: School) => {
  const {classid} = firstStudent(school);
  const grade = Number(classid) - 100;
  const eldest = school.accounts[1]!.students[0]!;
  const others = [grade * 10, grade * 10 + 1, (grade - 1) * 10, (grade + 1) * 10];
  return new Set([
    ownSectionId(school),
    Number(eldest.sectionid),
    ...others.map(place => 1000 + place),
    // the class without subjects
    classesAround(school)[0]! * 10,
  ]);
};

/** All sections of the school: classes I to XII with five each. */
export const sectionsOf = kept((school: School): Section[] => {
  const taught = taughtIds(school);
  const sections = classNames.flatMap((classname, grade) =>
    letters.map((name, index): Section => {
      const classid = 101 + grade;
      const id = classid * 10 + index;
      return {id, name, fullname: `${classname}-${name}`, classid, classname, size: taughtSize};
    }),
  );
  const others = sections.filter(({id}) => !taught.has(id));
  const left = wholeSchool - (sections.length - others.length) * taughtSize;
  others.forEach((section, place) => {
    section.size = Math.floor((left + place) / others.length);
  });
  return sections;
});

export const sectionOf = (school: School, sectionid: unknown) =>
  sectionsOf(school).find(({id}) => same(id, sectionid));

/** The sections that the sample teacher teaches, her own class among them; the last has no subjects. */
export const taughtSections = (school: School) => {
  const taught = taughtIds(school);
  const [lowest, ...others] = sectionsOf(school).filter(({id}) => taught.has(id));
  return [...others, lowest!];
};

const asPupil = (student: Student, section: Section): Pupil => ({
  studentid: student.studentid,
  studentprofileid: student.studentprofileid,
  name: student.studentname,
  enrollmentno: student.enrollmentno,
  rollno: Number(student.academic_obj.rollno),
  gender: student.academic_obj.gender ?? '',
  photo: student.studentimage ?? '',
  mobile: student.mobileno,
  section,
});

/** The pupil with this roll number. */
const madeUp = (school: School, section: Section, seat: number): Pupil => {
  const place = (section.classid - 101) * letters.length + (section.id % 10);
  const number = place * 50 + seat;
  const girl = seat % 2 === 1;
  const given = (girl ? girls : boys)[(Math.floor(seat / 2) + place) % girls.length]!;
  const family = families[(seat * 3 + Math.floor(seat / 22) + place * 2) % families.length]!;
  return {
    studentid: 20000 + number,
    studentprofileid: 60000 + number,
    name: `${given} ${family.surname}`,
    enrollmentno: `${school.facts.prefix}-${2000 + number}`,
    rollno: seat % 15 === 11 ? '' : seat,
    gender: girl ? 'Female' : 'Male',
    photo: seat % 6 === 5 ? '' : fileAt(`${girl ? 'girl' : 'boy'}-${(seat % 4) + 1}.png`),
    mobile: seat % 10 === 9 ? '' : `97${String(10000000 + number * 7919).slice(0, 8)}`,
    section,
  };
};

const pupilsIn = kept((section: Section, school: School): Pupil[] => {
  const own = school.accounts
    .flatMap(({students}) => students)
    .filter(({sectionid}) => same(section.id, sectionid))
    .map(student => asPupil(student, section));
  const seats = Array.from({length: section.size + own.length}, (_, index) => index + 1)
    .filter(seat => !own.some(({rollno}) => rollno === seat))
    .slice(0, section.size - own.length);
  const others = seats.map(seat => madeUp(school, section, seat));
  const namesake = others[25]!;
  const other = own[0] ?? others[others.findIndex(({gender}) => gender === namesake.gender)]!;
  Object.assign(namesake, {name: other.name, gender: other.gender, photo: ''});
  return [...own, ...others].sort((one, next) => Number(one.rollno) - Number(next.rollno));
});

/** The pupils of a section by roll number; none of an unknown section. */
export const pupilsOf = (school: School, sectionid: unknown): Pupil[] => {
  const section = sectionOf(school, sectionid);
  return section ? pupilsIn(section, school) : [];
};

/** The whole school. */
export const allPupils = kept((school: School) =>
  sectionsOf(school).flatMap(section => pupilsIn(section, school)),
);

const pupilsById = kept(
  (school: School) => new Map(allPupils(school).map(pupil => [String(pupil.studentid), pupil])),
);
const pupilsByProfile = kept(
  (school: School) =>
    new Map(allPupils(school).map(pupil => [String(pupil.studentprofileid), pupil])),
);

export const pupilOf = (school: School, studentid: unknown) =>
  pupilsById(school).get(String(studentid));

export const pupilWithProfile = (school: School, studentprofileid: unknown) =>
  pupilsByProfile(school).get(String(studentprofileid));

/** What a pupil with an account sees: an endpoint that writes into its lists reaches the student. */
export const studentOf = (school: School, {studentid}: Pick<Pupil, 'studentid'>) =>
  school.accounts.flatMap(({students}) => students).find(each => each.studentid === studentid);

export const groups = choices('Reading Club, Debate Team, Remedial English');

/** `student` is in the first two groups; the last one has no members. */
export const membersOf = (school: School, groupid: unknown): Pupil[] => {
  const step = [4, 7][groups.findIndex(({id}) => same(id, groupid))];
  const {studentid} = firstStudent(school);
  return step
    ? taughtSections(school)
        .flatMap(({id}) => pupilsOf(school, id))
        .filter((pupil, place) => place % step === 0 || pupil.studentid === studentid)
    : [];
};

/** The ids of the five classes that the sample teacher's lists offer, around her own one. */
export const classesAround = (school: School) => {
  const highest = Math.min(Math.floor(ownSectionId(school) / 10) + 1, 112);
  return [4, 3, 2, 1, 0].map(back => highest - back);
};

/** The subjects of a class: fewer in the higher ones, none at all in the lowest that she is offered. */
export const subjectsOf = (school: School, classid: unknown): Choice[] =>
  same(classesAround(school)[0]!, classid)
    ? []
    : school.teachers
        .slice(0, Number(classid) > 108 ? 6 : subjects.length)
        .map(({subjectid, subject}) => ({id: subjectid, name: subject}));

export const departments = choices(
  'Languages, Mathematics, Sciences, Humanities, Arts and Sports, Office',
);
const departmentOf: Record<string, number> = {
  English: 1,
  Hindi: 1,
  Sanskrit: 1,
  Mathematics: 2,
  Science: 3,
  'Computer Science': 3,
  'Social Science': 4,
};

const asColleague = ({id, name, gender, subject, photo}: Teacher): Colleague => ({
  ...{id, name, gender, photo},
  designation: `${subject} Teacher`,
  departmentid: departmentOf[subject] ?? 5,
  mobile: `9412${id}${id}`,
});

/** The staff, the sample teacher first: the ten whom students know, then as many more as wanted. */
export const colleagues = ({teachers}: School, count = 150): Colleague[] => [
  ...teachers.slice(0, count).map(asColleague),
  ...Array.from({length: Math.max(count - teachers.length, 0)}, (_, place): Colleague => {
    const {father, mother} = families[place % 11]!;
    const woman = Math.floor(place / 11) % 2 === 0;
    const {surname} = families[(place + Math.floor(place / 22) + 3) % 11]!;
    const initial = ['', 'K. ', 'R. '][Math.floor(place / 242) % 3]!;
    const isOffice = place % 9 === 8;
    const subject = subjects[place % subjects.length]!;
    return {
      id: 2001 + place,
      name: `${woman ? mother : father} ${initial}${surname}`,
      gender: woman ? 'Female' : 'Male',
      designation: isOffice ? 'Office Assistant' : `${subject} Teacher`,
      departmentid: isOffice ? 6 : (departmentOf[subject] ?? 5),
      photo:
        place % 7 === 6 ? '' : fileAt(`teacher-${woman ? 'woman' : 'man'}-${(place % 3) + 1}.png`),
      mobile: place % 12 === 11 ? '' : `9413${300000 + place * 613}`,
    };
  }),
];
