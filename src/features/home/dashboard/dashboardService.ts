import type {Id} from '@/contract/common';
import {
  dashboardAlerts,
  dashboardCounts,
  parentDeskRecord,
  schoolLocation,
  socialConnectReply,
} from '@/contract/home';
import {anything, reply, type Kind} from '@/contract/kinds';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute, type EndpointKey} from '@/services/http/resolveRoute';

const ask = async <K extends Kind<unknown, unknown>>(key: EndpointKey, kind: K) =>
  apiClient.get(resolveRoute(key), kind);

const anyReply = reply(anything);

export const fetchAlerts = () => ask('dashboard.alerts', reply(dashboardAlerts));
export const fetchParentDesk = () => ask('dashboard.parentDesk', reply(parentDeskRecord));
export const fetchSocialConnect = () => ask('dashboard.socialConnect', socialConnectReply);
export const fetchLocation = () => ask('location.index', reply(schoolLocation));

export const fetchDashboardCount = async (studentprofileid: Id) =>
  apiClient.get(resolveRoute('dashboard.dashboardCount'), reply(dashboardCounts), {
    query: {studentprofileid},
  });

export const fetchAttendance = () => ask('dashboard.attendance', anyReply);
export const fetchTimetable = async (query: Record<string, string | number>) =>
  apiClient.get(resolveRoute('dashboard.timeTable'), {query});
export const fetchLiveClasses = () => ask('dashboard.liveClasses', anyReply);
export const fetchQuiz = () => ask('dashboard.quiz', anyReply);
export const fetchEvents = () => ask('dashboard.events', anyReply);
export const fetchHomework = () => ask('dashboard.homework', anyReply);
export const fetchCommunication = () => ask('dashboard.communication', anyReply);
export const fetchQrCode = async () =>
  apiClient.get<ArrayBuffer>(resolveRoute('dashboard.qrCode'), {raw: true});
