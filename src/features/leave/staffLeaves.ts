import type {EmployeeRecord} from '@/contract/employee';
import type {LeaveBalance, LeaveBalances, LeaveWindow, StaffLeaveRecord} from '@/contract/leave';
import {readJson} from '@/contract/readJsonText';
import {formatDay, inDays} from '@/lib/dates';
import {readStoredFiles} from '@/lib/readStoredFiles';
import {sameId} from '@/lib/sameId';

const sent = (day?: string) => formatDay(day, 'DD-MM-YYYY');

/** The current school year, for which the staff's leaves are asked. */
export const leaveWindow = ({
  academicyear_array,
  currentacademicyearid,
}: EmployeeRecord): LeaveWindow => {
  const year = academicyear_array?.find(({id}) => sameId(id, currentacademicyearid));
  return {fromdate: sent(year?.fromdate), todate: sent(year?.todate)};
};

/** The types with their days; nothing when the answer lacks some of it. */
export const balancesOf = ({
  leaveTypeArray: types,
  employee_closing_balance_Obj: left,
  employee_leave_type_taken_Obj: taken,
}: LeaveBalances): LeaveBalance[] | undefined =>
  left &&
  taken &&
  types?.map(type => ({
    ...type,
    balance_leave: left[type.id] ?? 0,
    taken_leave: taken[type.id] ?? 0,
  }));

const wholeDay = 3;

/** How long a leave is, half days told apart. */
export const lengthOf = ({leave_details}: StaffLeaveRecord) =>
  inDays(
    (leave_details ?? []).reduce(
      (days, {leavefor}) => days + (sameId(leavefor, wholeDay) ? 1 : 0.5),
      0,
    ),
  );

/** The photo of a request; a damaged record has none. */
export const photoOf = ({attachment}: StaffLeaveRecord) => {
  const record = attachment ? readJson(attachment) : undefined;
  const photo = (record as {staff_photo?: unknown} | null | undefined)?.staff_photo;
  return readStoredFiles(photo, 'cloud_front_serving_url').length ? photo : undefined;
};

export const ownFilters = ['New', 'Approved', 'Rejected'] as const;
export type OwnFilter = (typeof ownFilters)[number] | '';

/** What was looked at and not decided still counts as new. */
const kindOf = ({statusname}: StaffLeaveRecord) => (statusname === 'Pending' ? 'New' : statusname);

export const filterOwn = (leaves: readonly StaffLeaveRecord[], filter: OwnFilter) =>
  leaves.filter(leave => !filter || kindOf(leave) === filter);
