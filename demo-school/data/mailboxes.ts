/*
 * Builds and changes the mailboxes of students, of the sample teacher and of the school's office.
 * Each box is filled from samples when it is made and then lives on through `kept`, so later mails
 * land in the same object. Student and office boxes share one record shape and the helpers
 * addReceived and addSent; the teacher's box wraps each mail together with its pupil and stores
 * files as JSON text. New mails go on top and take their id from the box's nextId, which only
 * grows.
 */
import type {MailRecord, OldCommunication} from '../../src/contract/messages';
import {daysAgo, DMY, now} from '../core/dates';
import {attachment} from '../core/files';
import {kept, type School, type Student, type Teacher} from '../core/schools';
import {asHtml, firstName} from '../core/text';
import {received, sent, type SampleMail} from './mails';
import {ownSectionId, pupilsOf, studentOf, type Pupil} from './roster';
import {bySchool, byTeacher, toSchool, toTeacher, type StaffSample} from './staffMails';

/** Somebody's mails, newest first. */
export type MailBox = {inbox: MailRecord[]; outbox: MailRecord[]; nextId: number};

/** Whoever writes a mail or gets one. */
type Person = {name: string; photo: string};

/**
 * A missing picture becomes empty text, because Person demands a string.
 */
export const familyOf = ({studentname, studentimage}: Student): Person => ({
  name: studentname,
  photo: studentimage ?? '',
});

const dayOf = (days: number) => daysAgo(days).format(DMY);

// A student's mailbox

const mailOf = (student: Student, teacher: Teacher, sample: SampleMail, id: number): MailRecord => {
  // Used for the message and the thread, but not for the subject, where "{child}" would stay as it
  // is.
  const own = (text: string) => text.replaceAll('{child}', firstName(student.studentname));
  // The teacher is the `employeename` in both directions. Whether the sample has a status decides
  // the direction: with one, the mail comes from the teacher; without one, it comes from the
  // student and carries neither status nor no_reply.
  return {
    id,
    communicationstudentid: id + 40000,
    subject: sample.subject,
    message: own(sample.text),
    message_html: asHtml(own(sample.text)),
    date: dayOf(sample.days),
    employeename: teacher.name,
    employeename_img_path: teacher.photo,
    image_array: (sample.files ?? []).map(attachment),
    old_communications: (sample.thread ?? []).map(([who, days, text]) => ({
      from: who === 'teacher' ? teacher.name : student.studentname,
      date: dayOf(days),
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

export const mailBoxOf = kept((student: Student, school: School): MailBox => {
  // Each student owns a block of a thousand ids. For profile 7 the inbox counts down from 7099,
  // the outbox from 7059, and new mails start at 7100. More than 40 received samples would run
  // into the ids of the outbox, and more than 900 new mails into the next student's block.
  const first = student.studentprofileid * 1000;
  // Ids fall as the index grows, so samples listed newest first give the newest mail the highest
  // id.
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
  // The first one is the newest and gets the highest id: with nextId 7100 and a count of 3, the
  // ids are 7102, 7101, 7100. Indexes 0 to 7 are dated today, 8 to 15 yesterday.
  const arrived = Array.from({length: count}, (_, index): MailRecord => {
    const sample = received[index % received.length]!;
    // The status makes mailOf treat the teacher as the sender. Thread and noReply of the sample
    // are left out, so these mails start no thread and can be answered.
    const mail: SampleMail = {
      ...{subject: subject ?? sample.subject, text: message ?? sample.text, files: sample.files},
      ...{from: sample.from, days: Math.floor(index / 8), status: 'Un-Read'},
    };
    return mailOf(student, school.teachers[mail.from]!, mail, box.nextId + count - 1 - index);
  });
  // Moves on only after the ids above have been worked out from the old value.
  box.nextId += count;
  box.inbox = [...arrived, ...box.inbox];
};

/** Puts a mail of today on top, in the shape that students and the school's office see. */
const addMail = (box: MailBox, list: 'inbox' | 'outbox', mail: MailRecord) => {
  const id = box.nextId++;
  // `mail` is spread last, so its own thread replaces the empty one set here.
  const record = {
    id,
    communicationstudentid: id + 40000,
    date: dayOf(0),
    old_communications: [],
    ...mail,
  };
  box[list].unshift(record);
  // The very object that lies in the box, not a copy: schoolBoxOf changes its date afterwards, and
  // the office finds the writer by it.
  return record;
};

/** What somebody writes: the text as typed and the files as the school keeps them. */
export type Letter = {
  subject: string;
  text: string;
  /**
   * Only the list form of the files; the JSON text of the staff's mails is excluded.
   */
  files: NonNullable<Exclude<MailRecord['image_array'], string>>;
  thread?: OldCommunication[];
};

const contentOf = ({subject, text, files, thread = []}: Letter): MailRecord => ({
  subject,
  message: text,
  message_html: asHtml(text),
  image_array: files,
  old_communications: thread,
});

const addReceived = (box: MailBox, writer: Person, letter: Letter) =>
  addMail(box, 'inbox', {
    ...contentOf(letter),
    status: 'Un-Read',
    no_reply: false,
    employeename: writer.name,
    employeename_img_path: writer.photo,
    from: writer.name,
    from_img_path: writer.photo,
  });

/** Puts a mail on top of the sent ones. */
export const addSent = (box: MailBox, writer: Person, to: Person, letter: Letter) =>
  addMail(box, 'outbox', {
    ...contentOf(letter),
    employeename: to.name,
    employeename_img_path: to.photo,
    from: writer.name,
    from_img_path: writer.photo,
  });

/** Reaches the pupil who signs in as this one; all others exist for the staff only. */
export const writeToPupil = (
  school: School,
  pupil: Pick<Pupil, 'studentid'>,
  writer: Person,
  letter: Letter,
) => {
  // For a pupil without a student nothing is stored, and the caller isn't told.
  const student = studentOf(school, pupil);
  if (student) {
    addReceived(mailBoxOf(student, school), writer, letter);
  }
};

// The sample teacher's mailbox

/** Her pupils, as the people who write to her: `student` is the eighth. */
const writersOf = (school: School) => {
  const pupils = pupilsOf(school, ownSectionId(school));
  // Ten others are taken and the eighth is exchanged for the pupil who signs in, or stays if there
  // is none. `with` throws a RangeError when the section has fewer than eight others.
  const others = pupils.filter(pupil => !studentOf(school, pupil)).slice(0, 10);
  const [own = others[7]!] = pupils.filter(pupil => studentOf(school, pupil));
  return others.with(7, own);
};

/** A mail in the staff's shape, with its files as JSON text, and the pupil whose family is on the other side. */
type StaffMail = {mail: MailRecord; pupil?: Pick<Pupil, 'studentid'>};
type StaffBox = {inbox: StaffMail[]; outbox: StaffMail[]; nextId: number};

/**
 * "unreadable" yields JSON that breaks off, on which JSON.parse throws. Without files the result
 * stays undefined, while an empty list becomes "[]".
 */
const jsonOf = (files: StaffSample['files']) =>
  files === 'unreadable' ? '[{"filename": "scan' : files && JSON.stringify(files.map(attachment));

/**
 * All three ids come from one number: 899 gives 899, 70899 and 40899. The status set here is a
 * default that sampleForStaff overrides for received samples.
 */
const staffMailOf = (id: number, me: Person, other: Person, isReceived: boolean): MailRecord => ({
  communicationid: id,
  communicationteacherid: id + 70000,
  communicationstudentid: id + 40000,
  employeename: isReceived ? me.name : other.name,
  from: isReceived ? other.name : me.name,
  from_img_path: isReceived ? other.photo : me.photo,
  ...(isReceived ? {status: 'Un-Read', no_reply: false} : {from_image: other.photo}),
});

/**
 * Today's mails count back from the present moment, so none lies in the future; older ones count
 * back from the hour of 17.
 */
const staffTime = (days: number, minutes = 0) =>
  (days ? daysAgo(days).hour(17) : now()).subtract(minutes, 'minute');

const sampleForStaff = (
  school: School,
  sample: StaffSample,
  id: number,
  isReceived: boolean,
): StaffMail => {
  // `from` is a place among the ten writers, so it has to lie between 0 and 9.
  const pupil = writersOf(school)[sample.from]!;
  const at = staffTime(sample.days, id % 50);
  return {
    pupil,
    mail: {
      ...staffMailOf(id, school.teachers[0]!, pupil, isReceived),
      subject: sample.subject,
      message: sample.text && asHtml(sample.text.replaceAll('{child}', firstName(pupil.name))),
      date: at.format(DMY),
      creationdatetime: at.format('YYYY-MM-DD HH:mm:ss.0'),
      image_array: jsonOf(sample.files),
      ...(isReceived && {status: sample.status, no_reply: sample.noReply ?? false}),
    },
  };
};

export const staffBoxOf = kept((school: School): StaffBox => {
  const records = (samples: StaffSample[], from: number, isReceived: boolean) =>
    samples.map((sample, index) => sampleForStaff(school, sample, from - index, isReceived));
  // The two ranges lie 50 apart, so the inbox has room for 50 samples before its ids meet those of
  // the outbox.
  return {
    inbox: records(toTeacher, 899, true),
    outbox: records(byTeacher, 849, false),
    nextId: 900,
  };
});

const addForStaff = (
  school: School,
  list: 'inbox' | 'outbox',
  other: Person,
  {subject, text, files}: Letter,
  pupil?: Pick<Pupil, 'studentid'>,
) => {
  const box = staffBoxOf(school);
  // Read once, so that both date fields agree even around midnight.
  const at = now();
  box[list].unshift({
    pupil,
    mail: {
      ...staffMailOf(box.nextId++, school.teachers[0]!, other, list === 'inbox'),
      subject,
      message: asHtml(text),
      date: at.format(DMY),
      creationdatetime: at.format('YYYY-MM-DD HH:mm:ss.0'),
      image_array: JSON.stringify(files),
    },
  });
};

export const writeToTeacher = (
  school: School,
  writer: Person,
  letter: Letter,
  pupil?: Pick<Pupil, 'studentid'>,
) => addForStaff(school, 'inbox', writer, letter, pupil);

export const addSentByTeacher = (school: School, to: Person, letter: Letter) =>
  addForStaff(school, 'outbox', to, letter);

// The mailbox of the school, which its office reads

type SchoolBox = MailBox & {writers: WeakMap<MailRecord, Pick<Pupil, 'studentid'>>};

export const officeOf = ({facts, record}: School): Person => ({
  name: facts.name,
  photo: record.schoollogoimageuniversalurl ?? '',
});

export const schoolBoxOf = kept((school: School): SchoolBox => {
  // The writers hang on the record objects themselves. A copied record would no longer lead to its
  // pupil.
  const box: SchoolBox = {inbox: [], outbox: [], nextId: 500, writers: new WeakMap()};
  const office = officeOf(school);
  const fill = (samples: StaffSample[], list: 'inbox' | 'outbox') =>
    samples.toReversed().forEach(({thread = [], files = [], ...sample}) => {
      const pupil = writersOf(school)[sample.from]!;
      const own = (text = '') => text.replaceAll('{child}', firstName(pupil.name));
      const letter: Letter = {
        subject: sample.subject,
        text: own(sample.text),
        files: files === 'unreadable' ? [] : files.map(attachment),
        thread: thread.map(([who, days, text]) => ({
          from: who === 'office' ? office.name : pupil.name,
          date: dayOf(days),
          message: asHtml(own(text)),
        })),
      };
      const mail =
        list === 'inbox' ? addReceived(box, pupil, letter) : addSent(box, office, pupil, letter);
      // addMail has dated the mail today; the sample's own day replaces that.
      Object.assign(mail, {date: dayOf(sample.days)});
      if (list === 'inbox') {
        Object.assign(mail, {status: sample.status, no_reply: sample.noReply ?? false});
        box.writers.set(mail, pupil);
      }
    });
  fill(toSchool, 'inbox');
  fill(bySchool, 'outbox');
  return box;
});

export const writeToSchool = (school: School, student: Student, letter: Letter) => {
  const box = schoolBoxOf(school);
  box.writers.set(addReceived(box, familyOf(student), letter), student);
};

/** New mails from families, for the sample teacher and for the school's office. */
export const receiveStaffMails = (school: School, {count = 1, subject, message}: NewMails) => {
  const writers = writersOf(school);
  const office = schoolBoxOf(school);
  // Counts down because each mail goes on top: index 0 is added last and ends up first in both
  // boxes. After the tenth writer the first one follows again.
  for (let index = count - 1; index >= 0; index--) {
    const pupil = writers[index % writers.length]!;
    const sample = toTeacher[index % toTeacher.length]!;
    const letter = {
      subject: subject ?? sample.subject,
      text: message ?? (sample.text ?? '').replaceAll('{child}', firstName(pupil.name)),
      files: [],
    };
    writeToTeacher(school, pupil, letter, pupil);
    office.writers.set(addReceived(office, pupil, letter), pupil);
  }
};

/** Where a family's mail goes: to the sample teacher, or to the office where it names no teacher. */
export const writeFromFamily = (
  school: School,
  student: Student,
  teacher: Teacher | undefined,
  letter: Letter,
) => {
  if (!teacher) {
    writeToSchool(school, student, letter);
  } else if (teacher === school.teachers[0]) {
    writeToTeacher(school, familyOf(student), letter, student);
  }
};
