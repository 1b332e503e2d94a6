/*
 * Lists pupils for staff and lets staff change a pupil's photo and the place of the home. The
 * lists come in two forms, one for a class teacher with counts of girls and boys, one with homes
 * for a section or the whole school. Both changes look the pupil up first and write only after
 * their checks have passed: the photo to the pupil, the place to the school's map of homes.
 */
import {done, filled, formFiles, onlyFields, required, type Endpoints} from '../core/endpoints';
import {keepUpload} from '../core/files';
import {refuse} from '../core/request';
import type {School} from '../core/schools';
import {homesOf, myStudent, withHome} from '../data/homes';
import {allPupils, pupilsOf, pupilWithProfile} from '../data/roster';

/** The roll number of the pupil whose photo nobody replaces. */
const keepsPhoto = 4;

/** What a class teacher sees of the own class. */
const ownClass = (school: School, fields: Record<string, unknown>) => {
  onlyFields(fields, 'sectionid', 'sections', 'academicyearid', 'groupid');
  const pupils = pupilsOf(school, filled(fields, 'sectionid'));
  // Boys are counted as the rest, so the two totals always add up to the length of the list.
  const girls = pupils.filter(({gender}) => gender === 'Female').length;
  return {
    ...done,
    data: {
      studentarray: pupils.map(myStudent),
      total_girls: girls,
      total_boys: pupils.length - girls,
    },
  };
};

/** The pupils of one section, or of the whole school for ''. */
export const classList = (school: School, fields: Record<string, unknown>) => {
  filled(fields, 'academicyearid');
  // The mere presence of groupid selects the class teacher's form, even if its value is empty.
  if ('groupid' in fields) {
    return ownClass(school, fields);
  }
  onlyFields(fields, 'sectionid', 'academicyearid');
  // May be empty, which asks for all pupils, so it must not be checked with "filled".
  const sectionid = required(fields, 'sectionid');
  const pupils = sectionid ? pupilsOf(school, sectionid) : allPupils(school);
  return {...done, data: {studentarray: pupils.map(pupil => withHome(school, pupil))}};
};

/**
 * Takes numbers only, so "78.03" as text is refused, and so is NaN, which fails the comparison.
 * The limits themselves are allowed.
 */
const degrees = (value: unknown, most: number) =>
  typeof value === 'number' && Math.abs(value) <= most
    ? value
    : refuse(400, 'A place is given in degrees');

export const homes: Endpoints = {
  staff: {
    'POST api/employee/UpdateStudentImage': call => {
      const {school, query} = call;
      const pupil =
        pupilWithProfile(school, filled(query, 'studentprofileid')) ??
        refuse(400, 'There is no such student');
      const [photo] = formFiles(call, ['file']);
      if (!photo) {
        return refuse(400, 'The photo is missing');
      }
      // Answers with success false instead of refusing, and does so before the upload is kept.
      if (Number(pupil.rollno) === keepsPhoto) {
        return {success: false, message: 'The photo of this student is kept by the office.'};
      }
      pupil.photo = keepUpload(school, photo).servingUrl!;
      return done;
    },
    'PUT api/employee/UpdateAddressDetail': ({school, fields}) => {
      onlyFields(fields, 'studentprofileid', 'longitude', 'latitude');
      const pupil =
        pupilWithProfile(school, fields.studentprofileid) ??
        refuse(400, 'There is no such student');
      const home = {
        longitude: degrees(fields.longitude, 180),
        latitude: degrees(fields.latitude, 90),
      };
      // Refused only when both are 0; a single 0 is a real place on the equator or the prime
      // meridian.
      if (!home.longitude && !home.latitude) {
        refuse(400, 'Nobody lives there');
      }
      // Keyed by profile, so a new place replaces the earlier one.
      homesOf(school).set(pupil.studentprofileid, home);
      return {success: true, message: 'Data Updated'};
    },
  },
};
