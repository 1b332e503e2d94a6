import type {Id} from './common';
import {dashboardData} from './home';
import {anything, id, record, reply, text, type Of} from './kinds';

/** What the phone tells about itself; a value that could not be read is left out. */
export type DeviceDetails = {
  androidOSVersion?: string;
  manufacturerName?: string;
  deviceModelName?: string;
  appversioncode?: string;
  os?: string;
};

/** `deviceid` and `regid` both carry the push token. */
export type PushDevice = {deviceid: string; regid: string};

type FullLoginRequest = {username: string; password: string} & PushDevice & DeviceDetails;

/** A saved profile signs in again. */
type ShortLoginRequest = {username: string; password: string; deviceInfo: string};

export type LoginRequest = FullLoginRequest | ShortLoginRequest;

export const loginReply = reply(dashboardData, {
  usertypeName: text,
  pendingfee_login_block: anything,
});
export interface LoginReply extends Of<typeof loginReply> {}

/** A parent's session moves on to another child. */
export type FamilySwitchRequest = {family_user_student_id: Id} & PushDevice & DeviceDetails;

export type RefreshTokenRequest = {deviceId: string};
export type LogoutRequest = {studentprofileid: Id; regid: string};

export type ChangePasswordRequest = {old_password: string; password: string};
export type UpdatePasswordRequest = {
  enrollmentno: string | null;
  mobileno: string | null;
  transactionno: string | null;
  password: string;
};
export type MobileOtpRequest = {enrollmentno: string; mobileno: string};

/** The account whose forgotten password is being replaced. */
export const verifiedUser = record({}, {user_number: id, user_type: id, userid: id});
export interface VerifiedUser extends Of<typeof verifiedUser> {}

export type VerifyUserRequest = {user_type: string; user_number: string; dob: string};
export const verifyUserReply = reply(verifiedUser);
export interface VerifyUserReply extends Of<typeof verifyUserReply> {}
export type SendOtpRequest = {user_type: Id; user_number: Id; mobileno: string};
export const sendOtpReply = reply(record({transactionno: id}));
export interface SendOtpReply extends Of<typeof sendOtpReply> {}
export type VerifyOtpRequest = {transactionno: Id; otp: string};
export type ForgottenPasswordRequest = {
  user_type: string;
  new_password: string;
  confirm_password: string;
  userid: Id;
};
