import type {DownloadRecord} from '@/contract/media';

import {data, set, slice} from '../slice';

type DownloadState = {
  downloadData: DownloadRecord[];
  loading: boolean;
};

const initial: DownloadState = {
  downloadData: [],
  loading: true,
};

export const download = slice('download', initial, {
  setDownload: data('downloadData', 'loading'),
  downloadLoading: set('loading'),
});
