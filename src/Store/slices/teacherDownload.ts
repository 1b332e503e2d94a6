import type {DownloadRecord} from '@/contract/media';

import {data, set, slice} from '../slice';

type TeacherDownloadState = {
  downloadData: DownloadRecord[];
  loading: boolean;
};

const initial: TeacherDownloadState = {
  downloadData: [],
  loading: true,
};

export const teacherDownload = slice('teacherDownload', initial, {
  setDownload: data('downloadData', 'loading'),
  downloadLoading: set('loading'),
});
