import type {LocalAttachment} from '@/components/files/pickAttachments';
import {plainReply, type Id} from '@/contract/common';
import {
  buildingLayout,
  complaintOptions,
  complaintsReply,
  type ComplaintForm,
} from '@/contract/stafftools';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {fileParts, uploadForm} from '@/services/http/uploadForm';

export const complaintList = async () =>
  apiClient.get(resolveRoute('complaint.complaintList'), complaintsReply);

export const complaintRows = async () => (await complaintList()).data?.complaint_register_array;

export const complaintMasterData = async () =>
  apiClient.get(resolveRoute('complaint.complaintMasterData'), complaintOptions);

export const buildingData = async () =>
  apiClient.get(resolveRoute('complaint.buildingInformation'), buildingLayout);

/** A complaint with an id changes that one. The address tells of the file that the body brings. */
export const SaveTeacherComplaint = async (
  form: ComplaintForm,
  files: readonly LocalAttachment[] = [],
) =>
  uploadForm(resolveRoute('complaint.complaintCreate'), plainReply, fileParts('file', files), {
    query: {
      file: files[0] && JSON.stringify(files[0]),
      complaint_register: JSON.stringify(form),
    },
  });

export const deleteComplaintRegister = async (id: Id) =>
  apiClient.put(resolveRoute('complaint.deleteComplaint'), plainReply, {params: {id}});
