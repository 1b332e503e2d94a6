/*
 * Serves roll calls of hostel residents floor by floor. A floor's residents are derived from the
 * pupil roster, while marked attendance lies in one Map per school, under a key of date, hostel,
 * floor and frequency. Saving replaces the list under its key, and the listing of a day reads the
 * hostel, floor and frequency back out of the keys. Both rely on `kept` handing out the same Map
 * at each call for a school.
 */
import type {HostelMasterData, HostelStudentAttendance} from '../../src/contract/marking';
import {DMY, today} from '../core/dates';
import {kept, type School} from '../core/schools';
import {choices} from '../core/text';
import {allPupils} from './roster';

export const hostelMaster = {
  hostel_att_status_array: choices(
    'Present, Absent, Leave (In-Campus), Leave (Out-Campus), Medical (In-campus), Medical (Out-campus)',
  ),
  hostel_array: choices('Himalaya House, Ganga House, New Block'),
  hostel_floor_array: [
    {id: 11, name: 'Ground Floor', hostelid: 1},
    {id: 12, name: 'First Floor', hostelid: 1},
    {id: 21, name: 'Ground Floor', hostelid: 2},
    {id: 22, name: 'Dormitory', hostelid: 2},
    {id: 31, name: 'Ground Floor', hostelid: 3},
  ],
  hostel_frequency_array: choices('Morning Roll Call, Evening Roll Call, Night Check'),
} satisfies HostelMasterData;

/** Who lives on a floor: boys or girls, from this place on, so many. Nobody has moved into the new block. */
const residents: Record<string, [gender: string, from: number, count: number]> = {
  11: ['Male', 0, 36],
  12: ['Male', 36, 28],
  21: ['Female', 0, 32],
  22: ['Female', 32, 300],
};

/** What the school knows of a resident; it wants all of it back with each save. */
export type Resident = HostelStudentAttendance & {
  studentid: number;
  studentprofileid: number;
  bedno: string | null;
  guardian: null;
};

export const residentsOf = (school: School, floorid: unknown): Resident[] => {
  // A floor without an entry gets a count of 0 and so an empty list, not an error.
  const [gender, from, count] = residents[String(floorid)] ?? ['', 0, 0];
  // Four places share a room: place 5 lives in 102, bed B. Place 3 has room 101 but no bed, and
  // place 16 a bed but no room, so either can be null alone.
  return allPupils(school)
    .filter(pupil => pupil.gender === gender)
    .slice(from, from + count)
    .map(({studentid, studentprofileid, name, enrollmentno, rollno}, place) => ({
      ...{studentid, studentprofileid, name, enrollmentno},
      admNo: enrollmentno,
      rollNo: rollno || null,
      roomno: place % 17 === 16 ? null : String(101 + Math.floor(place / 4)),
      bedno: place % 3 ? 'ABCD'[place % 4]! : null,
      guardian: null,
      statusid: 1,
    }));
};

type Place = {date: string; hostelid: unknown; floorid: unknown; frequencyid: unknown};

/**
 * Everything becomes text, so floor 11 and floor "11" find the same record. No part may contain
 * "|", at which hostelRecordsOf splits the key.
 */
const keyOf = ({date, hostelid, floorid, frequencyid}: Place) =>
  [date, hostelid, floorid, frequencyid].map(String).join('|');

/** The records that are kept. Two of today's mornings are marked already. */
const records = kept((school: School) => {
  const date = today().format(DMY);
  const marked = [
    {date, hostelid: 1, floorid: 11, frequencyid: 1},
    {date, hostelid: 2, floorid: 22, frequencyid: 1},
  ];
  // Multiples of 7 modulo 43 scatter the exceptions: index 0 gets status 2, index 19 status 6 (133
  // % 43 = 4), index 1 falls outside the five and gets 1.
  return new Map<string, HostelStudentAttendance[]>(
    marked.map(place => [
      keyOf(place),
      residentsOf(school, place.floorid).map((resident, index) => ({
        ...resident,
        statusid: [2, 3, 4, 5, 6][(index * 7) % 43] ?? 1,
      })),
    ]),
  );
});

export const hostelRecord = (school: School, place: Place) => records(school).get(keyOf(place));

export const saveHostelRecord = (
  school: School,
  place: Place,
  students: HostelStudentAttendance[],
) => void records(school).set(keyOf(place), students);

/**
 * `date` must be written in the DMY format of the keys, since it is compared as text.
 */
export const hostelRecordsOf = (school: School, date: string) =>
  [...records(school).keys()]
    .map(key => key.split('|'))
    .filter(([day]) => day === date)
    .map(([, hostelid, floorid, frequencyid]) => ({
      hostel_name: hostelMaster.hostel_array.find(({id}) => String(id) === hostelid)?.name,
      hostel_id: hostelid!,
      floorid: Number(floorid),
      frequencyid: Number(frequencyid),
    }));
