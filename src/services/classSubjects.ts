import type {ApiReply, Choice, Id} from '@/contract/common';

import {askList} from './http/readList';
import {resolveRoute} from './http/resolveRoute';

/** The subjects that are taught in a class, or in one of its sections, for the staff's forms. */
export const classSubjects = async (classid?: Id, sectionid?: Id) => {
  const reply = await askList<ApiReply<{subject_array?: Choice[]}>>(
    resolveRoute('teacherHomework.getSubject'),
    {classid, sectionid},
  );
  return reply.data?.subject_array;
};
