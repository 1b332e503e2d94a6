import {readJson, readStoredFiles} from '@/components/files/readStoredFiles';
import {formatDay, inDays} from '@/components/text/dates';
import {sameId} from '@/components/text/sameId';
import type {Id} from '@/contract/common';
import type {EmployeeRecord} from '@/contract/employee';
import type {
  LeaveBalance,
  LeaveBalanceReply,
  LeaveTypeRecord,
  LeaveWindow,
  StaffLeaveRecord,
} from '@/contract/leave';

const sent = (day?: string) => formatDay(day, 'DD-MM-YYYY');

/** The current school year, for which the staff's leaves are asked. */
export const leaveWindow = ({
  academicyear_array,
  currentacademicyearid,
}: EmployeeRecord): LeaveWindow => {
  const year = academicyear_array?.find(({id}) => sameId(id, currentacademicyearid));
  return {fromdate: sent(year?.fromdate), todate: sent(year?.todate)};
};

/** The types with their days; nothing when the answer can't be read. */
export const balancesOf = ({
  leaveTypeArray = '',
  employee_closing_balance_Obj = '',
  employee_leave_type_taken_Obj = '',
}: NonNullable<LeaveBalanceReply['data']>): LeaveBalance[] | undefined => {
  const types = readJson(leaveTypeArray);
  const left = readJson(employee_closing_balance_Obj);
  const taken = readJson(employee_leave_type_taken_Obj);
  if (!Array.isArray(types) || !left || !taken) {
    return undefined;
  }
  const of = (days: unknown, id: Id) => (days as Record<string, Id | null>)[id] ?? 0;
  return (types as LeaveTypeRecord[]).map(type => ({
    ...type,
    balance_leave: of(left, type.id),
    taken_leave: of(taken, type.id),
  }));
};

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
