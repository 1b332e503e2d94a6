import type {AcademicSession, CircularRecord} from '@/contract/messages';

import {data, set, slice} from '../slice';

type CircularsState = {
  circulars: CircularRecord[];
  loading: boolean;
  sessions: AcademicSession[];
  isShareDownloading: boolean;
  isFileDownloading: boolean;
};

const initial: CircularsState = {
  circulars: [],
  loading: true,
  sessions: [],
  isShareDownloading: false,
  isFileDownloading: false,
};

export const circulars = slice('circulars', initial, {
  setCirculars: data('circulars', 'loading'),
  circularsLoading: set('loading'),
  setSessions: set('sessions'),
  setShareDownloadLoading: set('isShareDownloading'),
  setIsFileDownloading: set('isFileDownloading'),
});
