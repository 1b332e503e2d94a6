import dayjs from 'dayjs';

import {needed, type Rule, type Schema} from '@/components/forms/useForm';
import type {Choice, Id} from '@/contract/common';
import type {EmployeeRecord, SchoolSection} from '@/contract/employee';
import type {StaffSessionFields, StaffSessionRecord} from '@/contract/liveclasses';
import {parseDay} from '@/lib/dates';
import {isTextOf} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';
import {toldApart} from '@/lib/toldApart';

import {validateUrl} from './validateUrl';

/** Whether a session is for students, for employees or for both. */
export type Audience = readonly [boolean, boolean];

const empty = {
  class: undefined as Partial<Choice> | undefined,
  sections: [] as SchoolSection[],
  sectionids: '' as Id,
  /** without an id while its class's subjects are not there yet */
  subject: undefined as Partial<Choice> | undefined,
  departments: [] as Choice[],
  employees: [] as NonNullable<EmployeeRecord['teacherarray']>,
  employeeids: '' as Id,
  topic: '',
  url: '',
  description: '',
  isRecurring: false,
  date: '',
  firstDay: '',
  lastDay: '',
  start: '',
  end: '',
};
export type SessionValues = typeof empty;

/** Ids travel with a blank after each comma, and come back with or without it. */
export const idText = (rows: readonly {id: Id}[]) => rows.map(({id}) => id).join(', ');
const rowsOf = <Row extends {id: Id}>(rows: readonly Row[] = [], ids: Id = '') =>
  String(ids)
    .split(',')
    .flatMap(id => rows.filter(row => sameId(row.id, id.trim())));

const isGiven = (value?: Id) => value !== undefined && value !== '';

export const audienceOf = ({classid, employeeids}: Partial<StaffSessionRecord> = {}): Audience =>
  isGiven(employeeids) ? [isGiven(classid), true] : [true, false];

/** What the form begins with: nothing, or a session that exists. */
export const valuesOf = (
  session: StaffSessionRecord | undefined,
  {sectionarray, teacherarray}: EmployeeRecord,
): SessionValues =>
  session
    ? {
        ...empty,
        class: isGiven(session.classid)
          ? {id: session.classid, name: session.classsectionname?.split('-')[0]}
          : undefined,
        sections: rowsOf(sectionarray, session.sectionids),
        sectionids: session.sectionids ?? '',
        subject: session.subject_name ? {name: session.subject_name} : undefined,
        employees: rowsOf(toldApart(teacherarray, 'designation'), session.employeeids),
        employeeids: session.employeeids ?? '',
        topic: session.subject ?? '',
        url: session.meeting_url ?? '',
        description: session.description ?? '',
        date: session.meeting_date ?? '',
        start: session.meeting_time ?? '',
        end: session.meeting_end_time ?? '',
      }
    : empty;

const isPast = (day: string) => parseDay(day)?.isBefore(dayjs(), 'day') ?? false;
const isBefore = (day: string, other: string) =>
  parseDay(day)?.isBefore(parseDay(other), 'day') ?? false;
const isToday = (day: string) => parseDay(day)?.isSame(dayjs(), 'day') ?? false;
const toMinute = (time: string) => time.slice(0, 5);

const firstDayOf = ({isRecurring, firstDay, date}: SessionValues) =>
  isRecurring ? firstDay : date;

type Check = Rule<SessionValues>;

/** What a day or time must be. */
const fits = {
  day: ['Please select current date or future date', day => !isPast(day)],
  lastDay: [
    'Please select Start date or future date',
    (day, {firstDay}) => !isBefore(day, firstDay),
  ],
  start: [
    'Start Time should be greater than the current time.',
    (time, values) => !isToday(firstDayOf(values)) || toMinute(time) > dayjs().format('HH:mm'),
  ],
  end: [
    'End Time should be greater than the Start time.',
    (time, {start}) => start !== '' && toMinute(time) > toMinute(start),
  ],
} satisfies Record<string, Check>;

/** Tells at once, when a day or time is picked, why the form could not be sent with it. */
export const refusalOf = (field: keyof typeof fits, values: SessionValues) => (value: string) => {
  const [message, holds] = fits[field];
  return holds(value, values) ? undefined : message;
};

const chosen = (message: string): Rule<SessionValues, Partial<Choice> | undefined> => [
  message,
  choice => isGiven(choice?.id),
];
const isAddress = (message: string): Check => [message, validateUrl];

const times = {
  start: [needed('Please select start time'), fits.start],
  end: [needed('Please select end time'), fits.end],
};

/** Of the two ways to say when, only the one that shows counts. */
const when = (isRecurring: boolean, rules: readonly Check[]) =>
  rules.map(([message, holds]): Check => [
    message,
    (value, values) => values.isRecurring !== isRecurring || holds(value, values),
  ]);

/** What is checked for students, with or without employees, in this order. */
export const studentChecks: Partial<Schema<SessionValues>> = {
  class: [chosen('Please select class')],
  sections: [needed('Please select section')],
  subject: [needed('Please select Subjects')],
  topic: [['Please Enter Your Topic', topic => topic !== '' && topic !== 'Enter Your Topic']],
  url: [isAddress('Please Enter a valid URL')],
  date: when(false, [needed('Please select date'), fits.day]),
  firstDay: when(true, [needed('Please select start date'), fits.day]),
  lastDay: when(true, [needed('Please select end date'), fits.lastDay]),
  ...times,
  description: [needed('Enter description')],
};

/** What is checked for employees alone. */
export const employeeChecks: Partial<Schema<SessionValues>> = {
  employees: [needed('Please select Select Employees')],
  topic: [needed('Please enter Topic')],
  url: [isAddress('Please enter a valid url')],
  date: [needed('Please select date'), fits.day],
  ...times,
  description: [needed('Enter description')],
};

/** What every session sends. */
const commonFields = (values: SessionValues, [forStudents]: Audience) => ({
  subject: values.topic,
  description: values.description,
  meeting_url: values.url,
  meeting_time: values.start,
  meeting_end_time: values.end,
  meeting_date: firstDayOf(values),
  ...(forStudents && {
    classid: values.class?.id,
    sectionids: values.sectionids,
    subjectid: values.subject?.id,
    groupid: '' as const,
  }),
});

/** Whether the school has planned what is entered. */
export const isPlanned = (session: StaffSessionRecord, values: SessionValues) =>
  isTextOf(session.subject, values.topic) &&
  session.meeting_date === firstDayOf(values) &&
  toMinute(session.meeting_time ?? '') === toMinute(values.start);

export const newSession = (
  values: SessionValues,
  audience: Audience,
  {currentacademicyearid, employeeId}: EmployeeRecord,
): StaffSessionFields => {
  const [forStudents, forEmployees] = audience;
  const isForBoth = forStudents && forEmployees;
  return {
    ...commonFields(values, audience),
    academicyearid: currentacademicyearid,
    employeeid: employeeId,
    is_recurring_meeting: values.isRecurring ? 1 : 0,
    ...(values.isRecurring && {meeting_to_date: values.lastDay}),
    ...(!isForBoth && {meeting_to_typeid: forStudents ? 1 : 2}),
    ...(forEmployees && {
      [forStudents ? 'additional_employeeid' : 'teacherid']: values.employeeids,
    }),
  };
};

export const changedSession = (
  values: SessionValues,
  audience: Audience,
  id: Id,
): StaffSessionFields & {id: Id} => ({
  ...commonFields(values, audience),
  id,
  ...(audience[1] && {teacherid: values.employeeids}),
});
