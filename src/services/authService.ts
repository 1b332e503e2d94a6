import {plainReply, type Id} from '@/contract/common';
import {
  loginReply,
  type ChangePasswordRequest,
  type FamilySwitchRequest,
  type LoginRequest,
  type LogoutRequest,
  type MobileOtpRequest,
  type RefreshTokenRequest,
  type UpdatePasswordRequest,
} from '@/contract/signin';

import {apiClient} from './http/apiClient';
import {RequestFailure, type Client} from './http/createClient';
import {resolveRoute} from './http/resolveRoute';

/** Every request here speaks for the signed-in account, unless it is given another account's client. */

/**
 * The logout on its way, for which the next sign-in waits: both name this phone, and a late logout would
 * end the push messages of the new account.
 */
let leaving: Promise<unknown> | undefined;

export const logoutServices = async (body: LogoutRequest, client: Client = apiClient) => {
  const request = client.post(resolveRoute('auth.logout'), plainReply, body);
  leaving = request.catch(() => undefined);
  return request;
};

export const login = async (body: LoginRequest, client: Client = apiClient) => {
  await leaving;
  const path = resolveRoute('auth.login');
  const reply = await client.post(path, loginReply, body);
  if (reply?.success === false) {
    throw new RequestFailure('POST', path, 200, reply);
  }
  return reply;
};

/** A parent's session moves on to another child. */
export const parentLogin = async (body: FamilySwitchRequest, client: Client = apiClient) =>
  client.post(resolveRoute('auth.familyUserSwitch'), plainReply, body);

export const changeUser = async (query: {studentid: Id}, client: Client = apiClient) =>
  client.get(resolveRoute('auth.sibling'), plainReply, query);

/** A reply without `token` says that the session has ended. */
export const refreshTokenService = async (body: RefreshTokenRequest) =>
  apiClient.post(resolveRoute('auth.refreshToken'), plainReply, body);

export const changePassword = async (body: ChangePasswordRequest) =>
  apiClient.post(resolveRoute('auth.changePassword'), plainReply, body);

export const updatePassword = async (body: UpdatePasswordRequest) =>
  apiClient.put(resolveRoute('auth.updatePassword'), plainReply, body);

export const forgotPassword = async (body: MobileOtpRequest) =>
  apiClient.post(resolveRoute('auth.forgotPassword'), plainReply, body);

export const verifyOtp = async (body: object) =>
  apiClient.post(resolveRoute('auth.verifyOtp'), plainReply, body);
