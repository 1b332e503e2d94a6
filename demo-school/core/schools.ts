import {randomBytes} from 'node:crypto';

import type {DashboardData} from '../../src/contract/home';
import type {Sent} from '../../src/contract/kinds';
import type {schoolRecord} from '../../src/contract/school';
import {
  accounts,
  bloodGroups,
  boys,
  classNames,
  families,
  girls,
  houses,
  subjects,
  teachers,
} from '../data/people';
import {schoolFacts, type SchoolFacts} from '../data/schools';
import {schoolYears} from './dates';
import {fileAt, HERE} from './files';
import type {Upload} from './request';

export type Student = DashboardData & {
  studentid: number;
  studentprofileid: number;
  studentname: string;
  enrollmentno: string;
  mobileno: string;
  classname: string;
  academic_obj: {dob: string};
};

export type Teacher = {
  id: number;
  name: string;
  gender: string;
  subjectid: number;
  subject: string;
  photo: string;
};

export type Account = {
  id: number;
  userName: string;
  usertypeName: string;
  password: string;
  /** whose records the account may open; a single child is not on the family list */
  students: Student[];
};

/** What one token stands for; an ended one stays, so that its later use is known. */
export type Session = {account: Account; student?: Student; ended: boolean};

export type School = {
  facts: SchoolFacts;
  record: Sent<typeof schoolRecord>;
  accounts: Account[];
  teachers: Teacher[];
  sessions: Map<string, Session>;
  uploads: Upload[];
};

const staffOf = (place: number): Teacher[] =>
  subjects.map((subject, index) => {
    const teacher = teachers[(place * 5 + index) % teachers.length]!;
    const picture = teacher.gender === 'Female' ? 'teacher-woman' : 'teacher-man';
    return {
      ...teacher,
      id: 300 + place * 20 + index,
      subjectid: 11 + index,
      subject,
      photo: fileAt(`${picture}-${(index % 3) + 1}.png`),
    };
  });

/** The same numbers at two schools: what belongs to one child must never reach the other. */
const shared = {studentid: 1001, studentprofileid: 50001};

type Place = {school: number; family: number; child: number; pupil: number; grade: number};

const pupilOf = (facts: SchoolFacts, staff: Teacher[], at: Place): Student => {
  const {surname, father, mother, religion} =
    families[(at.school * 4 + at.family) % families.length]!;
  const girl = at.pupil % 2 === 1;
  const given = (girl ? girls : boys)[(at.school * 3 + at.pupil) % girls.length]!;
  const first = at.pupil === 0;
  const years = schoolYears();
  const current = years.at(-1)!;
  // whoever is in a class stays in it, and is born a year later every year
  const birthYear = current.from.year() - 5 - at.grade;
  // the sample teacher's class is that of the first pupil
  const classTeacher = staff[first ? 0 : (at.grade + 1) % staff.length]!;
  const phone = (last: number) => `98${at.school + 10}4${at.family}0${at.child}${last}0`;
  const mail = (name: string) => `${name}.${surname}@mail.example`.toLowerCase();
  const home = `${14 + at.family * 7}, Shanti Kunj, ${facts.city} ${facts.pincode}`;
  return {
    studentid: (at.school + 1) * 1000 + 1 + at.pupil,
    studentprofileid: 50001 + at.school * 100 + at.pupil,
    ...(first && at.school < 2 && shared),
    studentname: `${given} ${surname}`,
    classname: classNames[at.grade - 1]!,
    sectionname: 'ABC'[at.pupil % 3],
    classid: 100 + at.grade,
    sectionid: (100 + at.grade) * 10 + (at.pupil % 3),
    enrollmentno: `${facts.prefix}-${1001 + at.pupil}`,
    studentimage: [3, 5].includes(at.pupil)
      ? ''
      : fileAt(`${girl ? 'girl' : 'boy'}-${(at.pupil % 4) + 1}.png`),
    academicyearid: current.id,
    academicyear_array: years.map(({id, name, active}) => ({id, name, active})),
    // of one child the school has none
    mobileno: at.pupil === 3 ? '' : phone(1),
    emailid: mail(given),
    pincode: facts.pincode,
    house: houses[at.pupil % houses.length],
    class_teacher_name: classTeacher.name,
    class_teacher_phone: `9412${classTeacher.id}${classTeacher.id}`,
    hide_class_teacher_name: false,
    hide_class_teacher_mobile_no: at.family === 1,
    academic_obj: {
      rollno: 4 + at.pupil * 3,
      doa: `0${3 + (at.pupil % 3)}-04-${birthYear + 6}`,
      dob: first ? `15-06-${birthYear}` : `${10 + at.pupil}-0${1 + (at.pupil % 9)}-${birthYear}`,
      gender: girl ? 'Female' : 'Male',
      religion,
      bloodgroup: bloodGroups[at.pupil % bloodGroups.length],
      nationality: 'Indian',
    },
    parent_obj: {
      fathername: `${father} ${surname}`,
      fatherphoneno: phone(2),
      fatheremailid: mail(father),
      mothername: `${mother} ${surname}`,
      motherphoneno: phone(3),
      motheremailid: at.family === 3 ? undefined : mail(mother),
    },
    address_obj: {home_address: home, corr_address: home},
  };
};

const accountsOf = (facts: SchoolFacts, staff: Teacher[], school: number): Account[] => {
  let pupil = 0;
  return accounts.map(({userName, usertypeName, classes}, family) => ({
    id: 7001 + school * 10 + family,
    userName,
    usertypeName,
    password: 'demo1234',
    students: classes.map((grade, child) =>
      pupilOf(facts, staff, {school, family, child, pupil: pupil++, grade}),
    ),
  }));
};

/** All schools in their first state. */
export const openSchools = (): School[] =>
  schoolFacts.map((facts, place) => {
    const staff = staffOf(place);
    return {
      facts,
      record: {
        id: 21 + place,
        domain: `${HERE}/s/${facts.slug}`,
        schoollogoimageuniversalurl: fileAt(facts.logo),
        school_detail: {school_name: facts.name, address: facts.address},
        google_enabled: 0,
        microsoft_enabled: place === 0 ? 1 : 0,
        microsoft_enabled_android: place === 0 ? 1 : 0,
        microsoft_enabled_ios: place === 0 ? 1 : 0,
        microsoftandroidclientid: '',
        microsoftiosclientid: '',
      },
      accounts: accountsOf(facts, staff, place),
      teachers: staff,
      sessions: new Map(),
      uploads: [],
    };
  });

/** A new token for the account, opened at one of its students. */
export const openSession = (school: School, account: Account, student = account.students[0]) => {
  const token = randomBytes(24).toString('base64url');
  school.sessions.set(token, {account, student, ended: false});
  return token;
};

/**
 * Data that belongs to one student or school and changes with use. It is built when first asked for
 * and begins anew when the server is reset.
 */
export const kept = <Owner extends object, Data, More extends unknown[]>(
  build: (owner: Owner, ...more: More) => Data,
) => {
  const built = new WeakMap<Owner, Data>();
  return (owner: Owner, ...more: More): Data => {
    const data = built.get(owner) ?? build(owner, ...more);
    built.set(owner, data);
    return data;
  };
};
