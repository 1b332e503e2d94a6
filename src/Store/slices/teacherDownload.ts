import {data, set, slice} from '../slice';

type TeacherDownloadState = {
  downloadData: unknown[];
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
