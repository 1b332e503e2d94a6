import type {MasterDataReply} from '../../src/contract/campus';
import {done, type Endpoints} from '../core/endpoints';
import {choices} from '../core/text';
import {bookTypes, leaveTitles, libraries, shelves} from '../data/campus';

export const campus: Endpoints = {
  student: {
    'GET api/mobile/masterData': ({school}): MasterDataReply => ({
      ...done,
      data: {
        student_subject_array: school.teachers.map(({subjectid, subject}) => ({
          id: subjectid,
          name: subject,
        })),
        student_leave_titlelist: choices(leaveTitles),
        booktypelist: choices(bookTypes),
        student_library_array: choices(libraries),
        student_shelfrack_array: choices(shelves),
      },
    }),
  },
};
