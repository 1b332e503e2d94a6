import {plainReply} from '@/contract/common';
import {
  type ForgottenPasswordRequest,
  sendOtpReply,
  type SendOtpRequest,
  type VerifyOtpRequest,
  verifyUserReply,
  type VerifyUserRequest,
} from '@/contract/signin';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const verifyUserServices = async (body: VerifyUserRequest) =>
  apiClient.post(resolveRoute('forgotPassword.verifyUser'), verifyUserReply, body);

export const sendOtpServices = async (body: SendOtpRequest) =>
  apiClient.post(resolveRoute('forgotPassword.sendOtp'), sendOtpReply, body);

export const verifyUserOtpServices = async (body: VerifyOtpRequest) =>
  apiClient.post(resolveRoute('forgotPassword.verifyUserOtp'), plainReply, body);

export const changeUserPasswordForgotServices = async (body: ForgottenPasswordRequest) =>
  apiClient.post(resolveRoute('forgotPassword.changeUserPasswordForgot'), plainReply, body);
