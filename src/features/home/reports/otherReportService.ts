import type {Id} from '@/contract/common';
import {otherReportReply} from '@/contract/home';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchOtherReportData = async (studentid: Id) =>
  apiClient.get(resolveRoute('OtherReport.ReportId'), otherReportReply, {studentid});
