/*
 * Asks the server for a month's events: by class and school year for a student, by department for
 * staff, by school year for an administrator. Both staff requests share one reply shape. Failures
 * aren't caught here but reach the caller.
 */
import {calendarEventReply, staffCalendarReply} from '@/contract/attendance';
import type {Id} from '@/contract/common';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** A month is asked for by any of its days, "5-3-2024". */
export const fetchStudentEvents = async (classid: Id, academicyearid: Id, date: string) =>
  apiClient.get(resolveRoute('studentEventData.index'), calendarEventReply, {
    classid,
    academicyearid,
    date,
  });

/** A body names no id that is unknown. */
const known = (id: Id) => (id === '' ? undefined : id);

export const fetchStaffEvents = async (departmentid: Id, date: string) =>
  apiClient.ask(resolveRoute('staffEventData.index'), staffCalendarReply, {
    departmentid: known(departmentid),
    date,
  });

/**
 * Unlike fetchStaffEvents it sends no department.
 */
export const fetchAdminEvents = async (academicyearid: Id, date: string) =>
  apiClient.ask(resolveRoute('adminAPIs.eventData'), staffCalendarReply, {
    academicyearid: known(academicyearid),
    date,
    isadmin: '1',
  });
