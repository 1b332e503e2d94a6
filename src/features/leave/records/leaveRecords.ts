import type {ChipColours} from '@/components/lists/StatusChip';
import type {Choice} from '@/contract/common';
import type {LeaveRecordEntry, LeaveRecordsReply} from '@/contract/leave';
import {parseMoment} from '@/lib/dates';
import {sameId} from '@/lib/sameId';
import {chipColours} from '@/styling/statusColours';

/** The statuses as choices, each of which the server wraps into a record of its own. */
export const statusChoices = (reply?: LeaveRecordsReply): Choice[] =>
  (reply?.data?.leave_status ?? []).flatMap(status =>
    Object.entries(status)
      .slice(-1)
      .map(([id, name]) => ({id, name})),
  );

export type RecordFilter = {department?: Choice; status?: Choice};

/** What was not chosen matches every record. */
export const filterRecords = (
  records: readonly LeaveRecordEntry[],
  {department, status}: RecordFilter,
) =>
  records.filter(
    record =>
      (!department || sameId(record.departmentid, department.id)) &&
      (!status || record.status === status.name),
  );

export const coloursOf = (status?: string): ChipColours =>
  status === 'Approved' ? chipColours.good : chipColours.bad;

/** What the lines of the decision begin with; a new leave has none. */
export const decisionOf = (status = '') =>
  status === 'New'
    ? undefined
    : ['Rejected', 'Approved', 'Hold'].includes(status)
      ? status
      : 'Pending';

const endings: Record<string, string> = {1: 'st', 2: 'nd', 3: 'rd'};

/** "5th Mar, 2026" */
export const longDay = (moment?: string) => {
  const day = parseMoment(moment);
  const number = day?.date() ?? 0;
  const isTeen = number > 10 && number < 14;
  return day
    ? `${number}${(!isTeen && endings[number % 10]) || 'th'} ${day.format('MMM, YYYY')}`
    : '';
};
