import dayjs from 'dayjs';

import {messagesOf} from '@/components/forms/useForm';
import type {StaffSessionRecord} from '@/contract/liveclasses';

import {
  audienceOf,
  changedSession,
  newSession,
  studentChecks,
  valuesOf,
  type SessionValues,
} from './sessionForm';
import {completedOf, isLive, todayOf} from './sessionTimes';
import {validateUrl} from './validateUrl';

beforeEach(() => jest.useFakeTimers({now: new Date(2026, 2, 5, 17, 30)}));
afterEach(() => jest.useRealTimers());

test.each([
  ['https://meet.school.example/room-4?pwd=a.b&x=1#start', true],
  ['http://10.0.0.7:8080/live/class', true],
  ['HTTPS://school.example', false],
  ['school.example/class', false],
  ['https://school.example/class ', false],
  ['https://a', false],
  ['https://', false],
  [`https://${'abcdefgh'.repeat(9)} `, false],
])('The address %s can be joined: %s', (text, isGood) => {
  expect(validateUrl(text)).toBe(isGood);
});

const session: StaffSessionRecord = {
  id: 7,
  subject_name: 'English',
  subject: 'Diaries',
  description: 'Bring yours',
  meeting_url: 'https://school.example/class',
  meeting_date: '06-03-2026',
  meeting_time: '08:00:00',
  meeting_end_time: '08:40:00',
  classid: 109,
  classsectionname: 'IX-A, C',
  sectionids: '4, 9, 77',
  employeeids: '31,32',
};
const employee = {
  employeeId: 31,
  currentacademicyearid: 26,
  sectionarray: [4, 5, 9].map(id => ({id, name: 'A'})),
  teacherarray: [{id: 32, name: 'Anil'}],
};
const held = valuesOf(session, employee);

test('An edit ticks what the session has, and sends back whatever was not touched', () => {
  const audience = audienceOf(session);
  expect(audience).toEqual([true, true]);
  expect(held.sections.map(({id}) => id)).toEqual([4, 9]);
  const sent = changedSession({...held, subject: {id: 11, name: 'English'}}, audience, 7);
  const {subject_name: _, classsectionname: __, employeeids, ...same} = session;
  expect(sent).toEqual({...same, teacherid: employeeids, subjectid: 11, groupid: ''});
});

test.each<[string, Partial<SessionValues>, string | undefined]>([
  ['tomorrow at eight', {}, undefined],
  ['a subject that the class has not', {subject: undefined}, 'Please select Subjects'],
  ['yesterday', {date: '04-03-2026'}, 'Please select current date or future date'],
  [
    'today at an hour that is over',
    {date: '05-03-2026'},
    'Start Time should be greater than the current time.',
  ],
  ['a start behind the end', {start: '08:40'}, 'End Time should be greater than the Start time.'],
  [
    'a series that ends before it begins',
    {isRecurring: true, firstDay: '09-03-2026', lastDay: '08-03-2026', date: ''},
    'Please select Start date or future date',
  ],
])('Planned for %s', (_, changes, message) => {
  const values = {...held, subject: {id: 11, name: 'English'}, ...changes};
  expect(Object.values(messagesOf(studentChecks, values))[0]).toBe(message);
});

test('Each audience has fields of its own, and a series its first and last day', () => {
  const series = {...held, isRecurring: true, firstDay: '09-03-2026', lastDay: '13-03-2026'};
  expect(newSession(series, [true, false], employee)).toMatchObject({
    meeting_to_typeid: 1,
    meeting_date: '09-03-2026',
    meeting_to_date: '13-03-2026',
    is_recurring_meeting: 1,
  });
  const forStaff = newSession(held, [false, true], employee);
  expect(forStaff).toMatchObject({meeting_to_typeid: 2, teacherid: '31,32'});
  expect(forStaff).not.toHaveProperty('classid');
  const forBoth = newSession(held, [true, true], employee);
  expect(forBoth).toMatchObject({additional_employeeid: '31,32', sectionids: '4, 9, 77'});
  expect(forBoth).not.toHaveProperty('meeting_to_typeid');
});

test.each([
  ['09:59:59', 'today'],
  ['10:00:00', 'today live'],
  ['10:59:59', 'today live'],
  ['11:00:01', 'completed'],
])('At %s a session from ten to eleven is %s', (time, expected) => {
  const now = dayjs(`2026-03-06T${time}`);
  const class10 = {...session, meeting_time: '10:00:00', meeting_end_time: '11:00:00'};
  const ofYesterday = {...class10, meeting_date: '05-03-2026'};
  const places = [
    todayOf([class10, ofYesterday], now).length && 'today',
    completedOf([class10, ofYesterday], now).length && 'completed',
    isLive(class10, now) && 'live',
  ];
  expect(places.filter(Boolean).join(' ')).toBe(expected);
});
