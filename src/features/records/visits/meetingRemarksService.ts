import {
  meetingSavedReply,
  visitorMeetingsReply,
  type MeetingSavedReply,
  type VisitorMeeting,
} from '@/contract/admin';
import type {Id} from '@/contract/common';
import {apiClient} from '@/services/http/apiClient';
import {partOf} from '@/services/http/partOf';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The visitors who ask this employee for a meeting; '' for an employee who is not known. */
export const fetchTeacherMeetingRemarks = async (employeeid: Id) =>
  partOf(
    apiClient.ask(resolveRoute('meetingremarks.visitorMeetingRemarks'), visitorMeetingsReply, {
      employeeid: employeeid || undefined,
    }),
    ({data}) => data,
  );

type Meeting = Pick<VisitorMeeting, 'id' | 'type'> & {employeeid: Id};

export const UpdateVisitorMeetingStatus = async ({
  id,
  employeeid,
  statusid,
  type,
}: Meeting & {statusid: number}) =>
  apiClient.post(resolveRoute('meetingremarks.updateVisitorMeetingStatus'), meetingSavedReply, {
    id,
    employeeid: employeeid || undefined,
    statusid,
    type,
  });

export const UpdateVisitorMeetingRemarks = async ({
  id,
  employeeid,
  remarks,
  type,
}: Meeting & {remarks: string}) =>
  apiClient.post(resolveRoute('meetingremarks.updateVisitorMeetingRemarks'), meetingSavedReply, {
    id,
    employeeid: employeeid || undefined,
    remarks,
    type,
  });

/** The school refuses with another code, in a reply that looks like any other. */
export const isSaved = (reply?: MeetingSavedReply) =>
  reply?.success !== false && (reply?.code ?? 200) === 200;
