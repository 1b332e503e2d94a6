import {staffTimetableReply, studentTimetableReply} from '@/contract/attendance';
import type {Id} from '@/contract/common';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute, type EndpointKey} from '@/services/http/resolveRoute';

export const fetchStudentTimeTable = async () =>
  apiClient.get(resolveRoute('studenttimetable.index'), studentTimetableReply, {
    is_all_data: '1',
  });

type Asked = {teacherid?: Id; sectionid?: Id; academicyearid?: Id};

/** The body names no id that is unknown. */
const askFor = async (key: EndpointKey, asked: Asked) =>
  apiClient.ask(
    resolveRoute(key),
    staffTimetableReply,
    Object.fromEntries(Object.entries(asked).filter(([, id]) => id !== '' && id !== undefined)),
  );

/** With `sectionid` it is the week of the employee's class. */
export const fetchStaffMyTimeTable = (body: Asked) => askFor('teacherTimetable.index', body);
export const fetchStaffClassTimeTable = fetchStaffMyTimeTable;
export const fetchAdminStaffTimeTable = (body: Asked) => askFor('adminAPIs.adminTimeTable', body);
export const fetchAdminClassTimeTable = fetchAdminStaffTimeTable;
