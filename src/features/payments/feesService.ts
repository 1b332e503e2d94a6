import type {ApiReply, Id} from '@/contract/common';
import type {
  FeeDashboard,
  FeeInstallmentwiseReply,
  FeeInstallmentwiseRequest,
  FeeReceiptRecord,
  InstallmentList,
} from '@/contract/fees';
import type {
  CustomPayment,
  FeeUpdateReply,
  InstalmentPayment,
  PaymentReply,
} from '@/contract/payments';
import {apiClient} from '@/services/http/apiClient';
import type {Context} from '@/services/http/createClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {uploadForm, type FormPart} from '@/services/http/uploadForm';

export const fetchFeeData = async (body: {studentid: Id}) =>
  apiClient.ask<ApiReply<FeeDashboard>>(resolveRoute('fees.index'), body);

/** A refused answer counts here: the page reads it and has words of its own for it. */
export const feeinstallmentwise = async (body: FeeInstallmentwiseRequest) =>
  apiClient.post<FeeInstallmentwiseReply>(resolveRoute('fees.feeinstallmentwise'), body);

/** The older instalment list. */
export const fetchInstallments = async (body: Omit<FeeInstallmentwiseRequest, 'is_mobile_app'>) =>
  apiClient.ask<ApiReply<InstallmentList>>(resolveRoute('fees.installments'), body);

export const fetchReceipts = async (body: {academicyearid?: Id; studentprofileid: Id}) =>
  apiClient.ask<ApiReply<FeeReceiptRecord[]>>(resolveRoute('fees.receipts'), body);

/** Starts the payment of chosen instalments at the school. */
export const feeSubmit = async (body: InstalmentPayment) =>
  apiClient.post<PaymentReply>(resolveRoute('fees.payment'), body);

/** Starts the payment of any amount. */
export const customFeeSubmit = async (body: CustomPayment) =>
  apiClient.post<PaymentReply>(resolveRoute('fees.custompayment'), body);

/** Tells the school how a payment in one of the kits has ended, as the account that has paid. */
export const feeUpdate = async (parts: readonly FormPart[], session: Context) =>
  uploadForm<FeeUpdateReply>(resolveRoute('fees.feeUpdate'), parts, {session});
