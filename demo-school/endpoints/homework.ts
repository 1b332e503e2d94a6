/*
 * Lets a pupil list homework, mark it as seen, hand it in and read what was handed in. All
 * handlers reach the records through homeworkOf, and seeing or handing in changes a record in
 * place, so that later lists show the new status. Requests are checked strictly, down to the order
 * of their names, before anything is written.
 */
import type {ApiReply} from '../../src/contract/common';
import type {
  HomeworkRecord,
  homeworkReply,
  homeworkSubmissionReply,
  HomeworkSubmitRequest,
} from '../../src/contract/coursework';
import type {Sent} from '../../src/contract/kinds';
import {DMY, now} from '../core/dates';
import {done, filled, formFiles, required, type Endpoints} from '../core/endpoints';
import {keepUpload} from '../core/files';
import {refuse} from '../core/request';
import type {School, Student} from '../core/schools';
import {homeworkOf} from '../data/homeworkLists';

type Values = Record<string, unknown>;

/**
 * Puts the year first, so that comparing the texts compares the days, as listOf does with setOn.
 * An empty value stays empty and means no limit on that side.
 */
const dayIn = (query: Values, name: string) => {
  const text = required(query, name);
  if (text && !/^\d\d-\d\d-\d{4}$/.test(text)) {
    refuse(400, `The ${name} ${text} has another form`);
  }
  return text.split('-').reverse().join('-');
};

const listOf = (school: School, student: Student, query: Values): Sent<typeof homeworkReply> => {
  const condition = filled(query, 'condition');
  if (!['0', '1', '2'].includes(condition)) {
    refuse(400, 'The condition must be 0, 1 or 2');
  }
  const subjects = required(query, 'subjectid');
  // An empty value or "All Subjects" anywhere in the comma-separated list turns the subject filter
  // off.
  const isAll = !subjects || subjects.split(',').includes('All Subjects');
  const isFiltered = 'start_date' in query;
  // A start_date makes end_date compulsory too, since the names must match this text exactly,
  // order included.
  const order = isFiltered ? 'start_date end_date subjectid condition' : 'subjectid condition';
  if (Object.keys(query).join(' ') !== order) {
    refuse(400, `The query must be ${order}`);
  }
  const from = isFiltered ? dayIn(query, 'start_date') : '';
  const to = isFiltered ? dayIn(query, 'end_date') : '';
  // Object keys are text, so the condition "1" finds "Not Submit". For "0" the empty text switches
  // off the filter by status, and with it the demand that a submission is required.
  const wanted = {0: '', 1: 'Not Submit', 2: 'Submit'}[condition];
  // Both days are included in the range. The fields setOn and seenAt serve this program only and
  // are taken out of each record before it is sent.
  return {
    ...done,
    data: {
      homework_array: homeworkOf(student, school)
        .filter(
          ({status, submission_required, setOn, subjectname = ''}) =>
            (!wanted || (submission_required && status === wanted)) &&
            (isAll || subjects.split(',').includes(subjectname)) &&
            (!from || setOn >= from) &&
            (!to || setOn <= to),
        )
        .map(({setOn: _, seenAt: __, ...record}) => record),
    },
  };
};

/**
 * Returns the record itself, not a copy. Callers write to it, so their changes last only as long
 * as homeworkOf gives out the same objects again.
 */
const find = (school: School, student: Student, id: string) =>
  homeworkOf(student, school).find(record => String(record.id) === id) ??
  refuse(404, 'There is no such homework');

const order = 'studentid studentprofileid homeworkid description student_remarks';

export const homework: Endpoints = {
  student: {
    'GET api/mobile/studenthomework': ({school, student, query}) => listOf(school, student, query),
    'PUT api/mobile/studenthomeworkseen': ({school, student, fields}): ApiReply => {
      filled(fields, 'studentid');
      filled(fields, 'studentprofileid');
      const record = find(school, student, filled(fields, 'homeworkid'));
      // Keeps the time of the first look; later calls change nothing.
      record.seenAt ??= now().format(`${DMY} HH:mm`);
      return {...done, data: {msg: 'Seen'}};
    },
    'GET api/mobile/StudentSubmitHomeWorkDetails': ({
      school,
      student,
      query,
    }): Sent<typeof homeworkSubmissionReply> => {
      const {student_submit_homework_data} = find(school, student, filled(query, 'homeworkid'));
      return {...done, data: {student_submit_homework_data}};
    },
    'POST api/mobile/studentsubmithomework': (call): ApiReply => {
      const {school, student, fields} = call;
      const files = formFiles(call, ['files', 'homeworkRequest']);
      const request = JSON.parse(filled(fields, 'homeworkRequest')) as HomeworkSubmitRequest;
      // The keys of the parsed JSON keep the order in which they were sent, so a reordered request
      // is refused as well.
      if (Object.keys(request).join(' ') !== order) {
        refuse(400, `The homeworkRequest must hold ${order}`);
      }
      if (String(request.studentid) !== String(student.studentid)) {
        refuse(403, 'This is another student');
      }
      const record = find(school, student, String(request.homeworkid));
      // Stands before the uploads are kept, so a second attempt neither stores files nor
      // overwrites the first submission.
      if (record.status === 'Submit') {
        refuse(400, 'This homework was already handed in');
      }
      // The new values are worked out before the record is touched: if the description is refused,
      // no file is kept and the homework stays open. The status set here is what blocks a second
      // submission.
      Object.assign(record, {
        status: 'Submit',
        submission_date_time: now().format(`${DMY} HH:mm`),
        student_submit_homework_data: {
          description: filled(request as Values, 'description'),
          remarks: '',
          image_array: files.map(file => keepUpload(school, file)),
        },
      } satisfies Partial<HomeworkRecord>);
      return {...done, data: {}};
    },
  },
};
