/*
 * Answers a demo school's staff leave requests from sample data laid out around the current day.
 * Own and team leaves come from per-school lists that the handlers change in place: applying adds
 * to the own list, deleting takes from it, and deciding alters an entry of the team list. This
 * works only as long as kept hands back the same array for a school. The records for the office
 * are a separate, generated list that none of these changes reach. Bad input ends in refuse, and
 * the code relies on that call not returning.
 */
import type {ApiReply} from '../../src/contract/common';
import type {Sent} from '../../src/contract/kinds';
import type {
  leaveBalanceReply,
  leaveRecordsReply,
  staffLeavesReply,
  LeaveRecordEntry,
  StaffLeaveRecord,
} from '../../src/contract/leave';
import {daysAgo, DMY, now, readDay, YMD} from '../core/dates';
import {checkEmployee, decide, mustBeNew} from '../core/decisions';
import {done, filled, formFiles, onlyFields, required, type Endpoints} from '../core/endpoints';
import {attachment, keepUpload} from '../core/files';
import {refuse} from '../core/request';
import {kept, type School} from '../core/schools';
import {colleagues, type Colleague} from '../data/roster';
import {
  daysLeft,
  daysTaken,
  leaveTypes,
  ownLeaves,
  recordReasons,
  recordStatuses,
  statusNames,
  teamLeaves,
  type SampleStaffLeave,
} from '../data/staffLeaves';

/**
 * isDecidedSoon is for the demo's own use; within takes it out before a list is sent.
 */
type Kept = StaffLeaveRecord & {fromdate: string; todate: string; isDecidedSoon?: boolean};

const moment = `${DMY} HH:mm:ss`;
/**
 * Day parts run from 1 to 3, as partOf checks. 3 is also what a sample without parts gets for both
 * ends.
 */
const wholeDay = 3;

/** A row for each day; the first and the last one can be halves. */
const detailsOf = (days: number, first: number, last: number) =>
  Array.from({length: days}, (_, day) => ({
    leavefor: day === 0 ? first : day === days - 1 ? last : wholeDay,
  }));

/**
 * Attachments travel as JSON inside a text. The damaged one breaks off in the middle, so parsing
 * it fails and whoever reads the list has to cope with that.
 */
const photos = {
  whole: JSON.stringify({
    staff_photo: {...attachment('camera-portrait.jpg'), filename: 'Letter.jpg'},
  }),
  damaged: '{"staff_photo": {"filename": "Letter.jpg", "cloud_front_serv',
};

/**
 * Builds a full leave from a short sample. The id varies the shape: an odd one gives statusid as a
 * number, an even one as a text, and every third id has no approved type. type counts from 1,
 * hence the index type - 1. The creation day lies three days before the start but no later than
 * yesterday: for a start 5 days ahead, max(3 - 5, 1) is 1 day ago.
 */
const leaveOf = (person: Colleague, sample: SampleStaffLeave, id: number): Kept => {
  const {days, parts = [wholeDay, wholeDay], type, reason, status, remark, photo} = sample;
  // Sample days count forward from today, so the sign is turned for daysAgo. Days [2, 4] begin the
  // day after tomorrow and give detailsOf 4 - 2 + 1 = 3 rows.
  const [from, to] = [daysAgo(-days[0]), daysAgo(-days[1])];
  return {
    id,
    employeeid: person.id,
    employeename: person.name,
    code: `EMP-${person.id}`,
    imagefilepath: person.photo,
    applyleavetype: leaveTypes[type - 1]!.name,
    approveleavetypeid: id % 3 ? type : undefined,
    fromdate: from.format(YMD),
    todate: to.format(YMD),
    reason,
    // some of the school's lists have their ids as texts
    statusid: id % 2 ? status : String(status),
    statusname: statusNames[status],
    leave_details: detailsOf(days[1] - days[0] + 1, ...parts),
    attachment: photo && photos[photo],
    Leave_Cancel_Reason: remark,
    creationdatetime: daysAgo(Math.max(3 - days[0], 1))
      .add(6 * 60 + (id % 600), 'minute')
      .format(`${YMD} HH:mm:ss`),
    isDecidedSoon: sample.isDecidedSoon,
  };
};

/**
 * The first colleague owns these leaves, and createStaffLeave files new ones under the same
 * person.
 */
const ownOf = kept((school: School) =>
  ownLeaves.map((sample, place) => leaveOf(colleagues(school)[0]!, sample, 9001 + place)),
);
/**
 * The team begins with the second colleague, so there must be at least one colleague more than
 * team samples. The ids stay apart from the own ones as long as there are at most 100 of those.
 */
const teamOf = kept((school: School) =>
  teamLeaves.map((sample, place) => leaveOf(colleagues(school)[place + 1]!, sample, 9101 + place)),
);

/** The leaves that touch the days asked for; without days all of them. */
const within = (leaves: Kept[], fields: Record<string, unknown>): Sent<typeof staffLeavesReply> => {
  onlyFields(fields, 'fromdate', 'todate');
  const [from, to] = [required(fields, 'fromdate'), required(fields, 'todate')].map(
    text => text && readDay(text).format(YMD),
  ) as [string, string];
  // Dates are compared as texts, which needs a format that sorts like the days themselves. An
  // empty bound is left open. A leave from the 10th to the 12th is found for the 12th to the 20th:
  // it begins by the 20th and ends no earlier than the 12th.
  const found = leaves.filter(
    ({fromdate, todate}) => (!to || fromdate <= to) && (!from || todate >= from),
  );
  return {...done, data: {leave_list: found.map(({isDecidedSoon: _, ...leave}) => leave)}};
};

const typeOf = (id: unknown) =>
  leaveTypes.find(type => String(type.id) === String(id)) ?? refuse(400, 'Please choose a type');

const partOf = (fields: Record<string, unknown>, name: string) =>
  ['1', '2', '3'].includes(filled(fields, name))
    ? Number(fields[name])
    : refuse(400, `${name} must be 1, 2 or 3`);

const formParts = ['reason', 'fromdate', 'todate', 'fromdayid', 'todayid', 'leavetypeid'];

/**
 * Five records share a start day. Place 0 starts 12 days ahead, place 60 today and place 999 (199
 * - 12) 187 days ago.
 */
const recordsOf = kept((school: School): LeaveRecordEntry[] =>
  Array.from({length: 1000}, (_, place) => {
    const staff = colleagues(school);
    const person = staff[(place * 7) % staff.length]!;
    // Within 11 places (place * 5) % 11 takes each value from 0 to 10 once, so six of eleven
    // records get the status at index 1 and the others go by place % 5. Place 2 gives 10 and so
    // index 2. recordStatuses needs at least five entries.
    const [status, remark] = recordStatuses[(place * 5) % 11 < 6 ? 1 : place % 5]!;
    const first = daysAgo(Math.floor(place / 5) - 12);
    const isDecided = status !== 'New' && status !== 'Pending';
    // The remainders 0, 1, 2, 3 become 0, 1, 2, 0: half of the records have no file, a quarter a
    // photo and a quarter a PDF.
    const file = [undefined, 'camera-classroom.jpg', 'medical-report.pdf'][(place % 4) % 3];
    return {
      employee_name: person.name,
      employee_code: `EMP-${person.id}`,
      departmentid: place % 2 ? person.departmentid : String(person.departmentid),
      status,
      fromdate: first.format(DMY),
      todate: first.add(place % 3, 'day').format(DMY),
      reason: recordReasons[place % recordReasons.length],
      creation_date_time: first
        .subtract(4, 'day')
        .add(545 + (place % 400), 'minute')
        .format(moment),
      approvalDate: isDecided ? first.subtract(3, 'day').add(930, 'minute').format(moment) : '',
      approval_name: isDecided ? staff[place % 9]!.name : '',
      approve_reject_remarks: remark,
      ...(file && {leave_img_universalurl: attachment(file).filename, ...attachment(file)}),
    };
  }),
);

/** The leaves of the staff: one's own, those of a team, and the records of all. */
export const staffLeave: Endpoints = {
  staff: {
    'POST api/employee/staffLeaves': ({school, fields}) => within(ownOf(school), fields),
    'POST api/employee/staffTeamLeaves': ({school, fields}) => within(teamOf(school), fields),
    'POST api/employee/staffLeaveBalance': (): Sent<typeof leaveBalanceReply> => ({
      ...done,
      data: {
        leaveTypeArray: JSON.stringify(leaveTypes),
        employee_closing_balance_Obj: JSON.stringify(daysLeft),
        employee_leave_type_taken_Obj: JSON.stringify(daysTaken),
      },
    }),
    'POST api/employee/createStaffLeave': (call): ApiReply => {
      const {school, fields} = call;
      const [file, second] = formFiles(call, [...formParts, 'file']);
      onlyFields(fields, ...formParts);
      const [from, to] = [readDay(filled(fields, 'fromdate')), readDay(filled(fields, 'todate'))];
      const first = partOf(fields, 'fromdayid');
      // An empty last part counts as a whole day. For a single day detailsOf uses the first part
      // alone.
      const last = required(fields, 'todayid') ? partOf(fields, 'todayid') : wholeDay;
      // A leave may begin today, since that comparison goes by whole days.
      if (to.isBefore(from) || from.isBefore(now(), 'day') || second) {
        refuse(400, 'Please check the days, and attach one photo at most');
      }
      const all = ownOf(school);
      const [start, end] = [from.format(YMD), to.format(YMD)];
      // Rejected leaves free their days. Any other status blocks them, even if just one day is
      // shared, as both ends count.
      if (
        all.some(one => one.statusname !== 'Rejected' && one.fromdate <= end && one.todate >= start)
      ) {
        refuse(400, 'You have already applied for leave on these days');
      }
      const type = typeOf(fields.leavetypeid);
      // leaveOf fills in the person, type and status. Its days [0, 0] are only there to satisfy
      // it: the fields below overwrite all that it derives from them. The id starts at 10,000,
      // clear of the sample ids.
      all.unshift({
        ...leaveOf(
          colleagues(school)[0]!,
          {days: [0, 0], type: Number(type.id), reason: required(fields, 'reason'), status: 1},
          10_000 + (now().valueOf() % 1_000_000),
        ),
        fromdate: start,
        todate: end,
        leave_details: detailsOf(to.diff(from, 'day') + 1, first, last),
        attachment: file && JSON.stringify({staff_photo: keepUpload(school, file)}),
        creationdatetime: now().format(`${YMD} HH:mm:ss`),
      });
      return done;
    },
    'GET api/employee/deleteStaffLeave': ({school, query}): ApiReply => {
      onlyFields(query, 'id', 'reason');
      const all = ownOf(school);
      // An unknown id gives -1 and all[-1] is undefined, so the 404 comes before splice, which
      // would take the last leave for -1.
      const place = all.findIndex(({id}) => String(id) === query.id);
      mustBeNew(all[place] ?? refuse(404, 'There is no such leave'));
      all.splice(place, 1);
      return done;
    },
    'POST api/employee/approveStaffLeaves': ({school, employee, query}): ApiReply => {
      onlyFields(query, 'id', 'approvalleavetypeid', 'statusid', 'remarks', 'employeeid');
      checkEmployee(employee, query);
      const one =
        teamOf(school).find(({id}) => String(id) === query.id) ??
        refuse(404, 'This request was withdrawn');
      // The decision comes first, so a refusal there leaves the old remark in place.
      decide(one, required(query, 'statusid'));
      one.Leave_Cancel_Reason = query.remarks;
      return done;
    },
    'POST api/admin/AllStaffLeaveRecord': ({school, fields}): Sent<typeof leaveRecordsReply> => {
      onlyFields(fields, 'departmentId');
      // Each status goes out as an object of its own, keyed by its position from 1.
      return {
        ...done,
        data: {
          leaves: recordsOf(school),
          leave_status: recordStatuses.map(([name], place) => ({[place + 1]: name})),
        },
      };
    },
  },
};
