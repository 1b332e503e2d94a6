import type {Id} from '@/contract/common';
import {
  feeDashboardReply,
  feeInstallmentwiseReply,
  feeReceiptsReply,
  installmentListReply,
  type FeeInstallmentwiseRequest,
} from '@/contract/fees';
import {
  feeUpdateReply,
  paymentReply,
  type CustomPayment,
  type InstalmentPayment,
} from '@/contract/payments';
import {apiClient} from '@/services/http/apiClient';
import type {Context} from '@/services/http/createClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {uploadForm, type FormPart} from '@/services/http/uploadForm';

export const fetchFeeData = async (body: {studentid: Id}) =>
  apiClient.ask(resolveRoute('fees.index'), feeDashboardReply, body);

/** A refused answer counts here: the page reads it and has words of its own for it. */
export const feeinstallmentwise = async (body: FeeInstallmentwiseRequest) =>
  apiClient.post(resolveRoute('fees.feeinstallmentwise'), feeInstallmentwiseReply, body);

/** The older instalment list. */
export const fetchInstallments = async (body: Omit<FeeInstallmentwiseRequest, 'is_mobile_app'>) =>
  apiClient.ask(resolveRoute('fees.installments'), installmentListReply, body);

export const fetchReceipts = async (body: {academicyearid?: Id; studentprofileid: Id}) =>
  apiClient.ask(resolveRoute('fees.receipts'), feeReceiptsReply, body);

/** Starts the payment of chosen instalments at the school. */
export const feeSubmit = async (body: InstalmentPayment) =>
  apiClient.post(resolveRoute('fees.payment'), paymentReply, body);

/** Starts the payment of any amount. */
export const customFeeSubmit = async (body: CustomPayment) =>
  apiClient.post(resolveRoute('fees.custompayment'), paymentReply, body);

/** Tells the school how a payment in one of the SDKs has ended, as the account that has paid. */
export const feeUpdate = async (parts: readonly FormPart[], session: Context) =>
  uploadForm(resolveRoute('fees.feeUpdate'), feeUpdateReply, parts, {session});
