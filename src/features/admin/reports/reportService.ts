import type {FeeReportReply, LoginReportReply, ReportQuery, TodayFeeReply} from '@/contract/admin';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchUserLoginInfo = async ({daycount, todate}: ReportQuery) =>
  apiClient.ask<LoginReportReply>(resolveRoute('adminAPIs.UserLoginInfo'), {daycount, todate});

export const fetchTodayfee = async () =>
  apiClient.ask<TodayFeeReply>(resolveRoute('adminFeeMode.todayfee'), {});

export const feeReport = async ({todate, daycount}: ReportQuery) =>
  apiClient.ask<FeeReportReply>(resolveRoute('adminFeeMode.feeReport'), {todate, daycount});
