import type {ApiReply} from '../../src/contract/common';
import type {
  HomeworkRecord,
  HomeworkReply,
  HomeworkSubmissionReply,
  HomeworkSubmitRequest,
  SyllabusReply,
} from '../../src/contract/coursework';
import {daysAgo, DMY, now, today} from '../core/dates';
import {done, filled, formFiles, required, type Endpoints} from '../core/endpoints';
import {attachment, fileAt, keepUpload} from '../core/files';
import {refuse} from '../core/request';
import {kept, type School, type Student} from '../core/schools';
import {asHtml} from '../core/text';
import {answers, homework as samples, remarks, syllabus} from '../data/homework';

type Values = Record<string, unknown>;

/** What the list sends, and the day it was set as `date` can't be compared. */
type Kept = HomeworkRecord & {setOn: string};

const recordOf = (school: School, student: Student, place: number, days: number): Kept => {
  const {subject, title, text, files = [], due} = samples[place % samples.length]!;
  const teacher = school.teachers[subject]!;
  const day = daysAgo(days);
  const html = text.startsWith('<') ? text : asHtml(text);
  const isWanted = due !== undefined;
  // Whatever is older than a week was handed in, but for every seventh.
  const isIn = isWanted && days > 7 && place % 7 !== 0;
  const handedIn = day.add(1, 'day').hour(17).minute(40);
  return {
    id: student.studentprofileid * 10_000 + place,
    assignmentname: title,
    subjectname: teacher.subject,
    date: day.format('DD MMM,YY'),
    setOn: day.format('YYYY-MM-DD'),
    deadlinedate: typeof due === 'number' ? day.add(due, 'day').format(DMY) : '',
    deadlinetime: typeof due === 'number' && place % 2 ? '18:00' : '',
    description: html,
    description_wh: html,
    status: isIn ? 'Submit' : 'Not Submit',
    submission_required: isWanted,
    submission_date_time: isIn ? handedIn.format(`${DMY} HH:mm`) : '',
    createdbyname: teacher.name,
    createdbyimage: place % 5 === 3 ? '' : teacher.photo,
    attachment_array: {image_array: files.map(attachment)},
    ...(isIn && {
      student_submit_homework_data: {
        description: answers[place % answers.length],
        remarks: remarks[place % remarks.length],
        image_array: place % 2 ? [attachment('science-fair.png')] : [],
      },
    }),
  };
};

/** Five weeks, two each day, newest first; but the second of a day comes after the next day's first. */
const homeworkOf = kept((student: Student, school: School): Kept[] =>
  Array.from({length: 50}, (_, place) => {
    const day = Math.floor(place / 2) - (place % 2 && place > 1 ? 1 : 0);
    return recordOf(school, student, place, Math.floor(day * 1.4));
  }),
);

/** Many more of them, spread over the days before today. */
export const setHomework = (school: School, student: Student, count = 1) => {
  const list = homeworkOf(student, school);
  const first = list.length;
  list.push(
    ...Array.from({length: count}, (_, index) =>
      recordOf(school, student, first + index, Math.floor(index / 8)),
    ),
  );
};

const dayIn = (query: Values, name: string) => {
  const text = required(query, name);
  if (text && !/^\d\d-\d\d-\d{4}$/.test(text)) {
    refuse(400, `The ${name} ${text} has another form`);
  }
  return text.split('-').reverse().join('-');
};

const listOf = (school: School, student: Student, query: Values): HomeworkReply => {
  const condition = filled(query, 'condition');
  if (!['0', '1', '2'].includes(condition)) {
    refuse(400, 'The condition must be 0, 1 or 2');
  }
  const subjects = required(query, 'subjectid');
  const isAll = !subjects || subjects.split(',').includes('All Subjects');
  const isFiltered = 'start_date' in query;
  const order = isFiltered ? 'start_date end_date subjectid condition' : 'subjectid condition';
  if (Object.keys(query).join(' ') !== order) {
    refuse(400, `The query must be ${order}`);
  }
  const from = isFiltered ? dayIn(query, 'start_date') : '';
  const to = isFiltered ? dayIn(query, 'end_date') : '';
  const wanted = {0: '', 1: 'Not Submit', 2: 'Submit'}[condition];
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
        .map(({setOn: _, ...record}) => record),
    },
  };
};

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
      find(school, student, filled(fields, 'homeworkid'));
      return {...done, data: {msg: 'Seen'}};
    },
    'GET api/mobile/StudentSubmitHomeWorkDetails': ({
      school,
      student,
      query,
    }): HomeworkSubmissionReply => {
      const {student_submit_homework_data} = find(school, student, filled(query, 'homeworkid'));
      return {...done, data: {student_submit_homework_data}};
    },
    'POST api/mobile/studentsubmithomework': (call): ApiReply => {
      const {school, student, fields} = call;
      const files = formFiles(call, ['files', 'homeworkRequest']);
      const request = JSON.parse(filled(fields, 'homeworkRequest')) as HomeworkSubmitRequest;
      if (Object.keys(request).join(' ') !== order) {
        refuse(400, `The homeworkRequest must hold ${order}`);
      }
      if (String(request.studentid) !== String(student.studentid)) {
        refuse(403, 'This is another student');
      }
      const record = find(school, student, String(request.homeworkid));
      if (record.status === 'Submit') {
        refuse(400, 'This homework was already handed in');
      }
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
    'GET api/mobile/studentSyllabus': ({school, query}): SyllabusReply => {
      for (const name of ['sectionid', 'academciyearid', 'classid']) {
        filled(query, name);
      }
      return {
        ...done,
        data: {
          syllabus_array: syllabus.map((description, place) => {
            const subject = school.teachers[place]!.subject;
            const file = `${subject.toLowerCase().replace(/\W+/g, '-')}.pdf`;
            return {
              id: place + 1,
              subject,
              created_on: today()
                .subtract(place * 17, 'day')
                .format(DMY),
              description,
              serving_url: place % 3 === 2 ? '' : fileAt(file),
              path: place % 3 ? '' : `Syllabus ${subject}.pdf`,
            };
          }),
        },
      };
    },
  },
};
