import type {ApiReply, Choice, Id} from '@/contract/common';

import {apiClient} from './http/apiClient';
import {resolveRoute} from './http/resolveRoute';

export type StudentChoice = Choice & {studentprofileid?: Id; enrollmentno?: Id};

/** The students of some sections, whose ids stand in one text, or of a group among them. */
export const studentList = async (body: {sections: string; academicyearid: Id; groupid?: Id}) =>
  apiClient.ask<ApiReply<{studentarray?: StudentChoice[]}>>(
    resolveRoute('staffmail.studentList'),
    body,
  );
