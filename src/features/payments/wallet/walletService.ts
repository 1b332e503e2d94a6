import type {ApiReply, Id} from '@/contract/common';
import type {WalletStatement} from '@/contract/fees';
import type {SalarySlipsReply} from '@/contract/staffwork';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchWalletTransactionHistory = async (studentprofileid: Id) =>
  apiClient.get<ApiReply<WalletStatement>>(resolveRoute('WalletTransHistory.index'), {
    query: {studentprofileid},
  });

/** The payslips of a salary year, for the staff. */
export const fetchSalaryDetail = async (year: Id) =>
  apiClient.ask<SalarySlipsReply>(resolveRoute('paySlip.index'), undefined, {year});
