import type {HostelMasterData} from '@/contract/marking';

import {data, raise, slice} from '../slice';

type HostelInfoState = {
  /** the first entry holds everything */
  hostelAccessData: HostelMasterData[];
  loading: boolean;
};

const initial: HostelInfoState = {
  hostelAccessData: [],
  loading: false,
};

export const hostelInfo = slice('hostelInfo', initial, {
  setAttendanceAccessData: data('hostelAccessData', 'loading'),
  sethostelAccessLoading: raise('loading'),
});
