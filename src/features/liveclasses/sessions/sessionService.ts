import type {Id} from '@/contract/common';
import {
  sessionReply,
  type SessionReply,
  staffSessionsReply,
  upcomingStaffSessionsReply,
  type StaffSessionFields,
} from '@/contract/liveclasses';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The sessions of a day (DD-MM-YYYY). */
export const fetchTeacherEconnectDetails = async (employeeid: Id, date: string) =>
  apiClient.ask(resolveRoute('teacherEconnect.econnectDetails'), staffSessionsReply, {
    employeeid,
    date,
  });

/** The sessions from a day on. */
export const fetchUpcomingTeacherEconnectDetails = async (employeeid: Id, date: string) =>
  apiClient.ask(resolveRoute('teacherEconnect.upcomingEconnectList'), upcomingStaffSessionsReply, {
    employeeid,
    date,
  });

export const teacherJoinTime = async (employeeid: Id, id: Id) =>
  apiClient.post(resolveRoute('teacherEconnect.teacherJoinTime'), sessionReply, {
    employeeid,
    id,
  });

export const deleteTeacherEconnectDetails = async (id: Id) =>
  apiClient.put(resolveRoute('teacherEconnect.deleteEconnectDetails'), sessionReply, undefined, {
    id,
  });

/** The server counts on this order. */
const inOrder = (data: StaffSessionFields) => ({
  academicyearid: data.academicyearid,
  classid: data.classid,
  subjectid: data.subjectid,
  employeeid: data.employeeid,
  sectionids: data.sectionids,
  subject: data.subject,
  description: data.description,
  meeting_url: data.meeting_url,
  meeting_to_typeid: data.meeting_to_typeid,
  groupid: data.groupid,
  meeting_date: data.meeting_date,
  meeting_time: data.meeting_time,
  meeting_end_time: data.meeting_end_time,
  meeting_to_date: data.meeting_to_date,
  teacherid: data.teacherid,
  is_recurring_meeting: data.is_recurring_meeting,
  additional_employeeid: data.additional_employeeid,
});

export const createEconnectTeacher = async (data: StaffSessionFields) =>
  apiClient.post(resolveRoute('teacherEconnect.createEconnect'), sessionReply, inOrder(data));

export const editEconnectTeacher = async ({id, ...data}: StaffSessionFields & {id: Id}) =>
  apiClient.post(resolveRoute('teacherEconnect.createEconnect'), sessionReply, {
    ...inOrder(data),
    id,
  });

/** Whether a session was saved or deleted. */
export const isDone = (reply: SessionReply | undefined) => reply?.code === 200;
