import type {CalendarEventReply, StaffCalendarReply} from '@/contract/attendance';
import type {Id} from '@/contract/common';
import {askList, readList} from '@/services/http/readList';
import {resolveRoute} from '@/services/http/resolveRoute';

/** A month is asked for by any of its days, "5-3-2024". */
export const fetchStudentEvents = async (classid: Id, academicyearid: Id, date: string) =>
  readList<CalendarEventReply>(resolveRoute('studentEventData.index'), {
    classid,
    academicyearid,
    date,
  });

/** A body names no id that is unknown. */
const known = (id: Id) => (id === '' ? undefined : id);

export const fetchStaffEvents = async (departmentid: Id, date: string) =>
  askList<StaffCalendarReply>(resolveRoute('staffEventData.index'), {
    departmentid: known(departmentid),
    date,
  });

export const fetchAdminEvents = async (academicyearid: Id, date: string) =>
  askList<StaffCalendarReply>(resolveRoute('adminAPIs.eventData'), {
    academicyearid: known(academicyearid),
    date,
    isadmin: '1',
  });
