import type {LocalAttachment} from '@/components/files/pickAttachments';
import {plainReply, type Id} from '@/contract/common';
import {
  leaveBalanceReply,
  staffLeavesReply,
  type LeaveWindow,
  type StaffLeaveApplication,
  type StaffLeaveApproval,
} from '@/contract/leave';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {fileParts, uploadForm} from '@/services/http/uploadForm';

/** The signed-in employee's own requests. */
export const getStaffLeaves = async (body: LeaveWindow) =>
  apiClient.ask(resolveRoute('myLeave.staffLeaves'), staffLeavesReply, body);

export const getStaffLeaveBalance = async () =>
  apiClient.ask(resolveRoute('myLeave.staffLeaveBalance'), leaveBalanceReply);

/** Takes back a request of one's own. */
export const deleteStaffLeave = async (id: Id, reason: string) =>
  apiClient.get(resolveRoute('myLeave.deleteStaffLeave'), plainReply, {id, reason});

export const createStaffLeave = async (
  {reason, fromdate, todate, fromdayid, todayid, leavetypeid}: StaffLeaveApplication,
  files: readonly LocalAttachment[],
) =>
  uploadForm(resolveRoute('myLeave.createStaffLeave'), plainReply, [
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
  apiClient.ask(resolveRoute('myLeave.staffTeamLeaves'), staffLeavesReply, body);

export const approveStaffLeaves = async ({
  id,
  approvalleavetypeid,
  statusid,
  remarks,
  employeeid,
}: StaffLeaveApproval) =>
  apiClient.post(resolveRoute('myLeave.approveStaffLeaves'), plainReply, undefined, {
    id,
    approvalleavetypeid,
    statusid,
    remarks,
    employeeid,
  });
