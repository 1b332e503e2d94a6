import type {EcontentClassesReply, EcontentSubjectsReply} from '../../src/contract/elearning';
import {done, inOrder, type Endpoints} from '../core/endpoints';
import {refuse} from '../core/request';
import {classNames} from '../data/people';
import {classesAround} from '../data/roster';
import {contentOf} from './elearning';

/** The learning content as its teachers see it: the same chapters that students open. */
export const authoring: Endpoints = {
  staff: {
    'GET api/employee/ElearningClasses': ({school}): EcontentClassesReply => ({
      ...done,
      data: {
        class_arary: classesAround(school).map(id => ({
          ...{id, name: classNames[id - 101]!},
          subject_count: contentOf(school).get(id)!.length,
        })),
      },
    }),
    'GET api/employee/ElearningSubjects': ({school, query}): EcontentSubjectsReply => {
      inOrder(query, 'classid');
      const subjects =
        contentOf(school).get(Number(query.classid)) ?? refuse(404, 'There is no such class');
      return {
        ...done,
        data: {
          subject_array: subjects.map(({id, name, chapters}) => ({
            ...{id, name},
            subject_count: chapters.length || '',
          })),
        },
      };
    },
  },
};
