import {plainReply} from '@/contract/common';
import {
  hostelDayReply,
  hostelMasterReply,
  hostelStudentReply,
  type HostelAttendanceDayRecord,
  type HostelAttendanceSubmission,
  type HostelStudentQuery,
} from '@/contract/marking';
import {NotSent, wentWrong} from '@/lib/failureText';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The hostels with their floors, and what else the screens choose from. */
export const hostelAttendanceRecord = async () =>
  apiClient.ask(resolveRoute('hostelDetails.hostelAttendanceRecord'), hostelMasterReply, {});

/** The records of a day, "DD-MM-YYYY". */
export const hostelStudentAttendanceData = async (query: {date: string}) =>
  apiClient.ask(resolveRoute('hostelAttendance.hostelStudentStatusCount'), hostelDayReply, query);

export const hostelStudentData = async (query: HostelStudentQuery) =>
  apiClient.ask(
    resolveRoute('hostelStudentDetails.hostelStudentDetailsData'),
    hostelStudentReply,
    query,
  );

export const updateStudentDetails = async (submission: HostelAttendanceSubmission) =>
  apiClient.post(resolveRoute('hostelAttendance.updateStudentRecords'), plainReply, submission);

export type HostelRecord = Omit<HostelStudentQuery, 'type' | 'statusid'>;

/** A record of a day's list, as its students are asked for. */
export const recordOn = (
  date: string,
  {frequencyid, hostel_id: hostelid, floorid}: HostelAttendanceDayRecord,
): HostelRecord => ({date, frequencyid, hostelid, floorid});

/** The students of a record. An answer without a list is a failure: none in it would mean a new record. */
export const studentsOf = async (
  {date, frequencyid, hostelid, floorid}: HostelRecord,
  type: HostelStudentQuery['type'],
) => {
  const query = {date, frequencyid, hostelid, floorid, type, statusid: '1' as const};
  const students = (await hostelStudentData(query)).data?.[0]?.student_array;
  if (!students) {
    throw new NotSent(wentWrong, 'fault');
  }
  return students.map(student => ({...student, frequencyid}));
};
