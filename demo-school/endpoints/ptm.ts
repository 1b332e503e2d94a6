/*
 * Keeps one list of meetings between teachers and families for the whole school and the talks held
 * in each. Staff list the meetings of a day, add new ones, look at the class of a meeting and
 * record what was said. The handlers change the list from meetingsOfSchool in place. A talk
 * recorded for a pupil who is also a student of the app is one object shared with meetingsOf, so
 * both sides see later edits.
 */
import type {Sent} from '../../src/contract/kinds';
import type {
  ptmListReply,
  ptmStudentsReply,
  PtmStudentRecord,
  StudentPtmRecord,
} from '../../src/contract/meetings';
import {daysAgo, DMY, readDay} from '../core/dates';
import {checkEmployee} from '../core/decisions';
import {done, filled, onlyFields, required, type Endpoints} from '../core/endpoints';
import {refuse} from '../core/request';
import {kept, type School} from '../core/schools';
import {ownSectionId, pupilsOf, sectionOf, studentOf, taughtSections} from '../data/roster';
import {meetingsOf} from './progress';

type Meeting = {
  /**
   * Counts up from 900 by position in the list.
   */
  id: number;
  /**
   * Kept as text in the DMY format, so days are compared as strings and both sides must be
   * formatted alike.
   */
  day: string;
  /**
   * Sent to the app as ptmvenue, and filled from that field when a meeting is added.
   */
  about: string;
  sectionid: number;
  /** what was said, by the pupil's id */
  talks: Map<number, StudentPtmRecord>;
};

/**
 * The ids are the texts 1 to 3, and UpdateStudentPTMDetails accepts no others.
 */
const attendees = ['Father', 'Mother', 'Guardian'].map((name, place) => ({
  ...{id: String(place + 1), name},
}));

/** days ahead of today, place among the teacher's sections, what it is about; tomorrow has none */
const samples = [
  [0, 0, 'Half-yearly results. Please bring the report card, signed by both parents.'],
  [0, 1, 'Half-yearly results'],
  [
    0,
    2,
    'Preparation for the annual examination, with the teachers of all subjects. The meeting begins in the assembly hall; afterwards each family has ten minutes in the classroom.',
  ],
  [-3, 0, 'Progress in reading and writing'],
  [-3, 3, 'Choice of subjects for the next year'],
  [-10, 1, 'Homework and study habits'],
  [5, 0, 'Planning of the class excursion'],
] as const;

const said = [
  ['Reads fluently and takes part in every discussion.', 'We are glad about the progress.'],
  [
    'Has made good progress since the summer, above all in writing. Spelling needs a little practice each day, best with a short dictation from the textbook.',
    'We will practise together in the evenings.',
  ],
  ['Should ask more questions in class.', 'She tells us much about school.'],
] as const;

const meetingsOfSchool = kept((school: School): Meeting[] => {
  // The teacher's own section is sorted to the front, so place 0 in the samples means that one;
  // the others keep their order. The samples use places 0 to 3, so at least four sections are
  // needed.
  const own = ownSectionId(school);
  const sections = taughtSections(school)
    .map(({id}) => id)
    .sort((one, next) => Number(next === own) - Number(one === own));
  return samples.map(([ahead, place, about], index) => {
    const sectionid = sections[place]!;
    // Past meetings have talks for all seats but 0, 9, 18 and so on; those of today only for seats
    // 4, 13, 22 and so on. Pupils found by studentOf are left out, since a talk made here would
    // not be in their own list. The second seat counts anew after the filter and alternates father
    // and mother.
    const talks = pupilsOf(school, sectionid)
      .filter((pupil, seat) => !studentOf(school, pupil) && (ahead < 0 ? seat % 9 : seat % 9 === 4))
      .map(({studentid}, seat): [number, StudentPtmRecord] => {
        const [teacher_remark, parent_remark] = said[seat % said.length]!;
        const ptmattendby = (seat % 2) + 1;
        return [studentid, {teacher_remark, parent_remark, recommendation: '', ptmattendby}];
      });
    // The sign is turned because daysAgo counts backwards: -3 becomes three days ago and 5 five
    // days ahead. Meetings still to come start without talks.
    return {
      ...{id: 900 + index, about, sectionid},
      day: daysAgo(-ahead).format(DMY),
      talks: ahead > 0 ? new Map() : new Map(talks),
    };
  });
});

const meetingOf = (school: School, id: string) =>
  meetingsOfSchool(school).find(each => String(each.id) === id) ??
  refuse(404, 'There is no such meeting');

export const ptm: Endpoints = {
  staff: {
    'POST api/employee/PTM': ({school, employee, fields}): Sent<typeof ptmListReply> => {
      onlyFields(fields, 'classid', 'date', 'employeeid');
      checkEmployee(employee, fields);
      // Reading the date and formatting it again gives the exact text form that the meetings hold.
      const day = readDay(filled(fields, 'date')).format(DMY);
      // The place counts within the chosen day, so the second meeting of a day is the one without
      // a picture.
      const ptmlist = meetingsOfSchool(school)
        .filter(meeting => meeting.day === day)
        .map(({id, about, sectionid}, place) => ({
          ...{id, ptmdate: day, ptmvenue: about},
          sectionid: String(sectionid),
          classsection: sectionOf(school, sectionid)!.fullname,
          employeename: employee.name,
          imagefilepath: place === 1 ? '' : employee.photo,
        }));
      return {...done, data: {ptmlist}};
    },
    'POST api/employee/AddPTM': ({school, employee, fields}) => {
      onlyFields(fields, 'sectionid', 'ptmdate', 'ptmvenue', 'employeeid', 'ptmby', 'id');
      const section = sectionOf(school, filled(fields, 'sectionid'));
      checkEmployee(employee, fields);
      const day = readDay(filled(fields, 'ptmdate')).format(DMY);
      const meetings = meetingsOfSchool(school);
      // The seven samples take 900 to 906, so the first new meeting gets 907. This stays unique as
      // long as no meeting is removed. An unknown section is refused while the object is being
      // built, before anything is added.
      meetings.push({
        ...{id: 900 + meetings.length, day, about: filled(fields, 'ptmvenue')},
        sectionid: section?.id ?? refuse(404, 'There is no such class'),
        talks: new Map(),
      });
      return done;
    },
    'POST api/employee/PTMStudentDetails': ({school, fields}): Sent<typeof ptmStudentsReply> => {
      onlyFields(fields, 'ptmid');
      const {sectionid, talks} = meetingOf(school, filled(fields, 'ptmid'));
      // A recorded talk wins over the seat; without one, seats 12, 27, 42 and so on are excused
      // and the rest pending. The talk's fields are missing altogether where there is no talk.
      const student_array = pupilsOf(school, sectionid).map((pupil, seat): PtmStudentRecord => {
        const talk = talks.get(pupil.studentid);
        const {studentid, name, enrollmentno, photo} = pupil;
        return {
          ...{studentid, name, enrollmentno, imageurl: photo},
          status: talk ? 'Completed' : seat % 15 === 12 ? 'Excused' : 'Pending',
          ...(talk && {
            teacher_remarks: talk.teacher_remark,
            parent_remarks: talk.parent_remark,
            recommendation: talk.recommendation,
            attendedby: talk.ptmattendby,
          }),
        };
      });
      return {...done, data: {student_array, ptmattendbylist: attendees}};
    },
    'POST api/employee/UpdateStudentPTMDetails': ({school, fields}) => {
      // One list of names both limits the accepted fields and copies them into the talk, so the
      // two cannot drift apart.
      const texts = ['teacher_remark', 'parent_remark', 'recommendation'] as const;
      onlyFields(fields, 'ptmid', 'studentid', 'ptmattendby', ...texts);
      const {sectionid, talks} = meetingOf(school, filled(fields, 'ptmid'));
      const id = filled(fields, 'studentid');
      const pupil =
        pupilsOf(school, sectionid).find(({studentid}) => String(studentid) === id) ??
        refuse(404, 'This student is in another class');
      const ptmattendby = filled(fields, 'ptmattendby');
      if (!attendees.some(attendee => attendee.id === ptmattendby)) {
        refuse(400, 'Nobody of this family');
      }
      // The first save creates the talk and puts it on both lists; later saves find it again and
      // add no second entry.
      const talk = talks.get(pupil.studentid) ?? {};
      if (!talks.has(pupil.studentid)) {
        talks.set(pupil.studentid, talk);
        const student = studentOf(school, pupil);
        // the student reads the same record
        if (student) {
          meetingsOf(student).unshift(talk);
        }
      }
      // Changes the object in place. Replacing it with a new one would leave the student's list
      // with the old text.
      Object.assign(talk, {
        ptmattendby,
        ...Object.fromEntries(texts.map(name => [name, required(fields, name)])),
      });
      return done;
    },
  },
};
