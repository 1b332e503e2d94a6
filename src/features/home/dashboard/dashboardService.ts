import type {ApiReply, Id} from '@/contract/common';
import type {
  DashboardAlerts,
  DashboardCounts,
  ParentDeskRecord,
  SchoolLocation,
  SocialConnectReply,
} from '@/contract/home';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute, type EndpointKey} from '@/services/http/resolveRoute';

const ask = async <Reply = ApiReply>(key: EndpointKey) => apiClient.get<Reply>(resolveRoute(key));

export const fetchAlerts = () => ask<ApiReply<DashboardAlerts>>('dashboard.alerts');
export const fetchParentDesk = () => ask<ApiReply<ParentDeskRecord>>('dashboard.parentDesk');
export const fetchSocialConnect = () => ask<SocialConnectReply>('dashboard.socialConnect');
export const fetchLocation = () => ask<ApiReply<SchoolLocation>>('location.index');

export const fetchDashboardCount = async (studentprofileid: Id) =>
  apiClient.get<ApiReply<DashboardCounts>>(resolveRoute('dashboard.dashboardCount'), {
    query: {studentprofileid},
  });

export const fetchAttendance = () => ask('dashboard.attendance');
export const fetchTimetable = async (query: Record<string, string | number>) =>
  apiClient.get(resolveRoute('dashboard.timeTable'), {query});
export const fetchLiveClasses = () => ask('dashboard.liveClasses');
export const fetchQuiz = () => ask('dashboard.quiz');
export const fetchEvents = () => ask('dashboard.events');
export const fetchHomework = () => ask('dashboard.homework');
export const fetchCommunication = () => ask('dashboard.communication');
export const fetchQrCode = async () =>
  apiClient.get<ArrayBuffer>(resolveRoute('dashboard.qrCode'), {raw: true});
