/*
 * Carries mail between a pupil's family and the school, for both sides. Sending takes two steps:
 * the letter is added to the sender's own box, then handed on to the other side, so both calls
 * have to stay together. Marking as read and replying are shared by pupil and office, and whether
 * the call has a student decides whose box is used. The mails found in a box are changed in place,
 * so their new status shows on later requests.
 */
import type {ApiReply} from '../../src/contract/common';
import type {ComposeDetailsReply, InboxReply, OutboxReply} from '../../src/contract/messages';
import {done, filled, formFiles, required, type Endpoints} from '../core/endpoints';
import {keepUpload} from '../core/files';
import {refuse} from '../core/request';
import type {School, Student} from '../core/schools';
import {
  addSent,
  familyOf,
  mailBoxOf,
  officeOf,
  schoolBoxOf,
  writeFromFamily,
  writeToPupil,
  type Letter,
} from '../data/mailboxes';
import {communicationTypes, recipientKinds} from '../data/mails';

/** The teacher, where there is one; `subjectid` is null for a forwarded mail. */
const recipientOf = (school: School, student: Student, kind: string, subjectid: unknown) => {
  // Only a chosen subject that no teacher has is refused. Every other case without a match, such
  // as a forwarded mail to a subject teacher, gives undefined and leaves the caller to name the
  // recipient.
  if (kind === 'Subject Teacher' && subjectid !== null) {
    const teacher = school.teachers.find(each => String(each.subjectid) === String(subjectid));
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
      // The names are listed in the order in which the form has to send them, with the files last;
      // in a reply the file comes first.
      const order =
        'studentid subject message communicationtypeid subjectid teachertype files'.split(' ');
      const files = formFiles(call, order);
      filled(fields, 'studentid');
      const letter: Letter = {
        subject: filled(fields, 'subject'),
        text: filled(fields, 'message'),
        files: files.map(file => keepUpload(school, file)),
      };
      // A forwarded mail names no subject, and needs neither a type nor a recipient.
      const isForward = !('subjectid' in fields);
      // `filled` insists on a value, while `required` is content with an empty one, so a forwarded
      // mail still has to send both fields.
      const type = (isForward ? required : filled)(fields, 'communicationtypeid');
      const kind = (isForward ? required : filled)(fields, 'teachertype');
      // An empty type gets this far only in a forwarded mail, and is let through.
      if (type && !communicationTypes.some(({id}) => String(id) === type)) {
        refuse(400, 'Please select a communication type');
      }
      const teacher = recipientOf(school, student, kind, isForward ? null : fields.subjectid);
      // Without a teacher the recipient goes by the chosen kind. `||` and not `??` is needed,
      // because a kind left blank is an empty string, and then the office's name is used.
      const recipient = teacher ?? {name: kind || officeOf(school).name, photo: ''};
      addSent(mailBoxOf(student, school), familyOf(student), recipient, letter);
      writeFromFamily(school, student, teacher, letter);
      return done;
    },
  },
  /** The office sees and answers the school's mails as a student does the own ones. */
  shared: {
    'PUT api/mobile/MailBoxSeen': ({school, student, fields}): ApiReply => {
      const id = filled(fields, 'id');
      const {inbox, outbox} = student ? mailBoxOf(student, school) : schoolBoxOf(school);
      const mail = [...inbox, ...outbox].find(each => String(each.id) === id);
      if (!mail) {
        return refuse(400, 'There is no such mail');
      }
      // Only an unread mail changes, so opening one that was already answered doesn't turn
      // 'Replied' back into 'Read'.
      if (mail.status === 'Un-Read') {
        mail.status = 'Read';
      }
      return done;
    },
    'POST api/mobile/ReplyTeacherCommunication': (call): ApiReply => {
      const {school, student, fields} = call;
      const order = 'file communicationstudentid reply studentid studentprofileid id'.split(' ');
      const files = formFiles(call, order);
      const text = filled(fields, 'reply');
      const thread = filled(fields, 'communicationstudentid');
      const id = filled(fields, 'id');
      required(fields, 'studentid');
      required(fields, 'studentprofileid');
      const box = student ? mailBoxOf(student, school) : schoolBoxOf(school);
      // Looks in the inbox alone, so nobody can reply to a mail they sent themselves. The thread's
      // id has to belong to the same mail, and a mail marked `no_reply` is refused.
      const answered = box.inbox.find(mail => String(mail.id) === id);
      if (!answered || String(answered.communicationstudentid) !== thread || answered.no_reply) {
        return refuse(400, 'This mail cannot be answered');
      }
      // Set only after the checks, so a refused reply leaves the status alone.
      answered.status = 'Replied';
      const {
        from,
        date,
        message_html,
        subject,
        employeename = '',
        employeename_img_path,
      } = answered;
      // The answered mail goes in front of its older ones, newest first: a mail that already
      // quotes two earlier ones gives a thread of three.
      const letter: Letter = {
        subject: `Re: ${subject}`,
        text,
        files: files.map(file => keepUpload(school, file)),
        thread: [{from, date, message: message_html}, ...(answered.old_communications ?? [])],
      };
      const other = {name: employeename, photo: employeename_img_path ?? ''};
      if (student) {
        addSent(box, familyOf(student), other, letter);
        // The mail holds its sender by name, so the teacher is found by that name. When no teacher
        // bears it, undefined is passed on, as in a mail written without one.
        const teacher = school.teachers.find(({name}) => name === employeename);
        writeFromFamily(school, student, teacher, letter);
      } else {
        addSent(box, officeOf(school), other, letter);
        // The map is keyed by the mail object itself, so a copy of `answered` would find nothing.
        // Without a known writer the reply stays in the office's box and goes to no pupil.
        const pupil = schoolBoxOf(school).writers.get(answered);
        if (pupil) {
          writeToPupil(school, pupil, officeOf(school), letter);
        }
      }
      return done;
    },
  },
};
