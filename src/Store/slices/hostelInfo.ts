import {data, raise, slice} from '../slice';

type HostelInfoState = {
  hostelAccessData: unknown[];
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
