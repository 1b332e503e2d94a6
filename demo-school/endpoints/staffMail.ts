/*
 * Serves the mail of a demo school's staff: the mailbox lists, the mark for read mail, replies and
 * new messages. A letter that a teacher sends is built once, entered in the sent mail, and then
 * written to the pupils it is meant for. The status of a mail is changed on the entry in the box
 * itself, so that the next list can show it. In both sending handlers the form is checked before
 * its uploads are kept.
 */
import type {ApiReply} from '../../src/contract/common';
import type {
  InboxReply,
  OutboxReply,
  StaffInboxReply,
  StaffOutboxReply,
} from '../../src/contract/messages';
import {done, filled, formFiles, required, type Endpoints} from '../core/endpoints';
import {keepUpload} from '../core/files';
import {refuse} from '../core/request';
import {
  addSentByTeacher,
  schoolBoxOf,
  staffBoxOf,
  writeToPupil,
  writeToTeacher,
  type Letter,
} from '../data/mailboxes';
import {communicationTypes} from '../data/mails';
import {colleagues, pupilOf} from '../data/roster';

/**
 * The sending loop takes anybody with a studentid for a pupil and looks at id otherwise.
 */
type Recipient = {name: string; photo: string; studentid?: number; id?: number};

/** The people behind ids that stand in one text. */
const peopleOf = (ids: string, find: (id: string) => Recipient | undefined): Recipient[] => {
  const people = ids.split(',').map(id => find(id) ?? refuse(400, `Nobody has the id ${id}`));
  // The set compares objects by identity, so find must give the same object for the same id: "5,5"
  // then makes two people but a set of one.
  return new Set(people).size === people.length ? people : refuse(400, 'Somebody stands twice');
};

/** "Diya Mehta", "Diya Mehta and Neel Gill", "Diya Mehta and 29 others" */
const named = ([first, ...others]: Recipient[]) => {
  // Undefined when there is nobody else, which leaves the first name alone. The list must not be
  // empty; peopleOf sees to that, as split gives at least one piece.
  const rest = others.length > 1 ? `${others.length} others` : others[0]?.name;
  return {name: rest ? `${first!.name} and ${rest}` : first!.name, photo: first!.photo};
};

/**
 * Compares as texts, so 7 and "7" agree. It either gives true or refuses, and the callers can
 * ignore the result.
 */
const hasId = (fields: Record<string, unknown>, name: string, id: unknown) =>
  String(fields[name]) === String(id) || refuse(400, `The ${name} is not yours`);

export const staffMail: Endpoints = {
  staff: {
    'POST api/employee/inboxservice': ({school, query}): StaffInboxReply => {
      // The limit must be filled, but it doesn't shorten the list.
      filled(query, 'limit');
      return {...done, data: {staff_inbox_list: staffBoxOf(school).inbox.map(({mail}) => mail)}};
    },
    'POST api/employee/outboxservice': ({school, query}): StaffOutboxReply => {
      filled(query, 'limit');
      return {...done, data: {staff_outbox_list: staffBoxOf(school).outbox.map(({mail}) => mail)}};
    },
    'POST api/employee/updatecommunicationstatus': ({school, fields}): ApiReply => {
      const id = required(fields, 'communicationteacherid');
      required(fields, 'communicationstudentid');
      const seen = staffBoxOf(school).inbox.find(
        ({mail}) => String(mail.communicationteacherid) === id,
      )?.mail;
      // Just an unread mail changes, so opening one that was answered keeps its "Replied". An id
      // without a mail still gets a plain success.
      if (seen?.status === 'Un-Read') {
        seen.status = 'Read';
      }
      return done;
    },
    'POST api/employee/replycommunication': (call): ApiReply => {
      const {school, fields, employee} = call;
      const files = formFiles(call, 'id communicationteacherid reply teacherid files'.split(' '));
      const id = filled(fields, 'id');
      const thread = filled(fields, 'communicationteacherid');
      hasId(fields, 'teacherid', employee.id);
      // The mail is looked up by communicationid; its communicationteacherid must then match the
      // form too, so the two ids can't come from different mails.
      const answered = staffBoxOf(school).inbox.find(
        ({mail}) => String(mail.communicationid) === id,
      );
      const {mail, pupil} = answered ?? refuse(400, 'There is no such mail');
      if (String(mail.communicationteacherid) !== thread || mail.no_reply) {
        return refuse(400, 'This mail cannot be answered');
      }
      mail.status = 'Replied';
      const letter: Letter = {
        subject: `Re: ${mail.subject}`,
        text: filled(fields, 'reply'),
        files: files.map(file => keepUpload(school, file)),
        thread: [{from: mail.from, date: mail.date, message: mail.message}],
      };
      // In the sent mail the reply's recipient is the one who wrote the answered mail.
      addSentByTeacher(school, {name: mail.from!, photo: mail.from_img_path ?? ''}, letter);
      // Without a pupil behind the mail, the reply shows up in the sent mail alone.
      if (pupil) {
        writeToPupil(school, pupil, employee, letter);
      }
      return done;
    },
    'POST api/employee/createmessageservice': (call): ApiReply => {
      const {school, fields, employee} = call;
      // The names run over two lines, so they are split at any run of white space instead of
      // single blanks.
      const order = `mul_studentid subject message communicationtypeid totypeid mul_teacherid
        employeeid ismultiple files`.split(/\s+/);
      const files = formFiles(call, order);
      // Every part but the files must be there, though it may be empty, as one of the two
      // recipient lists has to be.
      order.slice(0, -1).forEach(name => required(fields, name));
      hasId(fields, 'employeeid', employee.id);
      hasId(fields, 'ismultiple', 1);
      const type = filled(fields, 'communicationtypeid');
      const kind = communicationTypes.find(({id}) => String(id) === type);
      const isToStudents = filled(fields, 'totypeid') === '1';
      // A totypeid of 1 addresses pupils, any other value staff. The list that isn't addressed
      // must stay empty, or the recipients would be ambiguous.
      const [to, other] = isToStudents
        ? ['mul_studentid', 'mul_teacherid']
        : ['mul_teacherid', 'mul_studentid'];
      if (!kind || fields[other!]) {
        refuse(400, kind ? `The ${other} must be empty` : 'Please select a communication type');
      }
      const staff = isToStudents ? [] : colleagues(school);
      const people = peopleOf(filled(fields, to!), id =>
        isToStudents ? pupilOf(school, id) : staff.find(each => String(each.id) === id),
      );
      // A failure inside an ordinary reply, not a refusal. It comes before the uploads are kept
      // and the letter is entered, so nothing is left behind.
      if (kind?.name === 'Leave') {
        return {success: false, message: 'Leaves are answered on their own page, not by mail'};
      }
      const letter: Letter = {
        subject: required(fields, 'subject'),
        text: required(fields, 'message'),
        files: files.map(file => keepUpload(school, file)),
      };
      // One entry stands for all recipients, under a joint name.
      addSentByTeacher(school, named(people), letter);
      // Each pupil gets the letter. Of the staff only the sender does, when among the recipients;
      // for other colleagues it stays an entry in the sent mail.
      for (const {studentid, id} of people) {
        if (studentid) {
          writeToPupil(school, {studentid}, employee, letter);
        } else if (id === employee.id) {
          writeToTeacher(school, employee, letter);
        }
      }
      return done;
    },
    'POST api/admin/schoolmailbox': ({school}): InboxReply => ({
      ...done,
      data: {datamap: schoolBoxOf(school).inbox},
    }),
    'POST api/admin/schooloutbox': ({school}): OutboxReply => ({
      ...done,
      data: {communicationarray: schoolBoxOf(school).outbox},
    }),
  },
};
