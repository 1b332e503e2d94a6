import type {LocalAttachment} from '@/components/files/pickAttachments';
import {plainReply, type Id} from '@/contract/common';
import {
  homeworkReply,
  homeworkSubmissionReply,
  type HomeworkSubmitRequest,
} from '@/contract/coursework';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {fileParts, uploadForm} from '@/services/http/uploadForm';

/** Which homework a list asks for: 0 all, 1 what is to be done, 2 what was handed in. */
export type Condition = 0 | 1 | 2;

export const fetchHomework = async (subjectid: Id = '', condition: Condition = 0) =>
  apiClient.get(resolveRoute('homework.index'), homeworkReply, {subjectid, condition});

/** Days as "DD-MM-YYYY", empty for no limit; the subjects by their names. */
export const fetchHomeworkfilter = async (
  start_date: string,
  end_date: string,
  condition: Condition,
  subjects: readonly string[],
) =>
  apiClient.get(resolveRoute('homework.index'), homeworkReply, {
    start_date,
    end_date,
    subjectid: subjects.join(','),
    condition,
  });

export const fetchHomeworkSeen = async (body: {
  studentid: Id;
  studentprofileid: Id;
  homeworkid: Id;
}) => apiClient.put(resolveRoute('homework.homeWorkSeen'), plainReply, body);

export const fetchSubmittedHomework = async (homeworkid: Id) =>
  apiClient.get(resolveRoute('homework.submittedHomework'), homeworkSubmissionReply, {
    homeworkid,
  });

export const submitHomework = async (
  request: HomeworkSubmitRequest,
  files: readonly LocalAttachment[],
) =>
  uploadForm(resolveRoute('homework.submitHomework'), plainReply, [
    ...fileParts('files', files),
    ['homeworkRequest', JSON.stringify(request)],
  ]);
