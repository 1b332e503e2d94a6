import type {Id} from '@/contract/common';
import type {
  ComposeDetailsReply,
  InboxReply,
  OutboxReply,
  StaffInboxReply,
  StaffOutboxReply,
} from '@/contract/messages';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {uploadForm, type FormPart} from '@/services/http/uploadForm';

type Parts = readonly FormPart[];

export const fetchInbox = async () => apiClient.get<InboxReply>(resolveRoute('mail.inbox'));

export const fetchOutbox = async () => apiClient.get<OutboxReply>(resolveRoute('mail.outbox'));

export const getComposeDetails = async () =>
  apiClient.get<ComposeDetailsReply>(resolveRoute('mail.details'));

export const composeMail = async (parts: Parts) => uploadForm(resolveRoute('mail.compose'), parts);

export const reply = async (parts: Parts) => uploadForm(resolveRoute('mail.reply'), parts);

export const seeMail = async (body: {id?: Id}) => apiClient.put(resolveRoute('mail.seeMail'), body);

// The staff's side

export const inboxservice = async (limit: number) =>
  apiClient.ask<StaffInboxReply>(resolveRoute('staffmail.inbox'), undefined, {limit});

export const outboxservice = async (limit: number) =>
  apiClient.ask<StaffOutboxReply>(resolveRoute('staffmail.outbox'), undefined, {limit});

export const teachercomposeMail = async (parts: Parts) =>
  uploadForm(resolveRoute('staffmail.createmessageservice'), parts);

export const replycommunication_teacher = async (parts: Parts) =>
  uploadForm(resolveRoute('staffmail.replycommunication'), parts);

export const seeTeacherMail = async (ids: {
  communicationteacherid: Id;
  communicationstudentid: Id;
}) => uploadForm(resolveRoute('staffmail.updatecommunicationstatus'), Object.entries(ids));

// The mailbox of the school

export const emailInBox = async () =>
  apiClient.ask<InboxReply>(resolveRoute('adminMailBox.adminInboxMail'), {});

export const emailOutBox = async () =>
  apiClient.ask<OutboxReply>(resolveRoute('adminMailBox.outboxmail'), {});
