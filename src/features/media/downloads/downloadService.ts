import type {Id} from '@/contract/common';
import type {DownloadsReply, StaffDownloadsReply} from '@/contract/media';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchDownload = async () =>
  apiClient.get<DownloadsReply>(resolveRoute('studentDownload.index'));

/** What the staff may download, by school year. */
export const fetchTeacherDownload = async (academicyearid: Id = '') =>
  apiClient.ask<StaffDownloadsReply>(resolveRoute('teacherDownload.index'), {academicyearid});
