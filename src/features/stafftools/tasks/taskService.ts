import {plainReply, type Id} from '@/contract/common';
import {adhocTasksReply} from '@/contract/staffwork';
import type {FileToSend} from '@/platform/formFile';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {transferForm} from '@/services/http/uploadForm';

import {partsOf} from '../partsOf';

/** The tasks that the signed-in employee was given. */
export const MyAdhocTasks = async (page: number, statusid: Id) =>
  apiClient.ask(resolveRoute('myTask.MyAdhocTasks'), adhocTasksReply, undefined, {
    page,
    statusid,
  });

/** The tasks that the signed-in employee gave to others. */
export const AssignedAdhocTasks = async (page: number, statusid: Id) =>
  apiClient.ask(resolveRoute('myTask.AssignedAdhocTasks'), adhocTasksReply, undefined, {
    page,
    statusid,
  });

const taskFields = [
  'taskname',
  'description',
  'priorityid',
  'assignedby',
  'taskNumber',
  'comment',
  'statusid',
  'old_statusid',
  'assigneddate',
  'completiondate',
  'assignedto',
] as const;

/** The file of a task, or of a comment on it, begins the form; the end has another order for each. */
const lastFields = {file: ['oldfilepath', 'id'], file1: ['id', 'oldfilepath']} as const;

export type AdhocTaskForm = Record<
  (typeof taskFields)[number] | (typeof lastFields)['file'][number],
  Id
>;

/** Saves a task or an answer to one. A file without an address sends its name only: there is no new one. */
export const sendTask = async (
  part: keyof typeof lastFields,
  file: FileToSend,
  form: AdhocTaskForm,
) =>
  transferForm(resolveRoute('myTask.UpdateMyAdhocTask'), plainReply, [
    [part, file],
    ...partsOf([...taskFields, ...lastFields[part]], form),
  ]);
