/*
 * Holds the requests to the school's server about leave, for the student and for the class
 * teacher. Each function resolves a named route and passes along the contract for its reply.
 * Nothing is stored or caught here, so failures are left to the callers.
 */
import type {LocalAttachment} from '@/components/files/pickAttachments';
import {plainReply, type Id} from '@/contract/common';
import {
  classLeavesReply,
  studentLeavesReply,
  type LeaveDecision,
  type StudentLeaveApplication,
} from '@/contract/leave';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {fileParts, uploadForm} from '@/services/http/uploadForm';

export const fetchLeaves = async () =>
  apiClient.get(resolveRoute('leaves.getStudentLeaves'), studentLeavesReply);

/**
 * The application travels as one JSON text in the field `leave_data`, ahead of the file parts.
 * With no files the form is still sent as an upload.
 */
export const createLeaves = async (
  application: StudentLeaveApplication,
  files: readonly LocalAttachment[],
) =>
  uploadForm(resolveRoute('leaves.createLeave'), plainReply, [
    ['leave_data', JSON.stringify(application)],
    ...fileParts('file', files),
  ]);

export const deleteLeaves = async (id: Id) =>
  apiClient.delete(resolveRoute('leaves.deleteLeaves'), plainReply, {id});

// The class teacher's side

export const getStudentLeaves = async (query: {employeeid: Id; academicyearid: Id}) =>
  apiClient.get(resolveRoute('studentLeaves.myclassleave'), classLeavesReply, query);

/**
 * Sends the teacher's decision as the body, unlike the reads above, which pass a query.
 */
export const updatemyclassleave = async (decision: LeaveDecision) =>
  apiClient.post(resolveRoute('studentLeaves.updatemyclassleave'), plainReply, decision);
