import type {MeetingSavedReply, VisitorMeeting, VisitorMeetingsReply} from '@/contract/admin';
import type {Id} from '@/contract/common';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The visitors who ask this employee for a meeting; '' for an employee who is not known. */
export const fetchTeacherMeetingRemarks = async (employeeid: Id) =>
  apiClient.ask(
    resolveRoute('meetingremarks.visitorMeetingRemarks'),
    untyped<VisitorMeetingsReply>(),
    {
      employeeid: employeeid || undefined,
    },
  );

type Meeting = Pick<VisitorMeeting, 'id' | 'type'> & {employeeid: Id};

export const UpdateVisitorMeetingStatus = async ({
  id,
  employeeid,
  statusid,
  type,
}: Meeting & {statusid: number}) =>
  apiClient.post(
    resolveRoute('meetingremarks.updateVisitorMeetingStatus'),
    untyped<MeetingSavedReply>(),
    {
      id,
      employeeid: employeeid || undefined,
      statusid,
      type,
    },
  );

export const UpdateVisitorMeetingRemarks = async ({
  id,
  employeeid,
  remarks,
  type,
}: Meeting & {remarks: string}) =>
  apiClient.post(
    resolveRoute('meetingremarks.updateVisitorMeetingRemarks'),
    untyped<MeetingSavedReply>(),
    {
      id,
      employeeid: employeeid || undefined,
      remarks,
      type,
    },
  );

/** The school refuses with another code, in a reply that looks like any other. */
export const isSaved = (reply?: MeetingSavedReply) =>
  reply?.success !== false && Number(reply?.code ?? 200) === 200;
