/*
 * Lists a pupil's live classes and runs the discussions with their comments. Whether a class is
 * past, running or to come is worked out against the clock at each request, so the same lesson
 * moves from list to list as time passes. Discussion threads are held per school and grow in
 * place. A comment whose time still lies ahead stays hidden until then, which is how a classmate's
 * answer, stored together with the pupil's comment, seems to arrive later.
 */
import type {Dayjs} from 'dayjs';

import type {ApiReply} from '../../src/contract/common';
import type {Sent} from '../../src/contract/kinds';
import type {
  DiscussionCommentRecord,
  DiscussionCommentsReply,
  DiscussionsReply,
  liveClassesReply,
  liveClassRecord,
  upcomingClassesReply,
} from '../../src/contract/liveclasses';
import {daysAgo, DMY, now, today} from '../core/dates';
import {
  done,
  filled,
  formFiles,
  required,
  type Endpoints,
  type StudentCall,
} from '../core/endpoints';
import {attachment, fileAt, keepUpload} from '../core/files';
import {Page} from '../core/replies';
import {refuse} from '../core/request';
import {kept, type School} from '../core/schools';
import {answers, remarks, topics} from '../data/discussions';
import {comingClasses, pastClasses, runningClass, todaysClasses} from '../data/liveClasses';
import {staffSessionsOf, subjectNameOf} from '../data/staffSessions';

/**
 * The times stand beside the record because the record has them only as formatted text, which
 * can't be compared.
 */
type Lesson = {from: Dayjs; to: Dayjs; record: Sent<typeof liveClassRecord>};

/**
 * `place` varies the samples: odd places give the start without seconds, and place 3 has no
 * teacher's name. `way` decides how to join: 'number' fills in number, passcode and address,
 * 'nothing' leaves all three empty, and any other value gives the address alone, which leads to
 * the page served at `live/class`.
 */
const lessonOf = (
  school: School,
  from: Dayjs,
  to: Dayjs,
  {teacher, topic, text, way = 'number'}: (typeof comingClasses)[number],
  place: number,
): Lesson => {
  const {name, subject} = school.teachers[teacher]!;
  return {
    from,
    to,
    record: {
      subjectName: subject,
      subject: topic,
      description: text,
      meeting_date: from.format(DMY),
      meeting_start_time: from.format(place % 2 ? 'HH:mm' : 'HH:mm:ss'),
      employeename: place === 3 ? '' : name,
      zoom_meeting_number: way === 'number' ? `812 4450 ${1000 + place}` : '',
      zoom_meeting_passcode: way === 'number' ? 'class24' : '',
      meeting_url: way === 'nothing' ? '' : `${school.record.domain}/live/class`,
    },
  };
};

/** Today's classes are counted from the moment when somebody first asks. */
const todays = kept((school: School) => {
  // Has to be remembered: counted anew on each request, a class that starts 10 minutes later would
  // never begin. Opened at 09:17:40, the base is 09:17:00 and that class starts at 09:27.
  const opened = now().startOf('minute');
  return todaysClasses.map((lesson, place) => {
    const from = opened.add(lesson.after, 'minute');
    return lessonOf(school, from, from.add(lesson.minutes, 'minute'), lesson, place);
  });
});

const classesOf = (school: School) => {
  // Asked for on each request, unlike today's other classes, whose times are fixed once.
  const {from, to, ...running} = runningClass();
  return [lessonOf(school, from, to, running, 5), ...todays(school)];
};

/** What the sample teacher planned for the student's section. */
const plannedFor = ({school, student}: StudentCall): Lesson[] =>
  staffSessionsOf(school)
    .filter(({sectionids}) => sectionids.includes(Number(student.sectionid)))
    .map(session => ({
      from: session.from,
      to: session.to,
      record: {
        subjectName: subjectNameOf(school, session),
        subject: session.topic,
        description: session.text,
        meeting_date: session.from.format(DMY),
        meeting_start_time: session.from.format('HH:mm:ss'),
        employeename: school.teachers[0]!.name,
        meeting_url: session.address,
      },
    }));

/**
 * The start belongs to the class and the end does not: from 10:00 to 10:40 the flag is 'true' at
 * 10:00 and 'false' at 10:40. It is sent as text, not as a boolean.
 */
const shown = ({record, from, to}: Lesson): Sent<typeof liveClassRecord> => ({
  ...record,
  is_start_meeting: String(!now().isBefore(from) && now().isBefore(to)),
});

/**
 * Works through its refusal; callers ignore the value it returns.
 */
const checkToday = ({query}: StudentCall) =>
  filled(query, 'meeting_date') === today().format(DMY) ||
  refuse(400, 'The meeting_date must be today’s, as DD-MM-YYYY');

/**
 * `at` decides when the comment becomes visible and is taken off before sending.
 */
type Comment = DiscussionCommentRecord & {at: Dayjs};

/**
 * Without a student the profile id and the picture are empty strings, and the caller may then put
 * in a teacher's picture.
 */
const comment = (at: Dayjs, text: string, student?: StudentCall['student']): Comment => ({
  at,
  studentprofileid: student?.studentprofileid ?? '',
  comment: text,
  created_on: at.format('D-M-YYYY HH:mm'),
  student_image_file_universalurl: student?.studentimage ?? '',
  attachment: '',
});

const pupilsOf = ({accounts}: School) => accounts.flatMap(({students}) => students);

/**
 * The first topic is 71. The list, the threads and the lookup of a title all derive ids here, so
 * they agree as long as `topics` keeps its order.
 */
const idOf = (place: number) => 71 + place;

/** The comments of each topic, oldest first. */
const threadsOf = kept((school: School) => {
  const pupils = pupilsOf(school);
  return new Map(
    topics.map(({days, time, comments, teacher}, place) => {
      const [hour = 0, minute = 0] = time.split(':').map(Number);
      // A topic with more than 100 comments opens 40 days back whatever its own `days` says, which
      // gives the thread a longer span.
      const opened = daysAgo(comments > 100 ? 40 : days)
        .hour(hour)
        .minute(minute);
      // Dividing by one more than the count keeps the last comment before now: 3 comments over 8
      // hours fall at 2, 4 and 6 hours. If the topic opens later today, the step is 0 and the
      // comments all wait for the opening time.
      const step = Math.max(now().diff(opened), 0) / (comments + 1);
      const thread = Array.from({length: comments}, (_, index) => {
        const at = opened.add(step * (index + 1), 'ms');
        // In each run of nine comments the last is the teacher's and the fifth carries a picture:
        // indexes 8 and 17, and 4 and 13.
        const isTeacher = index % 9 === 8;
        const written = comment(
          at,
          remarks[index % remarks.length]!,
          isTeacher ? undefined : pupils[(index * 3) % pupils.length],
        );
        if (isTeacher) {
          written.student_image_file_universalurl = school.teachers[teacher]!.photo;
        }
        return index % 9 === 4 ? {...written, attachment: attachment('science-fair.png')} : written;
      });
      // The key is text because the id is looked up as it comes from the request.
      return [String(idOf(place)), thread] as const;
    }),
  );
});

const threadOf = (school: School, id: string) =>
  threadsOf(school).get(id) ?? refuse(404, 'There is no such discussion');

/** A classmate answers some seconds later. */
const answerTo = ({school, student}: StudentCall, thread: Comment[]) => {
  // The pupil who wrote is left out, so nobody answers their own comment. The length of the thread
  // picks both text and classmate, so they change as it grows. If there is no other pupil, the
  // remainder is NaN, the lookup finds nothing and the comment carries no pupil.
  const others = pupilsOf(school).filter(each => each !== student);
  const text = answers[thread.length % answers.length]!;
  return comment(now().add(5, 'second'), text, others[thread.length % others.length]);
};

export const liveclasses: Endpoints = {
  open: {
    'GET live/class': ({school}) =>
      new Page(
        `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Live class</title>` +
          `<body style="margin:0;display:grid;place-items:center;min-height:100vh;font:18px/1.5 sans-serif;color:#fff;background:#164173;text-align:center">` +
          `<div><h1>You are in the class</h1><p>${school.facts.name}</p></div></body></html>`,
      ),
  },
  student: {
    'GET api/mobile/studentLiveClassesDashboard': (call): Sent<typeof liveClassesReply> => {
      checkToday(call);
      const planned = plannedFor(call).filter(({from}) => from.isSame(now(), 'day'));
      const lessons = [...classesOf(call.school), ...planned];
      // With four past classes the first was 4 days ago and the last yesterday, so none of them
      // falls on today. The hours run from 9 to 12.
      const before = pastClasses.map((lesson, place) => {
        const from = daysAgo(pastClasses.length - place).hour(9 + (place % 4));
        return lessonOf(call.school, from, from.add(40, 'minute'), lesson, place);
      });
      // Every lesson falls into exactly one of these unless the clock passes its end between the
      // two lines; `left` is then split by its start, with the same limits as `is_start_meeting`.
      const over = lessons.filter(({to}) => !now().isBefore(to));
      const left = lessons.filter(({to}) => now().isBefore(to));
      return {
        ...done,
        data: {
          student_live_classes: {
            live_classes: left.filter(({from}) => !now().isBefore(from)).map(shown),
            upcomming_live_classes: left.filter(({from}) => now().isBefore(from)).map(shown),
            past_live_classes: [...before, ...over].map(shown),
          },
        },
      };
    },
    'GET api/mobile/upcomingLiveClassesDashboard': (call): Sent<typeof upcomingClassesReply> => {
      checkToday(call);
      // The first sample is tomorrow at 10, the next a day later, and so on.
      const coming = comingClasses.map((lesson, place) => {
        const from = daysAgo(-1 - place).hour(10);
        return lessonOf(call.school, from, from.add(40, 'minute'), lesson, place);
      });
      // Planned classes of today are left to the dashboard above, so a class doesn't show up in
      // both replies.
      const planned = plannedFor(call).filter(({from}) => from.isAfter(now().endOf('day')));
      const all = [...coming, ...planned].sort((one, next) => one.from.diff(next.from));
      return {...done, data: {upcomming_live_classes: all.map(shown)}};
    },
    'GET api/mobile/StudentDiscussionList': ({school}): DiscussionsReply => {
      // Odd places send the id as text and the date without leading zeros, even ones the id as a
      // number. Readers have to cope with both, and lookups here compare ids as text.
      const list = topics.map(({teacher, days, time, title, text, file}, place) => {
        const author = school.teachers[teacher]!;
        return {
          id: place % 2 ? String(idOf(place)) : idOf(place),
          topic_title: title,
          content: text,
          attachment_path: file ? fileAt(file) : '',
          created_on: `${daysAgo(days).format(place % 2 ? 'D-M-YYYY' : DMY)} ${time}`,
          created_by_name: author.name,
          created_by_image: place === 2 ? '' : author.photo,
        };
      });
      return {...done, data: {discussion_list_mobile: list, discussion_list: list}};
    },
    'GET api/mobile/StudentDiscussionCommentList': ({school, query}): DiscussionCommentsReply => {
      const id = filled(query, 'discussionid');
      // An unknown id gives no title at first, but `threadOf` then refuses the whole request with
      // 404.
      return {
        ...done,
        data: {
          discussion_object: {
            topic_title: topics.find((_, place) => String(idOf(place)) === id)?.title,
          },
          comment_array: threadOf(school, id)
            .filter(({at}) => !at.isAfter(now()))
            .map(({at: _, ...record}) => record),
        },
      };
    },
    'POST api/mobile/StudentSaveDiscussionComment': (call): ApiReply => {
      const {school, student, fields} = call;
      // Checked only for being there; the comment is written in the name of the call's own
      // student.
      filled(fields, 'studentprofileid');
      const thread = threadOf(school, filled(fields, 'discussionid'));
      const text = required(fields, 'comment');
      const [file] = formFiles(call, ['studentprofileid', 'discussionid', 'comment', 'file']);
      // Without an upload, the field itself has to hold the text "null".
      if (!file && required(fields, 'file') !== 'null') {
        refuse(400, 'A comment without a file says "null"');
      }
      const written = comment(now(), text, student);
      thread.push(file ? {...written, attachment: keepUpload(school, file)} : written);
      // Has to follow the pupil's own push: the answer is chosen by the thread's new length, and
      // its time, 5 seconds ahead, belongs after the pupil's comment.
      thread.push(answerTo(call, thread));
      return {message: 'Successfully Saved'};
    },
  },
};
