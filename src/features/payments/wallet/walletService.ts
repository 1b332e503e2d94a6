import type {Id} from '@/contract/common';
import {walletReply} from '@/contract/fees';
import {salarySlipsReply} from '@/contract/staffwork';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchWalletTransactionHistory = async (studentprofileid: Id) =>
  apiClient.get(resolveRoute('WalletTransHistory.index'), walletReply, {studentprofileid});

/** The payslips of a salary year, for the staff. */
export const fetchSalaryDetail = async (year: Id) =>
  apiClient.ask(resolveRoute('paySlip.index'), salarySlipsReply, undefined, {year});
