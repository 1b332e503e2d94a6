/*
 * Supplies the choices of subjects and students for the staff's forms. The student list has two
 * kinds of request: one with a single section, answered by classList, and one with several
 * sections and perhaps a group, answered here.
 */
import type {ApiReply, Choice} from '../../src/contract/common';
import {done, filled, required, type Endpoints} from '../core/endpoints';
import {idsIn} from '../core/text';
import {membersOf, pupilsOf, subjectsOf} from '../data/roster';
import {classList} from './homes';

/** The lists that many of the staff's forms ask for once a class is chosen. */
export const choiceLists: Endpoints = {
  staff: {
    'POST api/employee/getClassSubject': ({
      school,
      fields,
    }): ApiReply<{subject_array: Choice[]}> => ({
      ...done,
      data: {subject_array: subjectsOf(school, filled(fields, 'classid'))},
    }),
    'POST api/employee/StudentService': ({
      school,
      fields,
    }): ApiReply<{studentarray: Partial<Choice>[]}> => {
      // The mere presence of the field decides, even if it is empty.
      if ('sectionid' in fields) {
        return classList(school, fields);
      }
      const ids = idsIn(required(fields, 'sections'));
      filled(fields, 'academicyearid');
      const pupils = ids.flatMap(id => pupilsOf(school, id));
      // Without a group the pupils are their own members, so the filter below keeps them all. With
      // one, includes compares objects and not ids, so membersOf has to return the same pupil
      // objects as pupilsOf.
      const members = fields.groupid ? membersOf(school, fields.groupid) : pupils;
      return {
        ...done,
        data: {
          studentarray: pupils
            .filter(pupil => members.includes(pupil))
            .map(({studentid, studentprofileid, name, enrollmentno}) => ({
              id: studentid,
              studentprofileid,
              name,
              enrollmentno,
            })),
        },
      };
    },
  },
};
