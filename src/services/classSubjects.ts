import {choice, type Id} from '@/contract/common';
import {list, record, reply} from '@/contract/kinds';

import {apiClient} from './http/apiClient';
import {resolveRoute} from './http/resolveRoute';

const subjectsReply = reply(record({subject_array: list(choice)}));

/** The subjects that are taught in a class, or in one of its sections, for the staff's forms. */
export const classSubjects = async (classid?: Id, sectionid?: Id) => {
  const reply = await apiClient.ask(resolveRoute('teacherHomework.getSubject'), subjectsReply, {
    classid,
    sectionid,
  });
  return reply.data?.subject_array;
};
