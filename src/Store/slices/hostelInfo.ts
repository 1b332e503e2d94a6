import {createSlice} from '@reduxjs/toolkit';

import type {HostelMasterData} from '@/contract/marking';

import {operationsOf} from '../operations';

type HostelInfoState = {
  /** the first entry holds everything */
  hostelAccessData: HostelMasterData[];
  loading: boolean;
};

const initialState: HostelInfoState = {
  hostelAccessData: [],
  loading: false,
};

const {data, raise} = operationsOf(initialState);

export const hostelInfo = createSlice({
  name: 'hostelInfo',
  initialState,
  reducers: {
    setAttendanceAccessData: data('hostelAccessData', 'loading'),
    sethostelAccessLoading: raise('loading'),
  },
});
