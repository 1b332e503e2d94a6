import type {ApiReply, Choice, Id} from '@/contract/common';
import {untyped} from '@/contract/untyped';

import {apiClient} from './http/apiClient';
import {resolveRoute} from './http/resolveRoute';

/** The subjects that are taught in a class, or in one of its sections, for the staff's forms. */
export const classSubjects = async (classid?: Id, sectionid?: Id) => {
  const reply = await apiClient.ask(
    resolveRoute('teacherHomework.getSubject'),
    untyped<ApiReply<{subject_array?: Choice[]}>>(),
    {classid, sectionid},
  );
  return reply.data?.subject_array;
};
