import type {LocalAttachment} from '@/components/files/pickAttachments';
import type {Id} from '@/contract/common';
import type {MyStudentsReply} from '@/contract/pupils';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {fileParts, uploadForm} from '@/services/http/uploadForm';

export const fetchMyStudentList = async (academicyearid: Id, sectionid: Id) =>
  apiClient.ask<MyStudentsReply>(resolveRoute('myStudent.studentList'), {
    sectionid: sectionid || undefined,
    sections: '',
    academicyearid: academicyearid || undefined,
    groupid: '',
  });

export const updateProfileImage = async (
  studentprofileid: Id,
  photos: readonly LocalAttachment[],
) =>
  uploadForm(resolveRoute('myStudent.updateProfileImage'), fileParts('file', photos), {
    query: {studentprofileid},
  });
