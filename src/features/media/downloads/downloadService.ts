import type {Id} from '@/contract/common';
import type {DownloadsReply, StaffDownloadsReply} from '@/contract/media';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchDownload = async () =>
  apiClient.get(resolveRoute('studentDownload.index'), untyped<DownloadsReply>());

/** What the staff may download, by school year. */
export const fetchTeacherDownload = async (academicyearid: Id = '') =>
  apiClient.ask(resolveRoute('teacherDownload.index'), untyped<StaffDownloadsReply>(), {
    academicyearid,
  });
