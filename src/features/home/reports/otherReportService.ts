import type {Id} from '@/contract/common';
import type {OtherReportReply} from '@/contract/home';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchOtherReportData = async (studentid: Id) =>
  apiClient.get<OtherReportReply>(resolveRoute('OtherReport.ReportId'), {query: {studentid}});
