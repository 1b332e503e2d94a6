/*
 * Keeps one untyped login record with a loading flag that starts raised, so a reader can tell a
 * missing answer from an empty record.
 */
import {createSlice} from '@reduxjs/toolkit';

import {operationsOf} from '../operations';

type LoginInfoState = {
  loginInfoData: Record<string, unknown>;
  loading: boolean;
};

const initialState: LoginInfoState = {
  loginInfoData: {},
  loading: true,
};

const {data, set} = operationsOf(initialState);

export const loginInfo = createSlice({
  name: 'loginInfo',
  initialState,
  reducers: {
    setLoginInfo: data('loginInfoData', 'loading'),
    setLoginInfoLoading: set('loading'),
  },
});
