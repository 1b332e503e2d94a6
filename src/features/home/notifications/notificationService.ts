import {plainReply, type Id} from '@/contract/common';
import {notificationReply} from '@/contract/home';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** `registrationid` is the phone's push token, empty while none is known. */
export const fetchNotifications = async (studentprofileid: Id, registrationid: string) =>
  apiClient.get(resolveRoute('notification.getNotifications'), notificationReply, {
    studentprofileid,
    registrationid,
  });

export const seenNotifications = async (
  studentprofileid: Id,
  registrationid: string,
  summaryid: Id,
) =>
  apiClient.put(resolveRoute('notification.seenNotifications'), plainReply, undefined, {
    summaryid,
    studentprofileid,
    registrationid,
  });
