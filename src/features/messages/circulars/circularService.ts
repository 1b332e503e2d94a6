import {plainReply, type Id} from '@/contract/common';
import {circularReply, type SeeCircularRequest} from '@/contract/messages';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchCirculars = async (academicyearid: Id) =>
  apiClient.get(resolveRoute('circular.index'), circularReply, {academicyearid});

export const seeCircular = async (body: SeeCircularRequest) =>
  apiClient.put(resolveRoute('circular.seeCircular'), plainReply, body);

/** For the staff screens; `params` is the query. */
export const fetchTeacherCircular = async (options?: {params?: Record<string, string | number>}) =>
  apiClient.get(resolveRoute('circular.teacherCircular'), plainReply, options?.params);
