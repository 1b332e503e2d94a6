import type {StudentAttendanceStatus} from '@/contract/employee';
import type {StudentAttendanceRow} from '@/contract/marking';
import {rosterColours} from '@/styling/statusColours';
import {Colors} from '@/styling/variables';

import {known, on, type RosterLook} from '../rosterLook';

type StatusColours = {name?: string; colour: string; border: string; background: string};

const {present, absent, leave} = rosterColours;

/** By the short name of a status; `name` is what the button says that gives it. */
const statuses: Record<string, StatusColours> = {
  P: {name: 'Present', ...present},
  AB: {name: 'Absent', ...absent, background: '#FAECED'},
  L: {name: 'Leave', ...leave},
};

/** By the name of a status, where the marks are counted. */
const counts: Record<string, StatusColours> = {
  Present: {...present, background: '#F0F6F3'},
  Absent: {...absent, border: '#FC9DA4', background: '#FAECED'},
  Leave: leave,
};

const lookOf = (shortName = ''): StatusColours => statuses[shortName] ?? leave;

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
    const {border, background} = counts[name] ?? leave;
    const color = counts[name]?.colour ?? Colors.text;
    return {color, borderColor: border, backgroundColor: background};
  },
  mark: ({id, short_name, typeid}) => ({statusid: id, attendancestatus: short_name, typeid}),
};
