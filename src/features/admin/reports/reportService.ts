import {feeReportReply, loginReportReply, todayFeeReply, type ReportQuery} from '@/contract/admin';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchUserLoginInfo = async ({daycount, todate}: ReportQuery) =>
  apiClient.ask(resolveRoute('adminAPIs.UserLoginInfo'), loginReportReply, {
    daycount,
    todate,
  });

export const fetchTodayfee = async () =>
  apiClient.ask(resolveRoute('adminFeeMode.todayfee'), todayFeeReply, {});

export const feeReport = async ({todate, daycount}: ReportQuery) =>
  apiClient.ask(resolveRoute('adminFeeMode.feeReport'), feeReportReply, {
    todate,
    daycount,
  });
