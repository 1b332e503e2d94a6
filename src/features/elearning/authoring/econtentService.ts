import type {Id} from '@/contract/common';
import type {EcontentClassesReply, EcontentSubjectsReply} from '@/contract/elearning';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The classes whose learning content the signed-in teacher keeps. */
export const ElearningClasses = async () =>
  apiClient.get<EcontentClassesReply>(resolveRoute('econtent.ElearningClasses'));

export const ElearningSubjects = async (classid: Id) =>
  apiClient.get<EcontentSubjectsReply>(resolveRoute('econtent.ElearningSubjects'), {
    query: {classid},
  });
