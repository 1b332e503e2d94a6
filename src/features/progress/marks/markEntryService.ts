import type {Id} from '@/contract/common';
import type {
  MarkEntryRow,
  MarkEntryStudentsReply,
  MarkEntrySubjectsReply,
  MarkEntryTermsReply,
} from '@/contract/progress';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {uploadForm} from '@/services/http/uploadForm';

/** Whose marks are entered; the server reads them in this order. */
export type MarkEntryIds = {
  academicyearid: Id;
  classid: Id;
  sectionid: Id;
  subjectid: Id;
  termid: Id;
};

const inOrder = ({academicyearid, classid, sectionid, subjectid, termid}: MarkEntryIds) => ({
  academicyearid,
  classid,
  sectionid,
  subjectid,
  termid,
});

export const EnterMarksSubject = async () =>
  apiClient.get<MarkEntrySubjectsReply>(resolveRoute('markentry.EnterMarksSubject'));

export const EnterMarksStudentDetails = async (ids: MarkEntryIds) =>
  apiClient.ask<MarkEntryStudentsReply>(
    resolveRoute('markentry.EnterMarksStudentDetails'),
    undefined,
    inOrder(ids),
  );

export const TermList = async (classid: Id) =>
  apiClient.get<MarkEntryTermsReply>(resolveRoute('markentry.termList'), {query: {classid}});

export const SaveEnterMarks = async (rows: readonly MarkEntryRow[], ids: MarkEntryIds) =>
  uploadForm(resolveRoute('markentry.SaveEnterMarks'), [
    ...Object.entries(inOrder(ids)),
    ['data_array', JSON.stringify(rows)],
  ]);
