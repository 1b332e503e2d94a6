import type {CalendarEventReply, StaffCalendarReply} from '@/contract/attendance';
import type {Id} from '@/contract/common';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** A month is asked for by any of its days, "5-3-2024". */
export const fetchStudentEvents = async (classid: Id, academicyearid: Id, date: string) =>
  apiClient.get(resolveRoute('studentEventData.index'), untyped<CalendarEventReply>(), {
    classid,
    academicyearid,
    date,
  });

/** A body names no id that is unknown. */
const known = (id: Id) => (id === '' ? undefined : id);

export const fetchStaffEvents = async (departmentid: Id, date: string) =>
  apiClient.ask(resolveRoute('staffEventData.index'), untyped<StaffCalendarReply>(), {
    departmentid: known(departmentid),
    date,
  });

export const fetchAdminEvents = async (academicyearid: Id, date: string) =>
  apiClient.ask(resolveRoute('adminAPIs.eventData'), untyped<StaffCalendarReply>(), {
    academicyearid: known(academicyearid),
    date,
    isadmin: '1',
  });
