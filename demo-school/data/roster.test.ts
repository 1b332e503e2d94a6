/** @jest-environment node */
import dayjs from 'dayjs';

import {setClock} from '../core/dates';
import {openSchools} from '../core/schools';
import {employeeRecord} from './employee';
import {
  allPupils,
  colleagues,
  membersOf,
  ownSectionId,
  pupilsOf,
  sectionsOf,
  studentOf,
  subjectsOf,
  taughtSections,
} from './roster';

// Puts the clock back to the real time, so the last tested day doesn't linger after these tests.
afterAll(() => setClock(dayjs().format('YYYY-MM-DDTHH:mm:ss')));

test.each(['2025-05-05', '2026-12-23', '2027-10-01', '2028-10-01', '2030-10-01'])(
  'On %s the sample teacher has the class of the student, and all lists name the same pupils',
  day => {
    // The clock is set before the schools are opened, so that whatever they derive from today
    // follows the tested day.
    setClock(`${day}T10:00:00`);
    const school = openSchools()[0]!;
    // The first child of the first two accounts: the student's own, and the eldest of the
    // parent's, listed as 8, 5, 2.
    const [student, eldest] = school.accounts.map(({students}) => students[0]!);
    const taught = taughtSections(school);
    const all = allPupils(school);
    expect(sectionsOf(school)).toHaveLength(60);
    expect(all).toHaveLength(2000);
    for (const field of ['studentid', 'studentprofileid', 'enrollmentno'] as const) {
      expect(new Set(all.map(pupil => pupil[field])).size).toBe(2000);
    }
    for (const {id} of taught) {
      expect(pupilsOf(school, id)).toHaveLength(45);
    }
    const own = pupilsOf(school, ownSectionId(school));
    // The class holds a namesake of the student, so a lookup by name alone would find two pupils.
    expect(own.filter(({name}) => name === student!.studentname)).toHaveLength(2);
    // `toContain` compares by identity, so `studentOf` has to return the account's own object, not
    // a copy.
    expect(own.map(pupil => studentOf(school, pupil))).toContain(student);
    expect(student!.class_teacher_name).toBe(school.teachers[0]!.name);
    expect(taught.map(({id}) => id)).toContain(eldest!.sectionid);
    expect(eldest!.sectionid).not.toBe(student!.sectionid);
    // Ids 1 and 2 have members and 3 has none, which covers the empty case.
    expect([1, 2, 3].map(id => membersOf(school, id).length > 0)).toEqual([true, true, false]);
    const {classarray, sectionarray, teacher_section_array} = employeeRecord(school);
    const withoutSubjects = classarray!.filter(({id}) => !subjectsOf(school, id).length);
    // Exactly one class goes without subjects, and the next line makes sure that it isn't the
    // student's.
    expect(withoutSubjects).toHaveLength(1);
    expect(subjectsOf(school, student!.classid)).not.toEqual([]);
    expect(sectionarray).toEqual(expect.arrayContaining(teacher_section_array!));
    // A set drops repeated ids, so a size of 500 shows that all are different.
    expect(new Set(colleagues(school, 500).map(({id}) => id)).size).toBe(500);
  },
);
