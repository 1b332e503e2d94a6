/*
 * Answers a pupil's requests about leaves of absence and lets the class teacher list and decide
 * them. Each pupil's leaves stand in one array that the handlers change in place, so they rely on
 * `kept` giving back the same array on later calls. The teacher's list is put together anew for
 * each request, but around the same leave objects, which is how a decision reaches the pupil's
 * side. Applying and withdrawing finish their checks before they touch the array, so a refused
 * request leaves it as it was.
 */
import type dayjs from 'dayjs';

import type {ApiReply} from '../../src/contract/common';
import type {Sent} from '../../src/contract/kinds';
import type {
  classLeavesReply,
  studentLeavesReply,
  ClassLeaveRecord,
  StudentLeaveApplication,
  StudentLeaveRecord,
} from '../../src/contract/leave';
import {daysAgo, DMY, now, readDay} from '../core/dates';
import {checkEmployee, decide, mustBeNew} from '../core/decisions';
import {done, filled, formFiles, onlyFields, required, type Endpoints} from '../core/endpoints';
import {attachment, keepUpload} from '../core/files';
import {refuse} from '../core/request';
import {kept, type School, type Student} from '../core/schools';
import {choices} from '../core/text';
import {leaveTitles} from '../data/campus';
import {approvedMeanwhile, classmates, leaves as samples, type SampleLeave} from '../data/leaves';
import {ownSectionId, pupilsOf, studentOf, type Pupil} from '../data/roster';

const titles = choices(leaveTitles);

type Days = {from: dayjs.Dayjs; to: dayjs.Dayjs};
/**
 * The fields beyond the record serve comparing, sorting and deciding; of these the pupil's list
 * sends only `days`.
 */
type Kept = StudentLeaveRecord &
  Days & {days: number; created: dayjs.Dayjs; remark?: string; isDecidedSoon?: boolean};

/**
 * Both end days count, hence the 1 added: from the 3rd to the 5th the difference is 2 and the
 * leave has 3 days, and a leave of a single day has 1.
 */
const withDays = ({from, to}: Days) => ({
  ...{from, to, fromdate: from.format(DMY), todate: to.format(DMY)},
  days: to.diff(from, 'day') + 1,
  from_date_to_date: `${from.format('DD MMM, YYYY')} - ${to.format('DD MMM, YYYY')}`,
});

const asked = (created: dayjs.Dayjs) => ({created, createdon: created.format(`${DMY} HH:mm`)});

/**
 * `first` and `last` count days ahead of today, negative ones back. The request is dated the day
 * before the leave, but at least one day back: `first` -10 gives 11 days ago, `first` 3 gives
 * max(-2, 1) = 1 day ago. The id then varies the time, adding between 480 and 1079 minutes.
 */
const sampleOf = (
  id: number,
  [first, last, title, reason, statusname, file]: SampleLeave,
  isDecidedSoon: boolean,
): Kept => ({
  id,
  ...withDays({from: daysAgo(-first), to: daysAgo(-last)}),
  title: titles[title]!.name,
  reason,
  statusname,
  ...asked(daysAgo(Math.max(1 - first, 1)).add(8 * 60 + (id % 600), 'minute')),
  attachment: file ? {student_photo: attachment(file)} : {},
  isDecidedSoon,
});

/**
 * Multiplying by 1000 keeps the sample ids of different pupils apart: profile 12 gets 12000, 12001
 * and so on.
 */
const leavesOf = kept((student: Student, _school: School): Kept[] =>
  samples.map((sample, place) =>
    sampleOf(student.studentprofileid * 1000 + place, sample, place === approvedMeanwhile),
  ),
);

/** Of pupils who have no account: nobody but their class teacher sees these. */
const leavesOfClassmates = kept((school: School): [Pupil, Kept][] => {
  const others = pupilsOf(school, ownSectionId(school)).filter(pupil => !studentOf(school, pupil));
  // Steps of 7 spread the samples over the pupils and wrap round: among 30 pupils, places 0, 1 and
  // 5 pick the indexes 0, 7 and 5.
  return classmates.map(([sample, isDecidedSoon = false], place) => {
    const pupil = others[(place * 7) % others.length]!;
    return [pupil, sampleOf(pupil.studentprofileid * 1000, sample, isDecidedSoon)];
  });
});

/** The one book of leaves: what a pupil asks for is what the class teacher decides on. */
const leavesOfClass = (school: School): [Pupil, Kept][] => {
  const withAccount = pupilsOf(school, ownSectionId(school)).flatMap(pupil => {
    const student = studentOf(school, pupil);
    return student ? leavesOf(student, school).map((one): [Pupil, Kept] => [pupil, one]) : [];
  });
  // The spread makes a new array, so sorting by newest request leaves the stored lists in their
  // own order.
  return [...withAccount, ...leavesOfClassmates(school)].sort(
    ([, one], [, next]) => next.created.valueOf() - one.created.valueOf(),
  );
};

const isNew = ({statusname = ''}: Kept) => statusname.toLowerCase() === 'new';

/**
 * `status` has one spelling for a new request, whatever its case, while `statusname` passes
 * through unchanged.
 */
const asClassLeave = ([pupil, one]: [Pupil, Kept]): ClassLeaveRecord => ({
  id: one.id,
  studentname: pupil.name,
  enrollmentno: pupil.enrollmentno,
  student_image: pupil.photo,
  status: isNew(one) ? 'New' : one.statusname,
  statusname: one.statusname,
  leave_title: one.title,
  fromdate: one.fromdate,
  todate: one.todate,
  reason: one.reason,
  createdon: one.createdon,
  approve_reject_remarks: one.remark,
});

export const leave: Endpoints = {
  student: {
    'GET api/mobile/studentleaves': ({school, student}): Sent<typeof studentLeavesReply> => {
      const all = leavesOf(student, school);
      // Adds up days, not requests: leaves of 3 and 2 days total 5. Without names, every status
      // counts.
      const total = (...names: string[]) =>
        all
          .filter(({statusname = ''}) => !names.length || names.includes(statusname))
          .reduce((sum, {days}) => sum + days, 0);
      return {
        ...done,
        data: {
          student_leave_array: all.map(
            ({
              from: _,
              to: _to,
              created: _created,
              remark: _remark,
              isDecidedSoon: _soon,
              ...one
            }) => one,
          ),
          total_leaves: total(),
          total_pending_leaves: total('New', 'Pending'),
          total_approved_leaves: total('Approved'),
          total_rejected_leaves: total('Rejected'),
        },
      };
    },
    'POST api/mobile/createstudentleaves': (call): ApiReply => {
      const {school, student, fields} = call;
      const [file] = formFiles(call, ['leave_data', 'file']);
      const data = JSON.parse(filled(fields, 'leave_data')) as StudentLeaveApplication;
      // Parsed JSON keeps the order of such keys, so this one comparison catches missing, extra
      // and reordered fields.
      if (Object.keys(data).join(' ') !== 'fromdate todate reason oldfilepath leave_title_id') {
        refuse(400, 'The fields of leave_data are others, or in another order');
      }
      const [from, to] = [readDay(data.fromdate), readDay(data.todate)];
      const title = titles.find(({id}) => String(id) === String(data.leave_title_id));
      if (to.isBefore(from) || !title) {
        return refuse(400, 'Please check the days and the title');
      }
      const all = leavesOf(student, school);
      // Two spans overlap when neither ends before the other starts, shared end days included: a
      // leave from the 3rd to the 5th blocks one from the 5th to the 7th, but not one that starts
      // on the 6th. A rejected leave blocks nothing.
      const isTaken = all.some(
        one => one.statusname !== 'Rejected' && !one.from.isAfter(to) && !one.to.isBefore(from),
      );
      if (isTaken) {
        refuse(400, 'You have already applied for leave on these days');
      }
      // The newest request goes to the front, and its file is stored only here, once the days and
      // title have passed.
      all.unshift({
        id: student.studentprofileid * 1000 + 100 + (now().valueOf() % 1_000_000),
        ...withDays({from, to}),
        title: title.name,
        reason: data.reason,
        statusname: 'New',
        ...asked(now()),
        attachment: file ? {student_photo: keepUpload(school, file)} : {},
      });
      return done;
    },
    'DELETE api/mobile/deleteStudentLeave': ({school, student, query}): ApiReply => {
      const id = filled(query, 'id');
      const all = leavesOf(student, school);
      const place = all.findIndex(one => String(one.id) === id);
      // Has to come before the splice: an unknown id gives place -1, and `splice(-1, 1)` would
      // remove the last leave.
      mustBeNew(all[place] ?? refuse(404, 'There is no such leave'));
      all.splice(place, 1);
      return done;
    },
  },
  staff: {
    'GET api/employee/myclassleave': ({school, employee, query}): Sent<typeof classLeavesReply> => {
      checkEmployee(employee, query);
      filled(query, 'academicyearid');
      return {
        ...done,
        message: 'Student Leave Requests',
        data: {
          student_leave_array: leavesOfClass(school).map(asClassLeave),
          status_array: choices('New, Approved, Rejected, Pending'),
        },
      };
    },
    'POST api/employee/updatemyclassleave': ({school, employee, fields}): ApiReply => {
      onlyFields(fields, 'employeeid', 'remarks', 'statusid', 'id');
      checkEmployee(employee, fields);
      const id = filled(fields, 'id');
      // For a pupil with an account, `one` is the very object in that pupil's list, so no copying
      // back is needed.
      const [, one] =
        leavesOfClass(school).find(([, {id: own}]) => String(own) === id) ??
        refuse(404, 'This request was withdrawn');
      decide(one, required(fields, 'statusid'));
      one.remark = required(fields, 'remarks');
      return done;
    },
  },
};
