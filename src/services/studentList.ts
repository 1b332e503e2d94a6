import {choice, type Id} from '@/contract/common';
import {id, list, record, reply, type Of} from '@/contract/kinds';

import {apiClient} from './http/apiClient';
import {resolveRoute} from './http/resolveRoute';

const studentChoice = record({studentprofileid: id, enrollmentno: id}, choice.always);
export interface StudentChoice extends Of<typeof studentChoice> {}

const studentsReply = reply(record({studentarray: list(studentChoice)}));

/** The students of some sections, whose ids stand in one text, or of a group among them. */
export const studentList = async (body: {sections: string; academicyearid: Id; groupid?: Id}) =>
  apiClient.ask(resolveRoute('staffmail.studentList'), studentsReply, body);
