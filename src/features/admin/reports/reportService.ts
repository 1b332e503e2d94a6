import type {FeeReportReply, LoginReportReply, ReportQuery, TodayFeeReply} from '@/contract/admin';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchUserLoginInfo = async ({daycount, todate}: ReportQuery) =>
  apiClient.ask(resolveRoute('adminAPIs.UserLoginInfo'), untyped<LoginReportReply>(), {
    daycount,
    todate,
  });

export const fetchTodayfee = async () =>
  apiClient.ask(resolveRoute('adminFeeMode.todayfee'), untyped<TodayFeeReply>(), {});

export const feeReport = async ({todate, daycount}: ReportQuery) =>
  apiClient.ask(resolveRoute('adminFeeMode.feeReport'), untyped<FeeReportReply>(), {
    todate,
    daycount,
  });
