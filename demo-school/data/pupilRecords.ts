/*
 * Completes the short roster entry of a pupil to a full student record, and reshapes that record
 * for the staff directory. `recordOf` prefers the student that an account already has and
 * otherwise derives the missing values from `studentid` by remainders, without chance, so the same
 * pupil gets the same values within a school year. `directoryRecord` builds on it and adds the
 * city, state and pincode of the school.
 */
import dayjs from 'dayjs';

import type {DirectoryStudentRecord} from '../../src/contract/directory';
import {currentYear, DMY} from '../core/dates';
import {kept, type School, type Student} from '../core/schools';
import {bloodGroups, families, houses} from './people';
import {studentOf, type Pupil} from './roster';

/**
 * The keys must match `school.facts.city` letter by letter; a city that isn't listed leaves
 * `state` undefined in the directory.
 */
const states: Record<string, string> = {
  Dehradun: 'Uttarakhand',
  Pune: 'Maharashtra',
  Lucknow: 'Uttar Pradesh',
};

/** Of any pupil what the school has of those with an account; birthdays fall on all days of the year. */
export const recordOf = kept((pupil: Pupil, school: School): Student => {
  const {section, name, studentid} = pupil;
  const own = studentOf(school, pupil);
  // A pupil with an account keeps that record, so the directory and the family see the same data.
  if (own) {
    return own;
  }
  const {id: academicyearid, from} = currentYear();
  const surname = name.split(' ').at(-1)!;
  // The last word of the name has to be a surname in `families`; otherwise `find` gives undefined
  // and taking it apart throws.
  const {father, mother, religion} = families.find(family => family.surname === surname)!;
  // Class ids are 100 plus the grade: 109 gives 9.
  const grade = section.classid - 100;
  // For grade 9 in a year from 2025, pupil 100 is born in 2011: 3700 % 365 is 50, so 50 days after
  // 1 January, on 20 February.
  const born = dayjs(new Date(from.year() - 5 - grade, 0, 1)).add((studentid * 37) % 365, 'day');
  const mail = (person: string) => `${person}.${surname}${studentid}@mail.example`.toLowerCase();
  const {city, pincode} = school.facts;
  const home = `${1 + (studentid % 90)}, ${surname} House, ${city} ${pincode}`;
  // Some values stay empty by remainder: the house for every eighth id, the mother's mail for
  // every fourth, the second address for every fifth. Pupil 40 lacks all three.
  return {
    studentid,
    studentprofileid: pupil.studentprofileid,
    studentname: name,
    classname: section.classname,
    sectionname: section.name,
    classid: section.classid,
    sectionid: section.id,
    enrollmentno: pupil.enrollmentno,
    studentimage: pupil.photo,
    academicyearid,
    mobileno: pupil.mobile,
    pincode,
    house: studentid % 8 ? houses[studentid % houses.length] : '',
    academic_obj: {
      rollno: pupil.rollno,
      doa: `0${1 + (studentid % 9)}-04-${born.year() + 6}`,
      dob: born.format(DMY),
      gender: pupil.gender,
      religion,
      bloodgroup: bloodGroups[studentid % bloodGroups.length],
    },
    parent_obj: {
      fathername: `${father} ${surname}`,
      fatherphoneno: pupil.mobile,
      fatheremailid: mail(father),
      mothername: `${mother} ${surname}`,
      motherphoneno: pupil.mobile && `96${pupil.mobile.slice(2)}`,
      motheremailid: studentid % 4 ? mail(mother) : '',
    },
    address_obj: {home_address: home, corr_address: studentid % 5 ? home : ''},
  };
});

export const directoryRecord = (school: School, pupil: Pupil): DirectoryStudentRecord => {
  // Only `academic_obj` is read without `?.` below; the other two may be missing in a student's
  // record.
  const {academic_obj, parent_obj, address_obj, ...student} = recordOf(pupil, school);
  const {city, pincode} = school.facts;
  return {
    studentid: pupil.studentid,
    studentprofileid: pupil.studentprofileid,
    academicyearid: student.academicyearid,
    name: pupil.name,
    image_path: pupil.photo,
    enrollmentno: pupil.enrollmentno,
    classname: pupil.section.fullname,
    studentrollno: pupil.rollno,
    bloodgroupname: academic_obj.bloodgroup,
    housename: student.house,
    doa: academic_obj.doa,
    dob: academic_obj.dob,
    fathername: parent_obj?.fathername,
    mothername: parent_obj?.mothername,
    fatherphoneno: parent_obj?.fatherphoneno,
    motherphoneno: parent_obj?.motherphoneno,
    father_emailid: parent_obj?.fatheremailid,
    mother_emailid: parent_obj?.motheremailid,
    city,
    state: states[city],
    pincode,
    address: address_obj?.home_address,
    corrs_addr_udf: address_obj?.corr_address,
  };
};
