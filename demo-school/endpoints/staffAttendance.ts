/*
 * Shows staff attendance by month and by day, and takes clock-ins with a photo. The views draw on
 * staffDayOf, which gives status and times for one person and day, and differ in how they shape
 * the result for their client. A clock-in runs through its checks first and only then stores the
 * photo and adds its moment to the school's punches.
 */
import dayjs from 'dayjs';

import type {ApiReply} from '../../src/contract/common';
import type {
  EmployeeAttendanceReply,
  StaffAttendanceMonthReply,
  StaffAttendanceViewReply,
  StaffPunchRecord,
} from '../../src/contract/staffAttendance';
import {now, readDay, YMD} from '../core/dates';
import {checkEmployee} from '../core/decisions';
import {done, formFiles, inOrder, onlyFields, required, type Endpoints} from '../core/endpoints';
import {keepUpload} from '../core/files';
import {refuse} from '../core/request';
import type {School} from '../core/schools';
import {colleagues, departments} from '../data/roster';
import {daysOf} from '../data/schoolDays';
import {punchesOf, staffDayOf} from '../data/staffDays';

/**
 * Takes the first day of a month and reports on the school's first teacher, whoever asks.
 */
const monthOf = (school: School, date: string): StaffAttendanceMonthReply => {
  const month = readDay(date);
  if (month.date() !== 1) {
    refuse(400, 'A month is asked for by its first day');
  }
  const me = school.teachers[0]!;
  const days = daysOf(month).map(day => ({day, ...staffDayOf(school, me, day)}));
  // Counts over all days of the month, before the list below leaves one out.
  const count = (...names: string[]) => days.filter(({status}) => names.includes(status)).length;
  // A time of '08:05' becomes the day followed by ' 08:05:00.0'. The text 'null' is passed on as
  // it is, and a missing time becomes empty text.
  const timeOf = (day: dayjs.Dayjs, time?: string) =>
    time && time !== 'null' ? `${day.format(YMD)} ${time}:00.0` : (time ?? '');
  // A status may count twice: Late Coming is in the present days and has its own total. Half days
  // weigh one half, so three of them give 1.5. The absent days go out as text, the other totals as
  // numbers.
  return {
    ...done,
    data: {
      // Of the 17th the school has no record at all.
      attendance_array: days
        .filter(({day}) => day.date() !== 17)
        .map(({day, status, remarks, from, to}) => ({
          [day.date()]: {
            actual_status: status,
            in_time: timeOf(day, from),
            out_time: timeOf(day, to),
            remarks: remarks ?? '',
          },
        })),
      totalpresentdays: count('Present', 'On Duty', 'Short Leave', 'Late Coming'),
      totalabsentdays: String(count('Absent')),
      total_halfdays: count('Half Day', 'First Half Leave', 'Second Half Leave') / 2,
      total_holiday: count('Holiday', 'Sunday'),
      totalleavedays: count('Leave', 'Comp-Off', 'On VACATION'),
      total_latecoming: count('Late Coming'),
    },
  };
};

const punchFields =
  'biomatric_code employeeid machine_code datetime latitude longitude address remarks'.split(' ');

/**
 * Expects an object whose data holds exactly one record; none or several are refused.
 */
const readPunch = (text: string): StaffPunchRecord => {
  const {data} = JSON.parse(text) as {data?: StaffPunchRecord[]};
  const punch = data?.length === 1 ? data[0]! : refuse(400, 'There must be one record in data');
  onlyFields(punch, ...punchFields);
  const {latitude, longitude} = punch;
  // Tests the type and not the truth of the value, so a latitude of 0 is still a place. One number
  // with one null is refused, and without a place the address must be null as well.
  const isPlace = [latitude, longitude].every(degrees => typeof degrees === 'number');
  const isNowhere = latitude === null && longitude === null && punch.address === null;
  return isPlace || isNowhere ? punch : refuse(400, 'The place must be whole or null');
};

/** How far a phone's clock may be off. */
const tolerance = 10;

/** Short names of the statuses where the first letter doesn't do. */
const short: Record<string, string> = {
  'Half Day': 'HD',
  'Late Coming': 'LC',
  Sunday: 'WO',
  'On Duty': 'OD',
  'On VACATION': 'V',
};

export const staffAttendance: Endpoints = {
  staff: {
    'GET api/employee/EmployeeAttendance': ({school, query}) => {
      inOrder(query, 'date');
      return monthOf(school, query.date!);
    },
    'POST api/employee/staffImageBiomatricPunchService': (call): ApiReply => {
      const {school, employee, fields} = call;
      const [photo] = formFiles(call, ['file', 'attendancedata']);
      const punch = readPunch(required(fields, 'attendancedata'));
      // Catches a missing photo as well as a file of another type.
      if (!photo?.type.startsWith('image/')) {
        return refuse(400, 'A clock-in needs a photo');
      }
      checkEmployee(employee, punch);
      // The date is read in the client's notation and rewritten for dayjs, while the time is taken
      // over as it came.
      const [date = '', time] = punch.datetime.split(' ');
      const moment = dayjs(`${readDay(date).format(YMD)}T${time}`);
      // An unreadable time makes the difference NaN, and only the negated form refuses that. dayjs
      // cuts off fractions, so a clock that is 10 minutes and 59 seconds off still passes.
      if (!(Math.abs(moment.diff(now(), 'minute')) <= tolerance)) {
        refuse(400, `It is not ${punch.datetime}`);
      }
      // Nothing is stored before this point, so a refused clock-in leaves no trace.
      keepUpload(school, photo);
      punchesOf(school).push(moment);
      return {success: true, message: 'successfully'};
    },
    'GET api/employee/AttendanceViewAccessDetails': ({
      school,
      employee,
      query,
    }): StaffAttendanceViewReply => {
      inOrder(query, 'employeeid', 'fromdate', 'todate');
      checkEmployee(employee, query);
      // Both dates must be the same text, which is why reading fromdate is enough below.
      if (query.fromdate !== query.todate) {
        refuse(400, 'Employees see one day at a time');
      }
      const day = readDay(query.fromdate!);
      return {
        ...done,
        data: {
          attendanceviewaccessdetailsdata: colleagues(school).map((colleague, place) => {
            // An absent time becomes empty text, and so does the text 'null' for the way out,
            // unlike in the month view.
            const {status, from = '', to = ''} = staffDayOf(school, colleague, day);
            // Places 7, 27, 47 and so on have no designation. The codes count up from 1046 by
            // place, so they depend on the order of colleagues. Present shortens to P, while Half
            // Day needs its entry in short to differ from Holiday.
            return {
              employeeId: colleague.id,
              employeename: colleague.name,
              designation_name: place % 20 === 7 ? '' : colleague.designation,
              biomatric_code: 1046 + place,
              departmentname: departments.find(({id}) => id === colleague.departmentid)?.name,
              image_path: colleague.photo,
              intime: from,
              outtime: to === 'null' ? '' : to,
              status_short_name: short[status] ?? status.charAt(0),
            };
          }),
        },
      };
    },
    'GET api/admin/employeeAttendanceService': ({school, query}): EmployeeAttendanceReply => {
      inOrder(query, 'date');
      const day = readDay(query.date!);
      // Hostel joins the departments in this reply only; the names of colleagues' departments are
      // looked up in the plain list.
      return {
        ...done,
        data: {
          employeeAttendanceArray: colleagues(school).map(colleague => {
            const {from = '', to = ''} = staffDayOf(school, colleague, day);
            return {
              name: colleague.name,
              departmentname: departments.find(({id}) => id === colleague.departmentid)?.name,
              intime: from,
              outtime: to === 'null' ? '' : to,
            };
          }),
          department_data_array: [...departments, {id: 99, name: 'Hostel'}].map(({id, name}) => ({
            id,
            department_name: name,
          })),
        },
      };
    },
  },
};
