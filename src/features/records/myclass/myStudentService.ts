import type {LocalAttachment} from '@/components/files/pickAttachments';
import {plainReply, type Id} from '@/contract/common';
import {myStudentsReply} from '@/contract/pupils';
import type {FacePhoto} from '@/platform/facePhoto';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {fileParts, uploadForm} from '@/services/http/uploadForm';

export const fetchMyStudentList = async (academicyearid: Id, sectionid: Id) =>
  apiClient.ask(resolveRoute('myStudent.studentList'), myStudentsReply, {
    sectionid: sectionid || undefined,
    sections: '',
    academicyearid: academicyearid || undefined,
    groupid: '',
  });

/** A cut photo as it travels. Phones hand it over without a name, and no school takes a file without one. */
export const uploadRecord = ({modified, ...photo}: FacePhoto): LocalAttachment => ({
  ...photo,
  id: modified,
  name: `file_${modified}`,
});

export const updateProfileImage = async (
  studentprofileid: Id,
  photos: readonly LocalAttachment[],
) =>
  uploadForm(resolveRoute('myStudent.updateProfileImage'), plainReply, fileParts('file', photos), {
    query: {studentprofileid},
  });
