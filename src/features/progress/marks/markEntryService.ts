import {plainReply, type Id} from '@/contract/common';
import {
  markEntryStudentsReply,
  markEntrySubjectsReply,
  markEntryTermsReply,
  type MarkEntryRow,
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
  apiClient.get(resolveRoute('markentry.EnterMarksSubject'), markEntrySubjectsReply);

export const EnterMarksStudentDetails = async (ids: MarkEntryIds) =>
  apiClient.ask(
    resolveRoute('markentry.EnterMarksStudentDetails'),
    markEntryStudentsReply,
    undefined,
    inOrder(ids),
  );

export const TermList = async (classid: Id) =>
  apiClient.get(resolveRoute('markentry.termList'), markEntryTermsReply, {classid});

export const SaveEnterMarks = async (rows: readonly MarkEntryRow[], ids: MarkEntryIds) =>
  uploadForm(resolveRoute('markentry.SaveEnterMarks'), plainReply, [
    ...Object.entries(inOrder(ids)),
    ['data_array', JSON.stringify(rows)],
  ]);
