import type {Id} from '@/contract/common';
import {downloadsReply, staffDownloadsReply} from '@/contract/media';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchDownload = async () =>
  apiClient.get(resolveRoute('studentDownload.index'), downloadsReply);

/** What the staff may download, by school year. */
export const fetchTeacherDownload = async (academicyearid: Id = '') =>
  apiClient.ask(resolveRoute('teacherDownload.index'), staffDownloadsReply, {
    academicyearid,
  });
