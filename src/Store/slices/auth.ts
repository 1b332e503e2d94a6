import {empty, set, slice} from '../slice';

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

const initial: AuthState = {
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

export const auth = slice('auth', initial, {
  setIsLoginLoading: set('isLoginLoading'),
  loginSuccess: (
    _: AuthState,
    {token, navigateToChangePassword}: Pick<AuthState, 'token' | 'navigateToChangePassword'>,
  ) => ({isLoggedIn: true, isLoginLoading: false, token, navigateToChangePassword}),
  /** The session is over; its screens go a moment later. */
  dropToken: empty('token'),
  logoutSuccess: (_: AuthState) => ({isLoggedIn: false, token: null, password: null}),
  setUserName: set('userName'),
  setPassword: set('password'),
  setUsertypeName: set('usertypeName'),
  forgotPasswordData: (
    _: AuthState,
    {enrollmentNo, mobileNo, transactionNo}: ForgotPasswordData,
  ) => ({enrollmentNo, mobileNo, transactionNo}),
  clearForgotPasswordData: empty('enrollmentNo', 'mobileNo', 'transactionNo'),
});
