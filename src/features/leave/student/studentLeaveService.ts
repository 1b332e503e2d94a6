import type {LocalAttachment} from '@/components/files/pickAttachments';
import type {Id} from '@/contract/common';
import type {
  ClassLeavesReply,
  LeaveDecision,
  StudentLeaveApplication,
  StudentLeavesReply,
} from '@/contract/leave';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {fileParts, uploadForm} from '@/services/http/uploadForm';

export const fetchLeaves = async () =>
  apiClient.get<StudentLeavesReply>(resolveRoute('leaves.getStudentLeaves'));

export const createLeaves = async (
  application: StudentLeaveApplication,
  files: readonly LocalAttachment[],
) =>
  uploadForm(resolveRoute('leaves.createLeave'), [
    ['leave_data', JSON.stringify(application)],
    ...fileParts('file', files),
  ]);

export const deleteLeaves = async (id: Id) =>
  apiClient.delete(resolveRoute('leaves.deleteLeaves'), {id});

// The class teacher's side

export const getStudentLeaves = async (query: {employeeid: Id; academicyearid: Id}) =>
  apiClient.get<ClassLeavesReply>(resolveRoute('studentLeaves.myclassleave'), {query});

export const updatemyclassleave = async (decision: LeaveDecision) =>
  apiClient.post(resolveRoute('studentLeaves.updatemyclassleave'), decision);
