import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {operationsOf} from '../operations';

type AuthState = {
  isLoggedIn: boolean;
  isLoginLoading: boolean;
  token: string | null;
  userName: string | null;
  password: string | null;
  usertypeName: string | null;
  navigateToChangePassword: boolean;
  enrollmentNo: string | null;
  mobileNo: string | null;
  transactionNo: string | null;
};

const initialState: AuthState = {
  isLoggedIn: false,
  isLoginLoading: false,
  token: null,
  userName: null,
  password: null,
  usertypeName: null,
  navigateToChangePassword: false,
  enrollmentNo: null,
  mobileNo: null,
  transactionNo: null,
};

type ForgotPasswordData = Pick<AuthState, 'enrollmentNo' | 'mobileNo' | 'transactionNo'>;

const {empty, set} = operationsOf(initialState);

export const auth = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setIsLoginLoading: set('isLoginLoading'),
    loginSuccess: (
      state,
      {payload}: PayloadAction<Pick<AuthState, 'token' | 'navigateToChangePassword'>>,
    ) => ({...state, isLoggedIn: true, isLoginLoading: false, ...payload}),
    /** The session is over; its screens go a moment later. */
    dropToken: empty('token'),
    logoutSuccess: state => ({...state, isLoggedIn: false, token: null, password: null}),
    setUserName: set('userName'),
    setPassword: set('password'),
    setUsertypeName: set('usertypeName'),
    forgotPasswordData: (state, {payload}: PayloadAction<ForgotPasswordData>) => ({
      ...state,
      ...payload,
    }),
    clearForgotPasswordData: empty('enrollmentNo', 'mobileNo', 'transactionNo'),
  },
});
