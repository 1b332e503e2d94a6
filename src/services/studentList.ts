import type {ApiReply, Choice, Id} from '@/contract/common';

import {askList} from './http/readList';
import {resolveRoute} from './http/resolveRoute';

export type StudentChoice = Choice & {studentprofileid?: Id};

/** The students of some sections, whose ids stand in one text, or of a group among them. */
export const studentList = async (body: {sections: string; academicyearid: Id; groupid?: Id}) =>
  askList<ApiReply<{studentarray?: StudentChoice[]}>>(resolveRoute('staffmail.studentList'), body);
