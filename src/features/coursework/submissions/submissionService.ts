import {plainReply, type Id} from '@/contract/common';
import {homeworkStudentsReply, submissionDetailReply} from '@/contract/coursework';
import type {FileToSend} from '@/platform/formFile';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {fileParts, transferForm} from '@/services/http/uploadForm';

/** An id that nobody knows is left out of the request. */
const known = (id?: Id) => (id === '' ? undefined : id);

/** Who has seen a homework and who has answered it. */
export const fetchSubjectHomeworkDetails = async (assignmentid?: Id, academicyearid?: Id) =>
  apiClient.ask(resolveRoute('teacherHomework.StudentHomeworkDetails'), homeworkStudentsReply, {
    assignmentid,
    academicyearid: known(academicyearid),
  });

/** One pupil's answer, with what was remarked on it. */
export const fetchStudentHomeworkSubmitDetails = async (
  assignmentid?: Id,
  academicyearid?: Id,
  studentid?: Id,
) =>
  apiClient.ask(
    resolveRoute('teacherHomework.Studenthomeworksubmitdetails'),
    submissionDetailReply,
    {assignmentid, academicyearid: known(academicyearid), studentid},
  );

type Check = {
  homeworkid: Id;
  studentid: Id;
  remarks: string;
  /** new corrections, each named after its slot */
  files: readonly FileToSend[];
  /** "attachment_1_changed" and on */
  changed: readonly (readonly [string, boolean])[];
};

export const checkHomework = async ({homeworkid, studentid, remarks, files, changed}: Check) =>
  transferForm(resolveRoute('teacherHomework.checkStudentHomework'), plainReply, [
    ...fileParts(
      'files',
      files.map(({uri, name}) => ({uri, name})),
    ),
    ['homeworkid', homeworkid],
    ['studentid', studentid],
    ['remarks', remarks],
    ['ischeck', '1'],
    ...changed.map(([name, hasChanged]) => [name, String(hasChanged)] as const),
  ]);
