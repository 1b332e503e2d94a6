import dayjs from 'dayjs';

import type {ApiReply} from '../../src/contract/common';
import type {
  StudentLeaveApplication,
  StudentLeaveRecord,
  StudentLeavesReply,
} from '../../src/contract/leave';
import {daysAgo, DMY, now} from '../core/dates';
import {done, filled, formFiles, type Endpoints} from '../core/endpoints';
import {attachment, keepUpload} from '../core/files';
import {refuse} from '../core/request';
import {kept, type School, type Student} from '../core/schools';
import {choices} from '../core/text';
import {leaveTitles} from '../data/campus';
import {approvedMeanwhile, leaves as samples} from '../data/leaves';

const titles = choices(leaveTitles);

type Days = {from: dayjs.Dayjs; to: dayjs.Dayjs};
type Kept = StudentLeaveRecord & Days & {days: number; isDecidedSoon?: boolean};

const withDays = ({from, to}: Days) => ({
  ...{from, to, fromdate: from.format(DMY), todate: to.format(DMY)},
  days: to.diff(from, 'day') + 1,
  from_date_to_date: `${from.format('DD MMM, YYYY')} - ${to.format('DD MMM, YYYY')}`,
});

const leavesOf = kept((student: Student, _school: School): Kept[] =>
  samples.map(([first, last, title, reason, statusname, file], place) => ({
    id: student.studentprofileid * 1000 + place,
    ...withDays({from: daysAgo(-first), to: daysAgo(-last)}),
    title: titles[title]!.name,
    reason,
    statusname,
    createdon: daysAgo(Math.max(1 - first, 1)).format(DMY),
    attachment: file ? {student_photo: attachment(file)} : {},
    isDecidedSoon: place === approvedMeanwhile,
  })),
);

const dayOf = (text: string) => {
  const day = dayjs(text.split('-').reverse().join('-'));
  return /^\d\d-\d\d-\d{4}$/.test(text) && day.format(DMY) === text
    ? day
    : refuse(400, `There is no ${text}`);
};

export const leave: Endpoints = {
  student: {
    'GET api/mobile/studentleaves': ({school, student}): StudentLeavesReply => {
      const all = leavesOf(student, school);
      const total = (...names: string[]) =>
        all
          .filter(({statusname = ''}) => !names.length || names.includes(statusname))
          .reduce((sum, {days}) => sum + days, 0);
      return {
        ...done,
        data: {
          student_leave_array: all.map(({from: _, to: _to, isDecidedSoon: _soon, ...one}) => one),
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
      if (Object.keys(data).join(' ') !== 'fromdate todate reason oldfilepath leave_title_id') {
        refuse(400, 'The fields of leave_data are others, or in another order');
      }
      const [from, to] = [dayOf(data.fromdate), dayOf(data.todate)];
      const title = titles.find(({id}) => String(id) === String(data.leave_title_id));
      if (to.isBefore(from) || !title) {
        return refuse(400, 'Please check the days and the title');
      }
      const all = leavesOf(student, school);
      const isTaken = all.some(
        one => one.statusname !== 'Rejected' && !one.from.isAfter(to) && !one.to.isBefore(from),
      );
      if (isTaken) {
        refuse(400, 'You have already applied for leave on these days');
      }
      all.unshift({
        id: student.studentprofileid * 1000 + 100 + (now().valueOf() % 1_000_000),
        ...withDays({from, to}),
        title: title.name,
        reason: data.reason,
        statusname: 'New',
        createdon: now().format(DMY),
        attachment: file ? {student_photo: keepUpload(school, file)} : {},
      });
      return done;
    },
    'DELETE api/mobile/deleteStudentLeave': ({school, student, query}): ApiReply => {
      const id = filled(query, 'id');
      const all = leavesOf(student, school);
      const place = all.findIndex(one => String(one.id) === id);
      const one = all[place] ?? refuse(404, 'There is no such leave');
      if (one.isDecidedSoon) {
        one.statusname = 'Approved';
      }
      if (one.statusname !== 'New') {
        refuse(400, 'This leave has been approved meanwhile');
      }
      all.splice(place, 1);
      return done;
    },
  },
};
