/*
 * Gives the hostel roster its wording, sort orders and status colours in the form that RosterLook
 * asks for. One table of statuses feeds two lookups: chips and cards start from a row's statusid,
 * choices and counts from a status's name. Both fall back to the same colours when nothing
 * matches.
 */
import type {Id} from '@/contract/common';
import type {HostelStudentAttendance} from '@/contract/marking';
import {sameId} from '@/lib/sameId';
import {groundColours} from '@/styling/colours';
import {statusFills, rosterColours} from '@/styling/statusColours';
import {Colors} from '@/styling/variables';

import {known, on, type RosterLook} from '../rosterLook';

/**
 * Where `letters` is left out, `on` uses its default, Colors.text.
 */
type StatusColours = {colour: string; border: string; background: string; letters?: string};

const {present, absent, leave} = rosterColours;
/**
 * Names are compared exactly, so their uneven capitals ("In-Campus", "In-campus") matter: a
 * changed letter sends that status to `other`. For Absent the background must follow the spread to
 * win over it. The added "80" is the alpha of an eight-digit hex colour, 128 of 255 or about half,
 * and needs runningHead to be a six-digit one.
 */
const statuses: (StatusColours & {id: number; name: string})[] = [
  {id: 1, name: 'Present', ...present},
  {id: 2, name: 'Absent', ...absent, background: `${groundColours.runningHead}80`},
  {id: 3, name: 'Leave (In-Campus)', ...leave},
  {
    id: 4,
    name: 'Leave (Out-Campus)',
    colour: statusFills.partly,
    border: statusFills.partly,
    background: '#D8F3FD',
  },
  {
    id: 5,
    name: 'Medical (In-campus)',
    colour: '#cc570e',
    border: '#eb610c',
    background: '#d4a88e',
    letters: Colors.white,
  },
  {
    id: 6,
    name: 'Medical (Out-campus)',
    colour: '#e651ed',
    border: '#ca00d4',
    background: '#eaabed',
  },
];
/**
 * Also what a row without a statusid gets, since the lookup then finds no entry.
 */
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
  // The grid leaves out the admission number and keeps the room; a missing value reads "NA".
  facts: ({enrollmentno, roomno}, isGrid) => {
    const room = `Room No.: ${known(roomno)}`;
    return isGrid ? [room] : [`Adm. No: ${known(enrollmentno)}`, room];
  },
  // The chip's text is the id itself, such as "1", not the status's name.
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
  // Writes the id alone; chip and card take their new colours from it through byId.
  mark: ({id}) => ({statusid: id}),
};
