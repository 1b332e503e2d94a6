import {plainReply, type Id} from '@/contract/common';
import {
  dashboardAlerts,
  dashboardCounts,
  parentDeskRecord,
  schoolLocation,
  socialConnectReply,
} from '@/contract/home';
import {reply, type AnyKind} from '@/contract/kinds';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute, type EndpointKey} from '@/services/http/resolveRoute';

const ask = async <K extends AnyKind>(key: EndpointKey, kind: K) =>
  apiClient.get(resolveRoute(key), kind);

export const fetchAlerts = () => ask('dashboard.alerts', reply(dashboardAlerts));
export const fetchParentDesk = () => ask('dashboard.parentDesk', reply(parentDeskRecord));
export const fetchSocialConnect = () => ask('dashboard.socialConnect', socialConnectReply);
export const fetchLocation = () => ask('location.index', reply(schoolLocation));

export const fetchDashboardCount = async (studentprofileid: Id) =>
  apiClient.get(resolveRoute('dashboard.dashboardCount'), reply(dashboardCounts), {
    studentprofileid,
  });

export const fetchAttendance = () => ask('dashboard.attendance', plainReply);
export const fetchTimetable = async (query: Record<string, string | number>) =>
  apiClient.get(resolveRoute('dashboard.timeTable'), plainReply, query);
export const fetchLiveClasses = () => ask('dashboard.liveClasses', plainReply);
export const fetchQuiz = () => ask('dashboard.quiz', plainReply);
export const fetchEvents = () => ask('dashboard.events', plainReply);
export const fetchHomework = () => ask('dashboard.homework', plainReply);
export const fetchCommunication = () => ask('dashboard.communication', plainReply);
export const fetchQrCode = async () => apiClient.getFile(resolveRoute('dashboard.qrCode'));
