import type {LocalAttachment} from '@/components/files/pickAttachments';
import type {ApiReply, Id} from '@/contract/common';
import type {
  LeaveBalanceReply,
  LeaveWindow,
  StaffLeaveApplication,
  StaffLeaveApproval,
  StaffLeavesReply,
} from '@/contract/leave';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {fileParts, uploadForm} from '@/services/http/uploadForm';

/** The signed-in employee's own requests. */
export const getStaffLeaves = async (body: LeaveWindow) =>
  apiClient.ask<StaffLeavesReply>(resolveRoute('myLeave.staffLeaves'), body);

export const getStaffLeaveBalance = async () =>
  apiClient.ask<LeaveBalanceReply>(resolveRoute('myLeave.staffLeaveBalance'));

/** Takes back a request of one's own. */
export const deleteStaffLeave = async (id: Id, reason: string) =>
  apiClient.get(resolveRoute('myLeave.deleteStaffLeave'), {query: {id, reason}});

export const createStaffLeave = async (
  {reason, fromdate, todate, fromdayid, todayid, leavetypeid}: StaffLeaveApplication,
  files: readonly LocalAttachment[],
) =>
  uploadForm<ApiReply | undefined>(resolveRoute('myLeave.createStaffLeave'), [
    ['reason', reason],
    ['fromdate', fromdate],
    ['todate', todate],
    ['fromdayid', fromdayid],
    ['todayid', todayid],
    ['leavetypeid', leavetypeid],
    ...fileParts('file', files),
  ]);

/** The requests on which the signed-in employee decides. */
export const getStaffTeamLeaves = async (body: LeaveWindow) =>
  apiClient.ask<StaffLeavesReply>(resolveRoute('myLeave.staffTeamLeaves'), body);

export const approveStaffLeaves = async ({
  id,
  approvalleavetypeid,
  statusid,
  remarks,
  employeeid,
}: StaffLeaveApproval) =>
  apiClient.post(resolveRoute('myLeave.approveStaffLeaves'), undefined, {
    id,
    approvalleavetypeid,
    statusid,
    remarks,
    employeeid,
  });
