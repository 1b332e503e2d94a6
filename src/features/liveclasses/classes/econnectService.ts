import {liveClassesReply, upcomingClassesReply} from '@/contract/liveclasses';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The classes of a day (DD-MM-YYYY), and those that are over. */
export const fetchEconnect = async (meeting_date: string) =>
  apiClient.get(resolveRoute('econnect.getStudentEconnect'), liveClassesReply, {
    meeting_date,
  });

export const fetchUpcommingEconnect = async (meeting_date = '') =>
  apiClient.get(resolveRoute('econnect.upcommingEconnect'), upcomingClassesReply, {
    meeting_date,
  });
