import dayjs from 'dayjs';
import type {ImageRequireSource} from 'react-native';

import {SetSubjectImage, subjectLook} from '@/components/text/subjects';
import type {TimetableData, TimetableEntry, TimetablePeriod} from '@/contract/attendance';

/** "9.30" and "0930" with a colon. A spreadsheet takes them for numbers and leaves 9.3 and 930. */
const withColon = (time: string) =>
  time
    .replace(/^(\d{1,2})(\d\d)(?!\d)/, '$1:$2')
    .replace(
      /^(\d{1,2}) *\. *(\d{1,2})/,
      (_, hours: string, minutes: string) => `${hours}:${minutes.padEnd(2, '0')}`,
    );

/** A time of the day as timetables show it, "14:30 PM". A marker such as "p.m." moves the hour. */
export const lessonTime = (text = '') => {
  const wanted = text.trim();
  if (!wanted) {
    return '';
  }
  const [, hours, minutes = '0', marker] =
    /^(\d{1,2})(?: *: *(\d{1,2}))?(?::\d+)?[.\d]* *(?:([ap])\.?m\.?)?/i.exec(withColon(wanted)) ??
    [];
  const hour = marker ? (Number(hours) % 12) + (/p/i.test(marker) ? 12 : 0) : Number(hours);
  const isTime = Number(minutes) < 60 && (hour < 24 || (hour === 24 && !Number(minutes)));
  return isTime
    ? dayjs().startOf('day').hour(hour).minute(Number(minutes)).format('HH:mm A')
    : 'Invalid date';
};

/** "Period 3 (10:00-10:40)": what stands in the brackets. */
const timesInName = ({name = ''}: TimetablePeriod) =>
  name.includes('(')
    ? name
        .slice(name.indexOf('(') + 1)
        .replace(')', '')
        .split(/[-–]|\bto\b/i)
    : [];

/** How a timetable differs by who asks for it. */
export type Variant = {
  slot: (day: number, period: TimetablePeriod) => string;
  /** all groups of a period, or the first one alone */
  showsAll?: boolean;
  teacher: 'teachername' | 'employeename';
  hasTeacherIcon?: boolean;
  times: (entry: TimetableEntry, period: TimetablePeriod) => (string | undefined)[];
  picture: (subject: string) => ImageRequireSource;
  thursday: string;
};

const staff: Variant = {
  slot: (day, {id}) => `${id}_${day}`,
  teacher: 'employeename',
  times: (_, period) => timesInName(period),
  picture: subject => subjectLook(subject).picture,
  thursday: 'Thursday',
};
const admin: Variant = {
  ...staff,
  times: ({starttime, endtime}) => [starttime, endtime],
  thursday: 'Thrusday',
};

export const variants = {
  student: {
    slot: (day, {id}) => `${day}_${id}`,
    showsAll: true,
    teacher: 'teachername',
    hasTeacherIcon: true,
    times: ({fromtime, totime}) => [fromtime, totime],
    picture: SetSubjectImage,
    thursday: 'Thrusday',
  },
  staffOwn: staff,
  staffClass: {...staff, hasTeacherIcon: true},
  adminClass: admin,
  adminTeacher: {...admin, hasTeacherIcon: true},
} satisfies Record<string, Variant>;

/** The lessons of a day, 1 for Monday to 7 for Sunday, in the order of the school's periods. */
export const cardsOf = (
  timetable: TimetableData | [] | undefined,
  day: number,
  variant: Variant,
) => {
  const {period_array = [], dayperiodmap = {}}: TimetableData = Array.isArray(timetable)
    ? {}
    : (timetable ?? {});
  return period_array.flatMap(period => {
    const entries = dayperiodmap[variant.slot(day, period)] ?? [];
    return (variant.showsAll ? entries : entries.slice(0, 1)).map(entry => {
      const subject = entry.subjectname ?? '';
      const [start, end] = variant.times(entry, period);
      return {
        periodStartTime: lessonTime(start),
        periodEndTime: lessonTime(end),
        subName: subject || 'NA',
        teacherName: entry[variant.teacher] || 'NA',
        colour: subjectLook(subject).colour,
        picture: variant.picture(subject),
      };
    });
  });
};

export type PeriodCardData = ReturnType<typeof cardsOf>[number];
