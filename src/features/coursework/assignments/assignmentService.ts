import type {FormFile} from '@/components/files/pickAttachments';
import {isPicked} from '@/components/files/pickAttachments';
import {plainReply, type Id} from '@/contract/common';
import {assignmentsReply} from '@/contract/coursework';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {fileParts, transferForm} from '@/services/http/uploadForm';

/** What a teacher has set this year. */
export const fetchHomeworkList = async (body: {academicyearid: Id; employeeid: Id}) =>
  apiClient.ask(resolveRoute('teacherHomework.Homework'), assignmentsReply, body);

/** Ids, days as "DD-MM-YYYY" and the time as "HH:mm"; what nobody chose is empty. */
export type HomeworkForm = {
  academicyearid: Id;
  classid: Id;
  /** several stand with ", " between them */
  sectionid: Id;
  subjectid: Id;
  assignmenttypeid: Id;
  date: string;
  duedate: string;
  description: string;
  duetime: string;
  name: string;
  /** of a homework that exists */
  id?: Id;
};

/** Sets a homework or changes one; `files` holds what was picked and what is stored already. */
export const saveHomework = async (form: HomeworkForm, files: readonly FormFile[]) => {
  const picked = files.filter(isPicked).map(({uri, name}) => ({uri, name}));
  const stored = files.filter(file => !isPicked(file));
  const {academicyearid, classid, sectionid, subjectid, assignmenttypeid, date, duedate} = form;
  return transferForm(resolveRoute('teacherHomework.AddUpdateHomework'), plainReply, [
    ['academicyearid', academicyearid],
    ['classid', classid],
    ['sectionid', sectionid],
    ['subjectid', subjectid],
    ['assignmenttypeid', assignmenttypeid],
    ['date', date],
    ['duedate', duedate],
    ['description', form.description],
    ['duetime', form.duetime],
    ['name', form.name],
    ...(form.id ? [['id', form.id] as const] : []),
    ...fileParts('files', picked),
    ['oldfilepath', JSON.stringify(stored)],
  ]);
};
