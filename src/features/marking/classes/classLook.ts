import type {StudentAttendanceStatus} from '@/contract/employee';
import type {StudentAttendanceRow} from '@/contract/marking';
import {Colors} from '@/styling/variables';

import {known, on, type RosterLook} from '../rosterLook';

type StatusColours = {name?: string; colour: string; border: string; background: string};

const orange = {colour: '#F29625', border: '#F2962580', background: '#F296251A'};

/** By the short name of a status; `name` is what the button says that gives it. */
const statuses: Record<string, StatusColours> = {
  P: {name: 'Present', colour: '#59D84B', border: '#59D84B80', background: '#8AE3800D'},
  AB: {name: 'Absent', colour: '#FF515D', border: '#FF515D80', background: '#FAECED'},
  L: {name: 'Leave', ...orange},
};

/** By the name of a status, where the marks are counted. */
const counts: Record<string, StatusColours> = {
  Present: {colour: '#59D84B', border: '#59D84B80', background: '#F0F6F3'},
  Absent: {colour: '#FF515D', border: '#FC9DA4', background: '#FAECED'},
  Leave: orange,
};

const lookOf = (shortName = ''): StatusColours => statuses[shortName] ?? orange;

const lookOn = ({attendancestatus}: StudentAttendanceRow, status?: StudentAttendanceStatus) =>
  lookOf(status?.short_name ?? attendancestatus);

export const classLook: RosterLook<StudentAttendanceRow> = {
  heading: 'Student Attendance',
  searchPlaceholder: 'Search',
  sortLabel: 'Sort By',
  filterLabel: 'All',
  filterAll: 'All',
  saveTitle: 'Save & Continue',
  question: 'Are you sure to submit?',
  isGrid: true,
  isOneByOne: false,
  orders: [
    {name: 'Name', key: ({name}) => name},
    {name: 'Adm No.', key: ({enrollmentno}) => String(enrollmentno ?? '')},
  ],
  facts: ({enrollmentno, rollno, roll_no}, isGrid) => {
    const roll = known(rollno ?? roll_no);
    return isGrid ? [`Roll No. ${roll}`] : [`Adm.No: ${known(enrollmentno)}`, `Roll NO: ${roll}`];
  },
  chip: (row, status) => ({
    text: status?.name ?? known(row.attendancestatus),
    colours: on(lookOn(row, status).colour),
  }),
  card: (row, status) => {
    const {border, background} = lookOn(row, status);
    return {borderColor: border, backgroundColor: background};
  },
  filterName: ({short_name, name}) => short_name || name,
  choice: ({short_name = '', name}) => {
    const look = lookOf(short_name);
    return {text: look.name ?? (short_name || name), colours: on(look.colour)};
  },
  count: ({name}) => {
    const {border, background} = counts[name] ?? orange;
    const color = counts[name]?.colour ?? Colors.text;
    return {color, borderColor: border, backgroundColor: background};
  },
  mark: ({id, short_name, typeid}) => ({statusid: id, attendancestatus: short_name, typeid}),
};
