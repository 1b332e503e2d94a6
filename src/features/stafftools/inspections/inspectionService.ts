import type {LocalAttachment} from '@/components/files/pickAttachments';
import {plainReply, type Id} from '@/contract/common';
import {inspectionsReply, type InspectionForm} from '@/contract/stafftools';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {fileParts, uploadForm} from '@/services/http/uploadForm';

export const fetchTeacherInspection = async (employeeid: Id = '') =>
  apiClient.ask(resolveRoute('teacherInspection.index'), inspectionsReply, {employeeid});

export const createInspectionRequest = async (
  query: InspectionForm,
  files: readonly LocalAttachment[],
) =>
  uploadForm(
    resolveRoute('teacherInspection.createInspection'),
    plainReply,
    fileParts('file', files),
    {query},
  );
