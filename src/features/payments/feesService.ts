import type {ApiReply, Id} from '@/contract/common';
import type {
  FeeDashboard,
  FeeInstallmentwiseReply,
  FeeInstallmentwiseRequest,
  FeeReceiptRecord,
  InstallmentList,
} from '@/contract/fees';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchFeeData = async (body: {studentid: Id}) =>
  apiClient.post<ApiReply<FeeDashboard>>(resolveRoute('fees.index'), body);

export const feeinstallmentwise = async (body: FeeInstallmentwiseRequest) =>
  apiClient.post<FeeInstallmentwiseReply>(resolveRoute('fees.feeinstallmentwise'), body);

/** The older instalment list. */
export const fetchInstallments = async (body: Omit<FeeInstallmentwiseRequest, 'is_mobile_app'>) =>
  apiClient.post<ApiReply<InstallmentList>>(resolveRoute('fees.installments'), body);

export const fetchReceipts = async (body: {academicyearid?: Id; studentprofileid: Id}) =>
  apiClient.post<ApiReply<FeeReceiptRecord[]>>(resolveRoute('fees.receipts'), body);
