import type {Id} from '@/contract/common';
import type {DownloadsReply, StaffDownloadsReply} from '@/contract/media';
import {askList, readList} from '@/services/http/readList';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchDownload = async () =>
  readList<DownloadsReply>(resolveRoute('studentDownload.index'));

/** What the staff may download, by school year. */
export const fetchTeacherDownload = async (academicyearid: Id = '') =>
  askList<StaffDownloadsReply>(resolveRoute('teacherDownload.index'), {academicyearid});
