import type {ApiReply} from '../../src/contract/common';
import type {
  ComposeDetailsReply,
  InboxReply,
  MailRecord,
  OutboxReply,
} from '../../src/contract/messages';
import {daysAgo, DMY, today} from '../core/dates';
import {done, filled, formFiles, required, type Endpoints} from '../core/endpoints';
import {attachment, keepUpload} from '../core/files';
import {refuse} from '../core/request';
import {kept, type School, type Student, type Teacher} from '../core/schools';
import {asHtml, firstName} from '../core/text';
import {communicationTypes, received, recipientKinds, sent, type SampleMail} from '../data/mails';

/** A student's mails, newest first. */
type MailBox = {inbox: MailRecord[]; outbox: MailRecord[]; nextId: number};

const mailOf = (student: Student, teacher: Teacher, sample: SampleMail, id: number): MailRecord => {
  const own = (text: string) => text.replaceAll('{child}', firstName(student.studentname));
  const day = (days: number) => daysAgo(days).format(DMY);
  return {
    id,
    communicationstudentid: id + 40000,
    subject: sample.subject,
    message: own(sample.text),
    message_html: asHtml(own(sample.text)),
    date: day(sample.days),
    employeename: teacher.name,
    employeename_img_path: teacher.photo,
    image_array: (sample.files ?? []).map(attachment),
    old_communications: (sample.thread ?? []).map(([who, days, text]) => ({
      from: who === 'teacher' ? teacher.name : student.studentname,
      date: day(days),
      message: asHtml(own(text)),
    })),
    ...(sample.status
      ? {
          status: sample.status,
          no_reply: sample.noReply ?? false,
          from: teacher.name,
          from_img_path: teacher.photo,
        }
      : {from: student.studentname, from_img_path: student.studentimage}),
  };
};

const mailBoxOf = kept((student: Student, school: School): MailBox => {
  const first = student.studentprofileid * 1000;
  const records = (samples: SampleMail[], from: number) =>
    samples.map((sample, index) =>
      mailOf(student, school.teachers[sample.from]!, sample, from - index),
    );
  return {
    inbox: records(received, first + 99),
    outbox: records(sent, first + 59),
    nextId: first + 100,
  };
});

export type NewMails = {count?: number; subject?: string; message?: string};

/** New mails from the teachers; of many, the later ones are spread over the days before today. */
export const receiveMails = (
  school: School,
  student: Student,
  {count = 1, subject, message}: NewMails,
) => {
  const box = mailBoxOf(student, school);
  const arrived = Array.from({length: count}, (_, index): MailRecord => {
    const sample = received[index % received.length]!;
    const mail: SampleMail = {
      ...{subject: subject ?? sample.subject, text: message ?? sample.text, files: sample.files},
      ...{from: sample.from, days: Math.floor(index / 8), status: 'Un-Read'},
    };
    return mailOf(student, school.teachers[mail.from]!, mail, box.nextId + count - 1 - index);
  });
  box.nextId += count;
  box.inbox = [...arrived, ...box.inbox];
};

/** Puts a mail from the family on top of the sent ones. */
const addSent = (box: MailBox, student: Student, mail: MailRecord) => {
  const id = box.nextId++;
  box.outbox.unshift({
    id,
    communicationstudentid: id + 40000,
    date: today().format(DMY),
    from: student.studentname,
    from_img_path: student.studentimage,
    old_communications: [],
    ...mail,
  });
};

const recipientOf = (school: School, student: Student, kind: string, subjectid: string) => {
  if (kind === 'Subject Teacher') {
    const teacher = school.teachers.find(each => String(each.subjectid) === subjectid);
    return teacher ?? refuse(400, 'Please select a subject teacher');
  }
  return kind === 'Class Teacher'
    ? school.teachers.find(({name}) => name === student.class_teacher_name)
    : undefined;
};

export const mail: Endpoints = {
  student: {
    'GET api/mobile/studentinbox': ({school, student}): InboxReply => ({
      ...done,
      data: {datamap: mailBoxOf(student, school).inbox},
    }),
    'GET api/mobile/studentoutbox': ({school, student}): OutboxReply => ({
      ...done,
      data: {communicationarray: mailBoxOf(student, school).outbox},
    }),
    'PUT api/mobile/MailBoxSeen': ({school, student, fields}): ApiReply => {
      const id = filled(fields, 'id');
      const {inbox, outbox} = mailBoxOf(student, school);
      const mail = [...inbox, ...outbox].find(each => String(each.id) === id);
      if (!mail) {
        return refuse(400, 'There is no such mail');
      }
      if (mail.status === 'Un-Read') {
        mail.status = 'Read';
      }
      return done;
    },
    'GET api/mobile/ComposeDetails': ({school}): ComposeDetailsReply => ({
      ...done,
      data: {
        confiurationtomap: recipientKinds,
        communicationTypeList: communicationTypes,
        employee_subject_array: school.teachers.map(({id, name, subjectid, subject}) => ({
          name,
          subjectid,
          subjectname: subject,
          employeeid: id,
          subject,
        })),
      },
    }),
    'POST api/mobile/Compose': (call): ApiReply => {
      const {school, student, fields} = call;
      const order =
        'studentid subject message communicationtypeid subjectid teachertype files'.split(' ');
      const files = formFiles(call, order);
      filled(fields, 'studentid');
      const subject = filled(fields, 'subject');
      const message = filled(fields, 'message');
      const type = filled(fields, 'communicationtypeid');
      const kind = filled(fields, 'teachertype');
      if (!communicationTypes.some(({id}) => String(id) === type)) {
        refuse(400, 'Please select a communication type');
      }
      const teacher = recipientOf(school, student, kind, String(fields.subjectid ?? ''));
      addSent(mailBoxOf(student, school), student, {
        subject,
        message,
        message_html: asHtml(message),
        employeename: teacher?.name ?? kind,
        employeename_img_path: teacher?.photo ?? '',
        image_array: files.map(file => keepUpload(school, file)),
      });
      return done;
    },
    'POST api/mobile/ReplyTeacherCommunication': (call): ApiReply => {
      const {school, student, fields} = call;
      const order = 'file communicationstudentid reply studentid studentprofileid id'.split(' ');
      const files = formFiles(call, order);
      const message = filled(fields, 'reply');
      const thread = filled(fields, 'communicationstudentid');
      const id = filled(fields, 'id');
      required(fields, 'studentid');
      required(fields, 'studentprofileid');
      const box = mailBoxOf(student, school);
      const answered = box.inbox.find(mail => String(mail.id) === id);
      if (!answered || String(answered.communicationstudentid) !== thread || answered.no_reply) {
        return refuse(400, 'This mail cannot be answered');
      }
      answered.status = 'Replied';
      const {from, date, message_html, subject, employeename, employeename_img_path} = answered;
      addSent(box, student, {
        subject: `Re: ${subject}`,
        message,
        message_html: asHtml(message),
        employeename,
        employeename_img_path,
        image_array: files.map(file => keepUpload(school, file)),
        old_communications: [
          {from, date, message: message_html},
          ...(answered.old_communications ?? []),
        ],
      });
      return done;
    },
  },
};
