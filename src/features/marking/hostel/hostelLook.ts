import type {Id} from '@/contract/common';
import type {HostelStudentAttendance} from '@/contract/marking';
import {sameId} from '@/lib/sameId';
import {Colors} from '@/styling/variables';

import {known, on, type RosterLook} from '../rosterLook';

type StatusColours = {colour: string; border: string; background: string; letters?: string};

const table: [
  name: string,
  colour: string,
  border: string,
  background: string,
  letters?: string,
][] = [
  ['Present', '#59D84B', '#59D84B80', '#8AE3800D'],
  ['Absent', '#FF515D', '#FF515D80', '#FFE1E180'],
  ['Leave (In-Campus)', '#F29625', '#F2962580', '#F296251A'],
  ['Leave (Out-Campus)', '#00B2F4', '#00B2F4', '#D8F3FD'],
  ['Medical (In-campus)', '#cc570e', '#eb610c', '#d4a88e', Colors.white],
  ['Medical (Out-campus)', '#e651ed', '#ca00d4', '#eaabed'],
];
const statuses = table.map(([name, colour, border, background, letters], index) => ({
  id: index + 1,
  name,
  colour,
  border,
  background,
  letters,
}));
const other: StatusColours = {
  colour: 'red',
  border: '#D6F6F5',
  background: '#D6F6F5',
  letters: Colors.white,
};

/** Cards go by the status's id, what stands for a status itself by its name. */
const byId = (wanted?: Id | null): StatusColours =>
  statuses.find(({id}) => sameId(id, wanted)) ?? other;
const byName = (wanted: string): StatusColours =>
  statuses.find(({name}) => name === wanted) ?? other;

export const hostelLook: RosterLook<HostelStudentAttendance> = {
  heading: 'Hostel Attendance',
  searchPlaceholder: 'Search here',
  sortLabel: 'Sort By Type',
  filterLabel: 'ALL',
  saveTitle: 'SAVE & CONTINUE',
  question: 'Are You sure to submit ?',
  isGrid: false,
  isOneByOne: true,
  orders: [
    {name: 'Name', key: ({name}) => name},
    {name: 'Adm No.', key: ({admNo}) => admNo},
    {name: 'Roll No.', key: ({rollNo}) => rollNo},
  ],
  facts: ({enrollmentno, roomno}, isGrid) => {
    const room = `Room No.: ${known(roomno)}`;
    return isGrid ? [room] : [`Adm. No: ${known(enrollmentno)}`, room];
  },
  chip: ({statusid}) => {
    const {colour, letters} = byId(statusid);
    return {text: known(statusid), colours: on(colour, letters)};
  },
  card: ({statusid}) => {
    const {border, background} = byId(statusid);
    return {borderColor: border, backgroundColor: background};
  },
  filterName: ({name}) => name,
  choice: ({name}) => {
    const {colour, letters} = byName(name);
    return {text: name, colours: on(colour, letters)};
  },
  count: ({name}) => {
    const {colour, border, background} = byName(name);
    return {color: colour, borderColor: border, backgroundColor: background};
  },
  mark: ({id}) => ({statusid: id}),
};
