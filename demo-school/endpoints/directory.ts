import type {directoryStudentsReply, sectionCountReply} from '../../src/contract/directory';
import type {Sent} from '../../src/contract/kinds';
import {currentYear} from '../core/dates';
import {done, filled, onlyFields, type Endpoints} from '../core/endpoints';
import {refuse} from '../core/request';
import {directoryRecord} from '../data/pupilRecords';
import {allPupils, colleagues, ownSectionId, pupilsOf, sectionOf, sectionsOf} from '../data/roster';

const checkYear = (fields: Record<string, unknown>) => {
  if (filled(fields, 'academicyearid') !== String(currentYear().id)) {
    refuse(400, 'The directory knows the current school year only');
  }
};

/** The pupils of the whole school, as its teachers look them up. */
export const directory: Endpoints = {
  staff: {
    'POST api/employee/SectionWiseCountDetails': ({
      school,
      fields,
    }): Sent<typeof sectionCountReply> => {
      onlyFields(fields, 'academicyearid');
      checkYear(fields);
      const sections = sectionsOf(school);
      const staff = colleagues(school);
      return {
        ...done,
        data: {
          sectioncountarray: sections.map(({id, fullname, classid, size}, place) => ({
            classsectionname: fullname,
            // some sections wait for a new class teacher
            classteachername:
              id === ownSectionId(school)
                ? staff[0]!.name
                : place % 13 === 12
                  ? ''
                  : staff[place + 1]!.name,
            studentcount: place % 3 ? size : String(size),
            sectionid: id,
            classid,
          })),
          totalsectioncount: sections.length,
          totalstudentcount: String(allPupils(school).length),
        },
      };
    },
    'POST api/employee/ManagementStudentService': ({
      school,
      fields,
    }): Sent<typeof directoryStudentsReply> => {
      onlyFields(fields, 'classid', 'academicyearid', 'sectionid');
      checkYear(fields);
      const section = sectionOf(school, filled(fields, 'sectionid'));
      if (String(section?.classid) !== filled(fields, 'classid')) {
        refuse(404, 'There is no such section');
      }
      const student_array = pupilsOf(school, section?.id).map(pupil =>
        directoryRecord(school, pupil),
      );
      return {...done, data: {student_array}};
    },
  },
};
