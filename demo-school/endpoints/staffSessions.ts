/*
 * Runs the online sessions of a demo school's staff: the lists for today and for later days,
 * joining, deleting, creating and updating. A submitted form passes checkFields, becomes a session
 * in sessionFrom and is judged by lacks against the clock and the school's data before anything is
 * stored. The running session comes from a source of its own, and new sessions go to the stored
 * list alone. Malformed requests are refused, while a session that can't be taken is answered with
 * a code and a message.
 */
import type {Sent} from '../../src/contract/kinds';
import type {
  sessionReply,
  StaffSessionsReply,
  UpcomingStaffSessionsReply,
} from '../../src/contract/liveclasses';
import {DMY, now, readDay, today} from '../core/dates';
import {
  done,
  filled,
  onlyFields,
  required,
  type Endpoints,
  type StaffCall,
} from '../core/endpoints';
import {refuse} from '../core/request';
import type {School} from '../core/schools';
import {idsIn} from '../core/text';
import {colleagues, sectionOf, subjectsOf} from '../data/roster';
import {
  runningSession,
  sessionRecord,
  staffSessionsOf,
  type StaffSession,
} from '../data/staffSessions';

/**
 * A new array on each call: changing it doesn't touch the stored list, though its sessions are the
 * stored objects themselves.
 */
const sessionsOf = (school: School) => [runningSession(school), ...staffSessionsOf(school)];

const sessionIn = (school: School, id: string) =>
  sessionsOf(school).find(session => String(session.id) === id) ??
  refuse(404, 'There is no such session');

/** A list's request names the employee and a day so many days ahead. */
const checkDay = ({fields}: StaffCall, ahead: number) => {
  onlyFields(fields, 'employeeid', 'date');
  filled(fields, 'employeeid');
  if (fields.date !== today().add(ahead, 'day').format(DMY)) {
    refuse(400, 'The date is not the one that this list begins with');
  }
};

/**
 * Both the names that a form may have and their order; checkFields depends on the two.
 */
const fieldOrder =
  'academicyearid classid subjectid employeeid sectionids subject description meeting_url meeting_to_typeid groupid meeting_date meeting_time meeting_end_time meeting_to_date teacherid is_recurring_meeting additional_employeeid id'.split(
    ' ',
  );

const checkFields = (fields: StaffCall['fields']) => {
  const names = Object.keys(fields);
  // Filtering the full order by the names present gives the order they should have. "subject,
  // classid" is refused since the filter yields "classid, subject", and an unknown name is missing
  // from the filtered side, so the two differ as well.
  if (names.join() !== fieldOrder.filter(name => names.includes(name)).join()) {
    refuse(400, `The fields must be among ${fieldOrder.join(', ')}, in this order`);
  }
  const isNew = !('id' in fields);
  for (const name of ['academicyearid', 'employeeid', 'is_recurring_meeting']) {
    // "in" binds tighter than "!==", so this asks whether the field's presence differs from isNew.
    // A form without an id must have all three fields, and one with an id none of them.
    if (name in fields !== isNew) {
      refuse(400, `${name} belongs to new sessions, and only to them`);
    }
  }
  // A form with a class needs its subject and sections filled, while groupid may be empty. Without
  // a class these checks don't apply.
  if ('classid' in fields) {
    ['classid', 'subjectid', 'sectionids'].forEach(name => filled(fields, name));
    required(fields, 'groupid');
  }
};

/** What the school says of a session that it doesn't take. */
const lacks = (school: School, session: StaffSession, classid: unknown) => {
  // The order decides which message is given when several things are wrong: the first one wins.
  // Equal start and end times count as wrong too. A session without sections or subject passes the
  // two checks on the class, because some finds nothing in an empty list.
  const checks: [boolean, string][] = [
    [!session.to.isAfter(session.from), 'The session ends before it begins'],
    [session.from.isBefore(now()), 'The session would lie in the past'],
    [
      session.sectionids.some(id => String(sectionOf(school, id)?.classid) !== String(classid)),
      'A section does not belong to the class',
    ],
    [
      session.subjectid !== undefined &&
        !subjectsOf(school, classid).some(({id}) => id === session.subjectid),
      'The class does not have this subject',
    ],
    [
      session.employeeids.some(id => !colleagues(school).some(each => each.id === id)),
      'An employee is not known',
    ],
  ];
  return checks.find(([isWrong]) => isWrong)?.[1];
};

const sessionFrom = ({fields}: StaffCall): StaffSession => {
  const day = readDay(filled(fields, 'meeting_date'));
  // Seconds may be sent but are dropped: "09:30:45" becomes 9 hours and 30 minutes on the chosen
  // day.
  const at = (name: string) => {
    const [, hour, minute] =
      /^(\d\d):(\d\d)(:\d\d)?$/.exec(filled(fields, name)) ?? refuse(400, `${name} is no time`);
    return day.hour(Number(hour)).minute(Number(minute));
  };
  // The id 0 is replaced by the caller, with the stored id or a new one. additional_employeeid
  // counts only if teacherid is absent; an empty teacherid still takes precedence.
  return {
    id: 0,
    from: at('meeting_time'),
    to: at('meeting_end_time'),
    topic: filled(fields, 'subject'),
    text: filled(fields, 'description'),
    address: filled(fields, 'meeting_url'),
    subjectid: fields.subjectid ? Number(fields.subjectid) : undefined,
    sectionids: idsIn(fields.sectionids).map(Number),
    employeeids: idsIn(fields.teacherid ?? fields.additional_employeeid).map(Number),
  };
};

/** The days of a series, or the one day of a session. */
const daysOf = ({fields}: StaffCall, {from}: StaffSession) => {
  const last =
    Number(fields.is_recurring_meeting) === 1
      ? readDay(filled(fields, 'meeting_to_date'))
      : from.startOf('day');
  // Gives distances from the first day instead of dates, with the last day included: from the 3rd
  // to the 5th it is [0, 1, 2].
  return Array.from({length: last.diff(from.startOf('day'), 'day') + 1}, (_, place) => place);
};

export const staffSessions: Endpoints = {
  staff: {
    'POST api/employee/EconnectDetails': (call): StaffSessionsReply => {
      checkDay(call, 0);
      const {school} = call;
      return {
        ...done,
        data: {
          e_connect_teacher_array: sessionsOf(school)
            .filter(({from}) => from.isSame(now(), 'day'))
            .map(session => sessionRecord(school, session)),
        },
      };
    },
    'POST api/employee/UpcomingEconnectDetails': (call): UpcomingStaffSessionsReply => {
      checkDay(call, 1);
      const {school} = call;
      return {
        ...done,
        data: {
          upcoming_e_connect_teacher_array: staffSessionsOf(school)
            .filter(({from}) => from.isAfter(now().endOf('day')))
            .sort((one, next) => one.from.diff(next.from))
            .map(session => sessionRecord(school, session)),
        },
      };
    },
    'POST api/employee/Econectseen': ({school, fields}): Sent<typeof sessionReply> => {
      onlyFields(fields, 'employeeid', 'id');
      filled(fields, 'employeeid');
      const {id, from, to, refuses} = sessionIn(school, filled(fields, 'id'));
      // The session can be entered from its first to its last moment, both included.
      if (now().isBefore(from) || now().isAfter(to)) {
        return {success: 0, message: 'The session is not running'};
      }
      // An even id gets its success as the text "1" and an odd one as a number, so callers have to
      // accept both.
      return refuses === 'join'
        ? {success: 0, message: 'The session was locked by the office'}
        : {success: id % 2 ? 1 : '1', message: 'Successfully'};
    },
    'PUT api/employee/DeleteEconnect': ({school, query}): Sent<typeof sessionReply> => {
      onlyFields(query, 'id');
      const session = sessionIn(school, filled(query, 'id'));
      // This comes before splice, so a session that refuses deletion stays in the list.
      if (session.refuses === 'deletion') {
        return {code: 409, message: 'Parents have been invited already'};
      }
      const all = staffSessionsOf(school);
      all.splice(all.indexOf(session), 1);
      return {code: 200, message: 'Session Deleted Successfully'};
    },
    'POST api/employee/AddEconnect': (call): Sent<typeof sessionReply> => {
      const {school, fields} = call;
      checkFields(fields);
      const session = sessionFrom(call);
      const wrong = lacks(school, session, fields.classid);
      if (wrong) {
        return {code: 400, message: wrong};
      }
      const all = staffSessionsOf(school);
      if (fields.id !== undefined) {
        const stored = sessionIn(school, String(fields.id));
        // The object is changed in place and keeps its id, so the list needs no new entry.
        // sessionFrom names subjectid even when it is undefined, so an update without a subject
        // clears the old one. It doesn't set refuses, so that mark survives.
        Object.assign(stored, {...session, id: stored.id});
        return {code: '200', message: 'Session Updated Successfully'};
      }
      // 8200 is the floor, so an empty list begins with 8201. If the highest id is 8207, a series
      // of three days gets 8208, 8209 and 8210.
      const next = Math.max(...all.map(({id}) => id), 8200) + 1;
      const days = daysOf(call, session);
      // Each day of a series becomes a session of its own with the same times, and can later be
      // changed or deleted by itself.
      all.push(
        ...days.map(place => ({
          ...session,
          id: next + place,
          from: session.from.add(place, 'day'),
          to: session.to.add(place, 'day'),
        })),
      );
      return {code: 200, message: 'Session Created Successfully'};
    },
  },
};
