/*
 * Plans online sessions around the present moment and turns them into the records that the staff's
 * side reads. `staffSessionsOf` makes them from `samples`, and `runningSession` brings the class
 * that is running now into the same shape, so `sessionRecord` can take either. Sections are held
 * as ids until then and looked up in the roster, which also decides whether a class has the
 * subject.
 */
import type {Dayjs} from 'dayjs';

import type {StaffSessionRecord} from '../../src/contract/liveclasses';
import {DMY, now} from '../core/dates';
import {kept, type School} from '../core/schools';
import {runningClass} from './liveClasses';
import {colleagues, ownSectionId, sectionOf, subjectsOf} from './roster';

/** An online session that the sample teacher planned. */
export type StaffSession = {
  /**
   * 8100 is the running class, 8101 and up are the samples. `sessionRecord` also chooses its
   * formats by this number.
   */
  id: number;
  from: Dayjs;
  to: Dayjs;
  topic: string;
  text: string;
  address: string;
  /**
   * Missing if the session is for no section, as with a meeting of colleagues.
   */
  subjectid?: number;
  sectionids: number[];
  employeeids: number[];
  /** what the school refuses to do with it */
  refuses?: 'join' | 'deletion';
};

type Sample = {
  /** in minutes after somebody first asks, or in days, at ten o'clock */
  after?: number;
  /**
   * Wins over `after` if both are given. A 0 counts as not given, so a session of today needs
   * `after`.
   */
  days?: number;
  minutes?: number;
  topic: string;
  text: string;
  /** the last digits of the sections of her own class, "A" is 0 */
  sections: number[];
  /** places in the list of colleagues */
  staff?: number[];
  refuses?: StaffSession['refuses'];
};

/**
 * The place of a sample makes its id, so a new one belongs at the end: put in earlier, it would
 * change the ids and with them the formats of those behind it.
 */
const samples: Sample[] = [
  {
    after: -95,
    topic: 'Reading aloud in turns',
    text: 'Chapter four, from the arrival at the station to the letter.',
    sections: [1],
  },
  {
    after: -10,
    minutes: 180,
    topic: 'Open hour for questions',
    text: 'Whoever was ill last week may ask here. Please write your question into the chat before you speak, so that others who have the same one can listen.\nThe hour is recorded.',
    sections: [1, 2],
    staff: [4],
    refuses: 'join',
  },
  {
    after: 2,
    topic: 'Active and passive voice',
    text: 'Please have exercise 7 at hand. We turn ten headlines of the newspaper around and see what gets lost. At the end there is a short quiz, which does not count for the marks.',
    sections: [1],
  },
  {after: 120, topic: 'Debate: school uniforms', text: 'Two teams, one jury.', sections: [2]},
  {
    days: 1,
    topic: 'Writing a diary entry',
    text: 'We read one together, then everybody writes about yesterday.',
    sections: [0, 1],
  },
  {
    days: 1,
    topic: 'Annual Day: who does what',
    text: 'For all helpers.',
    sections: [],
    staff: [1, 3],
  },
  {
    days: 2,
    topic: 'Information for parents',
    text: 'With the class teacher of section B.',
    sections: [0],
    staff: [2],
    refuses: 'deletion',
  },
  {days: 4, topic: 'Unit test: revision', text: 'Bring your questions.', sections: [1]},
];

/** A class ends with its day: its end is a time without a date. */
const endOf = (from: Dayjs, minutes: number) => {
  // A start at 23:30 with 40 minutes would end at 00:10, which reads as earlier than the start. It
  // is cut to 23:59:59 of the same day.
  const [end, midnight] = [from.add(minutes, 'minute'), from.endOf('day')];
  return end.isAfter(midnight) ? midnight : end;
};

export const staffSessionsOf = kept((school: School): StaffSession[] => {
  // Without the seconds, so that the times of the records end in ":00".
  const opened = now().startOf('minute');
  // The last digit of a section id is its letter. Section 1081 gives 1080 here, and the digits 0
  // and 1 then lead to 1080 and 1081.
  const ownClass = Math.floor(ownSectionId(school) / 10) * 10;
  return samples.map(
    ({after = 0, days, minutes = 40, topic, text, sections, staff = [], refuses}, place) => {
      const from = days ? opened.add(days, 'day').hour(10).minute(0) : opened.add(after, 'minute');
      return {
        ...{id: 8101 + place, from, to: endOf(from, minutes), topic, text, refuses},
        address: `${school.record.domain}/live/class`,
        subjectid: sections.length ? school.teachers[0]!.subjectid : undefined,
        sectionids: sections.map(digit => ownClass + digit),
        employeeids: staff.map(at => colleagues(school)[at]!.id),
      };
    },
  );
});

/** The class of `student` that always runs is hers too. */
export const runningSession = (school: School): StaffSession => {
  // The length goes through `endOf` again, so this class too ends by midnight.
  const {from, to, topic, text} = runningClass();
  return {
    ...{id: 8100, from, to: endOf(from, to.diff(from, 'minute')), topic, text},
    address: `${school.record.domain}/live/class`,
    subjectid: school.teachers[0]!.subjectid,
    sectionids: [ownSectionId(school)],
    employeeids: [],
  };
};

/**
 * Looks at the class of the first section only. The name is empty if that class does not have the
 * subject.
 */
export const subjectNameOf = (school: School, {sectionids, subjectid}: StaffSession) =>
  subjectsOf(school, sectionOf(school, sectionids[0])?.classid).find(({id}) => id === subjectid)
    ?.name ?? '';

/** Lists of ids come with a blank after the comma or without it. */
export const sessionRecord = (school: School, session: StaffSession): StaffSessionRecord => {
  const {id, from, to, sectionids, employeeids} = session;
  // Each id has to be one of this school's sections, as the names are read below without a check.
  const sections = sectionids.map(each => sectionOf(school, each)!);
  // The id varies the form of the record. 8101 stays a number, with blanks after the commas and
  // times with seconds; 8100 becomes a text, without blanks, seconds or photo.
  const comma = id % 2 ? ', ' : ',';
  const time = id % 3 ? 'HH:mm:ss' : 'HH:mm';
  const me = school.teachers[0]!;
  // The class name comes from the first section alone, so all sections of a session must belong to
  // one class. Sections A and B give that name followed by "-A, B".
  return {
    id: id % 2 ? id : String(id),
    subject_name: subjectNameOf(school, session),
    subject: session.topic,
    description: session.text,
    meeting_date: from.format(DMY),
    meeting_time: from.format(time),
    meeting_end_time: to.format(time),
    meeting_url: session.address,
    classid: sections[0]?.classid ?? '',
    classsectionname: sections.length
      ? `${sections[0]!.classname}-${sections.map(({name}) => name).join(', ')}`
      : '-',
    sectionids: sectionids.join(comma),
    employeeids: employeeids.join(comma),
    employee_name:
      employeeids
        .map(each => colleagues(school).find(colleague => colleague.id === each)?.name)
        .join(', ') || '-',
    employee_image: id % 4 ? me.photo : '',
    created_by: me.name,
  };
};
