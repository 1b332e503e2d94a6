/*
 * Answers the questions about attendance, card punches, timetables and the staff calendar. The
 * handlers at the end only check a few fields and pick the student; the functions above them build
 * the replies. Students get their own record from the call, while staff name a pupil, whom
 * studentIn looks up, and then both share monthOf and periodsOf. Whatever concerns a single day of
 * a student rests on dayCode, so month, periods and punches agree with each other.
 */
import dayjs from 'dayjs';

import type {
  AttendanceMonthReply,
  calendarEventReply,
  DayCode,
  RfidPunchReply,
  staffCalendarReply,
  StaffTimetableReply,
  StudentTimetableReply,
  SubjectAttendance,
  SubjectAttendanceReply,
  TimetableEntry,
} from '../../src/contract/attendance';
import type {Sent} from '../../src/contract/kinds';
import {DMY, today, YMD} from '../core/dates';
import {done, filled, required, type Endpoints} from '../core/endpoints';
import {refuse} from '../core/request';
import type {School, Student} from '../core/schools';
import {lessonsOf, periods, withTimes} from '../data/lessons';
import {dayCode} from '../data/marks';
import {recordOf} from '../data/pupilRecords';
import {pupilOf} from '../data/roster';
import {daysOf, eventsOf, holidaysOf} from '../data/schoolDays';

type Values = Record<string, unknown>;

/** Three forms of a date arrive, each where it belongs. */
const forms = {
  /** a month by its first day: "01-3-2024" */
  month: /^01-([1-9]|1[0-2])-\d{4}$/,
  /** without leading zeros: "5-3-2024" */
  plain: /^([1-9]|[12]\d|3[01])-([1-9]|1[0-2])-\d{4}$/,
  full: /^\d\d-\d\d-\d{4}$/,
};

/**
 * Reads a date from a field and insists on the one form that the caller expects, so "05-03-2024"
 * is refused where "5-3-2024" belongs.
 */
const dayIn = (values: Values, name: string, form: keyof typeof forms) => {
  const text = filled(values, name);
  if (!forms[form].test(text)) {
    refuse(400, `The ${name} ${text} has another form`);
  }
  const [day, month, year] = text.split('-').map(Number) as [number, number, number];
  // A Date rolls a day past the end of its month over into the next: 31-2-2024 becomes 2 March.
  // Its day is then 2 and not 31, which is how the next line notices it.
  const date = dayjs(new Date(year, month - 1, day));
  return date.date() === day ? date : refuse(400, `There is no ${text}`);
};

/**
 * The staff's counterpart of the student in the call: a roster pupil is turned into the full
 * record that monthOf and periodsOf expect.
 */
const studentIn = (school: School, query: Values) => {
  const pupil = pupilOf(school, filled(query, 'studentid')) ?? refuse(404, 'No such student');
  return recordOf(pupil, school);
};

const monthOf = (school: School, query: Values, student: Student): AttendanceMonthReply => {
  filled(query, 'academicyearid');
  const month = dayIn(query, 'date', 'month');
  const days = daysOf(month);
  const count = (wanted: DayCode, among = days) =>
    among.filter(day => dayCode(school, student, day) === wanted).length;
  // The school year starts in April, which is month 3 here. January to March therefore belong to
  // the year that began the April before: for 1-2-2024 the start is April 2023.
  const start = month.month() < 3 ? month.subtract(1, 'year').month(3) : month.month(3);
  // Both ends count, hence the 1: from April 2023 to February 2024 the difference is 10, which
  // makes 11 months. In April itself it is a single month.
  const year = Array.from({length: month.diff(start, 'month') + 1}, (_, index) =>
    daysOf(start.add(index, 'month')),
  ).flat();
  // Late and half days count as whole days of presence in the yearly figures, though the monthly
  // ones list them apart.
  const present = count('P', year) + count('LC', year) + count('HD', year);
  // Only days with one of these five codes are school days; holidays stay out and do not lower the
  // percentage. With 180 present of 200 the reply says "90.00", and with no school day yet it says
  // '' instead of dividing by zero.
  const open = present + count('A', year) + count('L', year);
  return {
    ...done,
    data: {
      // Nobody took attendance on the 17th: that day has no entry at all.
      studentattendance: days
        .filter(day => day.date() !== 17)
        .map(day => ({[day.date()]: dayCode(school, student, day)})),
      summary_data: {
        current_month_present_day: count('P'),
        current_month_absent_day: count('A'),
        current_month_halfday: count('HD'),
        current_month_latecoming: count('LC'),
        current_month_leave_day: count('L'),
        current_month_holiday: count('H'),
        total_present_day: present,
        total_attendance_day: open,
        annual_per: open ? ((100 * present) / open).toFixed(2) : '',
      },
    },
  };
};

/**
 * A code without an entry, such as H, makes periodsOf leave the whole day out of its reply.
 */
const statusOf: Partial<Record<DayCode | '', string>> = {
  P: 'Present',
  A: 'Absent',
  L: 'Leave',
  LC: 'Late Coming',
  HD: 'Half Day',
};

const periodsOf = (school: School, query: Values, student: Student): SubjectAttendanceReply => {
  filled(query, 'academicyearid');
  const lessons = lessonsOf(school, Number(student.sectionid));
  const attendance_data: SubjectAttendance = {};
  // Any day may be asked for; the reply covers what daysOf gives for it and is keyed by date.
  for (const day of daysOf(dayIn(query, 'date', 'full'))) {
    const code = dayCode(school, student, day);
    const held = lessons.filter(lesson => lesson.day === day.day());
    // A day needs both a known status and lessons on its weekday, so no date appears with an empty
    // list.
    if (statusOf[code] && held.length) {
      attendance_data[day.format(YMD)] = held.map(({period, teachers}, index) => {
        // Whoever comes late misses the first period, after a half day the last ones are over.
        const isThere = (code === 'LC' && index > 0) || (code === 'HD' && index < 4);
        // The index is the lesson's place within the day. From the eighth lesson on, the times are
        // the text 'null' and not a null value, so whoever reads them has to expect that word.
        const isTimed = index < 7;
        return {
          subjectname: teachers[0]!.subject,
          starttime: isTimed ? period.from : 'null',
          endtime: isTimed ? period.to : 'null',
          statusname: isThere ? 'Present' : statusOf[code],
        };
      });
    }
  }
  return {...done, data: {attendance_data}};
};

const punchesOf = (school: School, query: Values, student: Student): RfidPunchReply => {
  for (const name of ['studentid', 'academicyearid', 'studentprofileid']) {
    filled(query, name);
  }
  // The presets leave leading zeros out, a range of the user's own has them.
  const isFull = [query.fromdate, query.todate].every(text => forms.full.test(String(text)));
  // Both dates must share a form. If just one has the full form, both are read as plain, and a
  // leading zero in either is then refused.
  const from = dayIn(query, 'fromdate', isFull ? 'full' : 'plain');
  const to = dayIn(query, 'todate', isFull ? 'full' : 'plain');
  // Runs backwards from the last day, both ends included: from 5 to 7 March the difference is 2,
  // which gives the 7th, 6th and 5th. A range that ends before it begins gives length 0 and so an
  // empty list, not an error.
  const days = Array.from({length: Math.max(to.diff(from, 'day') + 1, 0)}, (_, index) =>
    to.subtract(index, 'day'),
  );
  // Only on these days did the student come in; with another code there is no punch to show.
  const codes: string[] = ['P', 'LC', 'HD'];
  return {
    ...done,
    data: {
      my_rfid_attendance: days
        .filter(day => codes.includes(dayCode(school, student, day)))
        .map(day => {
          const code = dayCode(school, student, day);
          // The remainder keeps the minute between 40 and 57, so it has two digits and stays well
          // before the late 08:52. On the 5th, 35 leaves 17, which gives 07:57 AM. The same day
          // gives the same time on every request.
          const minute = 40 + ((day.date() * 7) % 18);
          // The card is still out today, and was forgotten on the 9th.
          const isOut = !day.isSame(today(), 'day') && day.date() !== 9;
          return {
            att_date: day.format(DMY),
            monthName: day.format('MMM'),
            intime: code === 'LC' ? '08:52 AM' : `07:${minute} AM`,
            outtime: isOut ? (code === 'HD' ? '11:05 AM' : '02:28 PM') : '',
          };
        }),
    },
  };
};

/**
 * The whole week of one section, keyed by day and then period: "1_3" is the third period id on
 * Monday. The staff's reply has the two the other way round, so the keys can't be shared.
 */
const weekOfStudent = (school: School, sectionid: number): StudentTimetableReply => {
  const dayperiodmap: Record<string, TimetableEntry[]> = {};
  for (const {day, period, teachers} of lessonsOf(school, sectionid)) {
    // Some schools write a marker into the time.
    const written = (time: string) =>
      day % 2 ? time : dayjs(`2024-01-01T${time}`).format(day === 2 ? 'hh:mm A' : 'h:mm a');
    // A period with several teachers has an entry for each. On odd days the time goes out as
    // stored; 08:05 becomes "08:05 AM" on Tuesday and "8:05 am" on the other even days.
    dayperiodmap[`${day}_${period.id}`] = teachers.map(({name, subject}) => ({
      teachername: name,
      subjectname: subject,
      period: period.name,
      fromtime: written(period.from),
      totime: written(period.to),
    }));
  }
  return {...done, data: {timetable_list: {period_array: periods, dayperiodmap}}};
};

/**
 * Three sections for each of twelve classes, numbered 1010, 1011, 1012, then 1020 and so on up to
 * 1122.
 */
const sections = Array.from({length: 12}, (_, grade) =>
  [0, 1, 2].map(place => (101 + grade) * 10 + place),
).flat();

/** The week of a section, or of a teacher through all sections; one lesson at a time. */
const weekOfStaff = (school: School, fields: Values, isAdmin: boolean): StaffTimetableReply => {
  filled(fields, 'academicyearid');
  // An admin who names a section needs no teacher; in the other cases the teacher's id has to be
  // there.
  const teacher = isAdmin && 'sectionid' in fields ? undefined : filled(fields, 'teacherid');
  const section = 'sectionid' in fields ? Number(fields.sectionid) : undefined;
  const dayperiodmap: Record<string, TimetableEntry[]> = {};
  // Without a section, six are searched for the teacher's lessons: places 15 to 20 of the list,
  // which are 1060 to 1062 and 1070 to 1072.
  const among = section ? [section] : sections.slice(15, 21);
  for (const {day, period, teachers} of among.flatMap(id => lessonsOf(school, id))) {
    // With a section all its teachers stay, without one only the teacher asked for. The id is
    // compared as text because that is how it arrives.
    const held = teachers.filter(({id}) => section || String(id) === teacher);
    if (held.length) {
      // The first lesson found for a period and day stays, so a teacher is not shown in two
      // sections at once. The order of the sections decides which one that is.
      dayperiodmap[`${period.id}_${day}`] ??= held.map(({name, subject}) => ({
        employeename: name,
        subjectname: subject,
        ...(isAdmin
          ? {periodname: period.name, starttime: period.from, endtime: period.to}
          : {period: period.name}),
      }));
    }
  }
  return {...done, data: {period_array: withTimes, dayperiodmap}};
};

const staffCalendar = (fields: Values): Sent<typeof staffCalendarReply> => {
  const month = dayIn(fields, 'date', 'plain');
  // A holiday may begin in the month before and reach into this one, so both months are read and
  // those that ended before the first of this month are dropped.
  const holidays = [month.subtract(1, 'month'), month]
    .flatMap(holidaysOf)
    .filter(({to}) => !to.isBefore(month.startOf('month')))
    .map(({name, from, to}) => ({holiday: name, from, to, isholiday: 1}));
  // Holidays are already in the list above with their full span; here they would appear a second
  // time.
  const events = eventsOf(month, 0)
    .filter(({category}) => category !== 'Holidays')
    .map(({name, date}) => ({holiday: name, from: date, to: date, isholiday: 0}));
  // The dates stay date objects until the list is sorted, as the formatted text starts with the
  // day and would sort wrongly across months.
  return {
    ...done,
    data: {
      event_calendar_array: [...holidays, ...events]
        .sort((one, other) => one.from.diff(other.from))
        .map(({from, to, ...event}) => ({
          ...event,
          fromdate: from.format(DMY),
          todate: to.format(DMY),
        })),
    },
  };
};

export const attendance: Endpoints = {
  student: {
    'GET api/mobile/studentattendance': ({school, query, student}) =>
      monthOf(school, query, student),
    'GET api/mobile/subjectWiseStudentAttendance': ({school, query, student}) =>
      periodsOf(school, query, student),
    'GET api/mobile/studentRfidAttendance': ({school, query, student}) =>
      punchesOf(school, query, student),
    'GET api/mobile/studenttimetable': ({school, query, student}) =>
      query.is_all_data === '1'
        ? weekOfStudent(school, Number(student.sectionid))
        : refuse(400, 'is_all_data must be 1'),
    'GET api/mobile/studentEventData': ({query}): Sent<typeof calendarEventReply> => {
      filled(query, 'academicyearid');
      const classid = Number(filled(query, 'classid'));
      const events = eventsOf(dayIn(query, 'date', 'plain'), classid);
      // Odd days go out without leading zeros and even ones with them: "5-3-2024", but
      // "06-03-2024". Readers have to cope with both.
      return {
        ...done,
        data: {
          event_calender_array: events.map(({name, date, category}) => ({
            eventname: name,
            eventdate: date.format(date.date() % 2 ? 'D-M-YYYY' : DMY),
            type_of_activity: category,
            isholiday: category === 'Holidays' ? 1 : 0,
          })),
        },
      };
    },
  },
  staff: {
    'GET api/mobile/studentattendance': ({school, query}) =>
      monthOf(school, query, studentIn(school, query)),
    'GET api/employee/subjectWiseStudentAttendance': ({school, query}) =>
      periodsOf(school, query, studentIn(school, query)),
    'POST api/employee/EmployeeCalendar': ({fields}) => {
      required(fields, 'departmentid');
      return staffCalendar(fields);
    },
    'POST api/admin/Calendar': ({fields}) => {
      filled(fields, 'academicyearid');
      return fields.isadmin === '1' ? staffCalendar(fields) : refuse(400, 'isadmin must be "1"');
    },
    'POST api/employee/TeacherTimeTableService': ({school, fields}) =>
      weekOfStaff(school, fields, false),
    'POST api/admin/TimeTableService': ({school, fields}) => weekOfStaff(school, fields, true),
  },
};
