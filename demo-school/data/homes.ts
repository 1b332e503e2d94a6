/*
 * Gives pupils a home and a bus route and shapes them into records. `homesOf` holds one map per
 * school, from profile id to home, and `withHome` reads it at each call, so a changed home shows
 * at once. `myStudent` needs no such state and derives the bus from the roll number.
 */
import type {Sent} from '../../src/contract/kinds';
import type {MyStudentRecord, studentLocationEntry} from '../../src/contract/pupils';
import {kept, type School} from '../core/schools';
import {allPupils, type Pupil} from './roster';

type Home = {latitude?: number | string | null; longitude?: number | string | null};

/** Homes around the school, in all forms in which schools hold them: some have none. */
const homeOf = ({facts}: School, place: number): Home => {
  // Moves north by 0 to 0.0195 degrees: place 3 gives 21 / 2000 = 0.0105. `toFixed` returns a
  // text, hence the outer `Number`.
  const latitude = Number((facts.latitude + ((place * 7) % 40) / 2000).toFixed(6));
  const longitude = Number((facts.longitude - ((place * 11) % 40) / 2000).toFixed(6));
  // The forms need separate care: `Number` turns '' and null into 0, but a missing value into NaN.
  const forms: Home[] = [
    {latitude, longitude},
    {latitude: String(latitude), longitude: String(longitude)},
    {latitude: '0.0', longitude: '0.0'},
    {latitude, longitude},
    {},
    {latitude: null, longitude: null},
    {latitude: String(latitude), longitude: String(longitude)},
    {latitude: '', longitude: ''},
    {latitude, longitude},
    {latitude: String(latitude), longitude: ''},
  ];
  return forms[place % forms.length]!;
};

/** By the pupil's profile; a new home stays until the school is reset. */
export const homesOf = kept(
  (school: School) =>
    new Map(
      allPupils(school).map(({studentprofileid}, place) => [
        studentprofileid,
        homeOf(school, place),
      ]),
    ),
);

/**
 * Without an entry in the map the spread adds nothing, and the record simply lacks coordinates.
 */
export const withHome = (school: School, pupil: Pupil) =>
  ({
    id: pupil.studentid,
    studentprofileid: pupil.studentprofileid,
    name: pupil.name,
    classname: pupil.section.fullname,
    enrollmentno: pupil.enrollmentno,
    image_url: pupil.photo,
    ...homesOf(school).get(pupil.studentprofileid),
  }) satisfies Sent<typeof studentLocationEntry> & {id: number};

const stops = ['Clock Tower', 'Gandhi Park', 'Railway Station', ''];

/** Some pupils come without the bus, and of those no stop is sent. */
export const myStudent = (pupil: Pupil): MyStudentRecord => {
  // A roll number that is no number counts as 0, which means no bus.
  const seat = Number(pupil.rollno) || 0;
  const stop = stops[seat % stops.length];
  const route = `Route ${(seat % 5) + 1}`;
  // Spreading the 0 of `seat % 3` adds no keys. Seat 5 gets Route 1 and 'Gandhi Park', seat 6 no
  // bus, and seat 7 Route 3 with an empty stop.
  return {
    id: pupil.studentid,
    studentprofileid: pupil.studentprofileid,
    name: pupil.name,
    enrollmentno: pupil.enrollmentno,
    classname: pupil.section.fullname,
    roll_no: String(pupil.rollno),
    image_url: pupil.photo,
    mobile: pupil.mobile,
    ...(seat % 3 && {
      pickupbusroutename: route,
      pickupbusstop: stop,
      dropbusroutename: route,
      dropbusstop: stop,
    }),
  };
};
