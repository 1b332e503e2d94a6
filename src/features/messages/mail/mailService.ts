import {plainReply, type Id} from '@/contract/common';
import {
  composeDetailsReply,
  inboxReply,
  outboxReply,
  staffInboxReply,
  staffOutboxReply,
} from '@/contract/messages';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {uploadForm, type FormPart} from '@/services/http/uploadForm';

type Parts = readonly FormPart[];

export const fetchInbox = async () => apiClient.get(resolveRoute('mail.inbox'), inboxReply);

export const fetchOutbox = async () => apiClient.get(resolveRoute('mail.outbox'), outboxReply);

export const getComposeDetails = async () =>
  apiClient.get(resolveRoute('mail.details'), composeDetailsReply);

export const composeMail = async (parts: Parts) =>
  uploadForm(resolveRoute('mail.compose'), plainReply, parts);

export const reply = async (parts: Parts) =>
  uploadForm(resolveRoute('mail.reply'), plainReply, parts);

export const seeMail = async (body: {id?: Id}) =>
  apiClient.put(resolveRoute('mail.seeMail'), plainReply, body);

// The staff's side

export const inboxservice = async (limit: number) =>
  apiClient.ask(resolveRoute('staffmail.inbox'), staffInboxReply, undefined, {limit});

export const outboxservice = async (limit: number) =>
  apiClient.ask(resolveRoute('staffmail.outbox'), staffOutboxReply, undefined, {limit});

export const teachercomposeMail = async (parts: Parts) =>
  uploadForm(resolveRoute('staffmail.createmessageservice'), plainReply, parts);

export const replycommunication_teacher = async (parts: Parts) =>
  uploadForm(resolveRoute('staffmail.replycommunication'), plainReply, parts);

export const seeTeacherMail = async (ids: {
  communicationteacherid: Id;
  communicationstudentid: Id;
}) =>
  uploadForm(resolveRoute('staffmail.updatecommunicationstatus'), plainReply, Object.entries(ids));

// The mailbox of the school

export const emailInBox = async () =>
  apiClient.ask(resolveRoute('adminMailBox.adminInboxMail'), inboxReply, {});

export const emailOutBox = async () =>
  apiClient.ask(resolveRoute('adminMailBox.outboxmail'), outboxReply, {});
