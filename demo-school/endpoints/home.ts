/*
 * Answers what the app's home screen asks for: the pupil's record, alerts, counts, contacts,
 * reports and notifications. Alerts are worked out anew for the current time and the dues, whereas
 * notifications come from sample lists through a kept function. Pupils and staff share the
 * notification endpoints, and the ids given out in the history are the ones that marking as seen
 * looks up. Handlers check the query first and then build a reply on top of the common success
 * fields.
 */
import type {ApiReply} from '../../src/contract/common';
import type {
  DashboardAlert,
  DashboardAlerts,
  DashboardCounts,
  dashboardDataReply,
  NotificationItem,
  NotificationReply,
  OtherReportReply,
  ParentDeskRecord,
  SchoolLocation,
  SocialConnectReply,
} from '../../src/contract/home';
import type {Sent} from '../../src/contract/kinds';
import {daysAgo, DMY, now} from '../core/dates';
import {done, filled, required, type Endpoints} from '../core/endpoints';
import {fileAt} from '../core/files';
import {dueToday, ledgersOf} from '../core/ledger';
import {refuse} from '../core/request';
import {kept, type School, type Student, type Teacher} from '../core/schools';
import {runningClass} from '../data/liveClasses';
import {notifications, otherReports, staffNotifications} from '../data/notifications';
import {studentRecord} from './signin';

/**
 * Ids count up from firstId, and each notice is set 17 minutes later on its day than the one
 * before in the list: the first at 09:00, the third at 09:34.
 */
const noticesFrom = (list: typeof notifications, firstId: number) =>
  list.map(([days, applicationname, message], index): NotificationItem => ({
    summaryid: firstId + index,
    applicationname,
    message,
    datetime: daysAgo(days)
      .hour(9)
      .add(index * 17, 'minute')
      .format(`${DMY} HH:mm`),
  }));

/**
 * Pupils are told from staff by the field studentprofileid. Profile 12 gets ids from 1200 on, so a
 * list may hold at most 100 notices before its ids run into those of profile 13. A pupil and a
 * teacher can share ids, which does no harm as long as lookups stay within one person's list.
 */
const notificationsOf = kept((person: Student | Teacher) =>
  'studentprofileid' in person
    ? noticesFrom(notifications, person.studentprofileid * 100)
    : noticesFrom(staffNotifications, person.id * 100),
);

/** What needs attention now; some pupils have fewer alerts, every fifth none. */
const alertsOf = (student: Student): DashboardAlert[] => {
  // Cut to the full hour so that the quiz is running whenever the app asks: at 10:25 it lasts from
  // 10:00 to 10:59.
  const hour = now().startOf('hour');
  const from = hour.format('HH:mm');
  const running = runningClass();
  const lesson = {
    subjectName: running.subject,
    meeting_start_time: running.from.format('HH:mm'),
    meeting_end_time: running.to.format('HH:mm'),
  };
  const quiz = {
    subject_name: 'Mathematics',
    quiz_start_time: from,
    quiz_end_time: hour.add(59, 'minute').format('HH:mm'),
  };
  // Takes the last ledger, so a student must have at least one. The sum is in paise and is divided
  // by 100 for the alert.
  const due = dueToday(ledgersOf(student).at(-1)!);
  const all: DashboardAlert[] = [
    {type: 'live_class', student_live_classes: [lesson], button: 'join now'},
    {type: 'fee', amount: due / 100, button: 'pay now'},
    {type: 'live_quiz', student_quizes: [quiz], button: 'start quiz'},
    {type: 'book', count: 2, button: 'view books'},
  ];
  // Cuts from the end, so the live class stays longest. Profile 1 keeps all four alerts, profile 2
  // three, profile 5 none, and profile 6 starts again with four.
  const some = all.slice(0, 4 - ((student.studentprofileid - 1) % 5));
  // The fee alert goes after the cut, so nothing moves up into its place: profile 3 has the live
  // class and the fee, and with nothing due just the live class.
  return due ? some : some.filter(({type}) => type !== 'fee');
};

const mailHost = (school: School) => school.facts.website.replace('www.', '');

export const home: Endpoints = {
  student: {
    'GET api/mobile/studentdashboarddata': ({
      school,
      session,
      student,
    }): Sent<typeof dashboardDataReply> => ({
      ...done,
      data: studentRecord(school, session.account, student),
    }),
    'GET api/mobile/studentdashboardalert': ({student}): ApiReply<DashboardAlerts> => ({
      ...done,
      data: {alert_array: alertsOf(student)},
    }),
    'GET api/mobile/parentdesk': ({school}): ApiReply<ParentDeskRecord> => ({
      ...done,
      data: {phoneno: '9412055501', emailid: `parentdesk@${mailHost(school)}`},
    }),
    'GET api/mobile/socialconnect': ({school}): SocialConnectReply => {
      const {name, address, website} = school.facts;
      const page = (network: string) => fileAt(`${network}-page.html`);
      const record = {
        schoolname: name,
        schoolphoneno: '0135 2555010',
        schoolemailid: `office@${mailHost(school)}`,
        schoolwebsite: website,
        address,
        web_site: fileAt('school-website.html'),
        fb_url: page('facebook'),
        twitter_url: page('twitter'),
        youtube_url: page('youtube'),
        insta_url: page('instagram'),
      };
      return {...done, data: {social_array: [record]}};
    },
    'GET api/mobile/location': ({school}): ApiReply<SchoolLocation> => ({
      ...done,
      data: {latitude: school.facts.latitude, longitude: school.facts.longitude},
    }),
    'GET api/mobile/DashboardCount': ({query}): ApiReply<DashboardCounts> => {
      // The value itself is not used; the call is here for its check of the query, as the counts
      // are the same for everyone.
      filled(query, 'studentprofileid');
      return {...done, data: {circular_count: 3, homework_count: 2, mailbox_count: 4}};
    },
    'GET api/mobile/otherReport': ({query}): OtherReportReply => {
      filled(query, 'studentid');
      // Days are counted back from today, so the reports never grow old. A report whose "from" is
      // missing or 0 gets an empty start date.
      const resultArray = otherReports.map(({reportname, page, from, to}) => ({
        reportname,
        fromdate: from ? daysAgo(from).format(DMY) : '',
        uptodate: daysAgo(to).format(DMY),
        report: fileAt(page),
      }));
      return {...done, data: {resultArray}};
    },
  },
  shared: {
    'GET api/mobile/notificationhistory': ({query, student, employee}): NotificationReply => {
      required(query, 'studentprofileid');
      required(query, 'registrationid');
      // The person comes from the call, not from the ids in the query, which are merely checked.
      // The "!" needs one of the two, student or employee, to be set.
      return {...done, data: {notification_array: notificationsOf((student ?? employee)!)}};
    },
    'PUT api/mobile/seennotification': ({query, student, employee}): ApiReply => {
      required(query, 'studentprofileid');
      required(query, 'registrationid');
      const id = filled(query, 'summaryid');
      // Searches the caller's own list only, so another person's notification counts as unknown.
      // Ids are numbers there and text in the query, hence the conversion.
      const known = notificationsOf((student ?? employee)!).some(
        ({summaryid}) => String(summaryid) === id,
      );
      return known ? done : refuse(400, 'There is no such notification');
    },
  },
};
