import type {
  ForgottenPasswordRequest,
  SendOtpReply,
  SendOtpRequest,
  VerifyOtpRequest,
  VerifyUserReply,
  VerifyUserRequest,
} from '@/contract/signin';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const verifyUserServices = async (body: VerifyUserRequest) =>
  apiClient.post<VerifyUserReply>(resolveRoute('forgotPassword.verifyUser'), body);

export const sendOtpServices = async (body: SendOtpRequest) =>
  apiClient.post<SendOtpReply>(resolveRoute('forgotPassword.sendOtp'), body);

export const verifyUserOtpServices = async (body: VerifyOtpRequest) =>
  apiClient.post(resolveRoute('forgotPassword.verifyUserOtp'), body);

export const changeUserPasswordForgotServices = async (body: ForgottenPasswordRequest) =>
  apiClient.post(resolveRoute('forgotPassword.changeUserPasswordForgot'), body);
