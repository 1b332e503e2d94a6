/*
 * Computes visitors and meeting requests from their place in a list, so the same place in the same
 * school gives the same person and the same gaps. `visitorsOf` numbers parents and others
 * separately from 0, and `meetingsOf` borrows names, addresses and pictures from `visitor` for
 * requests written by hand. Remainders of the place decide which fields stay empty.
 */
import type {VisitorEntry, VisitorMeeting} from '../../src/contract/admin';
import {daysAgo, YMD} from '../core/dates';
import {fileAt} from '../core/files';
import {kept, type School} from '../core/schools';
import {families} from './people';
import {allPupils, colleagues} from './roster';

const purposes = [
  'Parent-teacher meeting',
  'Collecting the transfer certificate and the report cards of both children',
  '',
  'Fee receipt',
  'Medicine for the child',
];
const errands = ['Delivery of books', 'Interview', 'Repair of the copying machine', 'Bank'];
const companies = ['Saraswati Book Depot', 'Himalaya Motors', 'Doon Office Machines', ''];

/** The n-th visitor, newest first: five came today, then three a day; some left no time or photo. */
const visitor = (school: School, place: number, isParent: boolean): VisitorEntry => {
  const pupils = allPupils(school);
  // Steps of 37 spread the visitors over the roll instead of taking neighbours. The roll must not
  // be empty: the remainder would be NaN and `pupil` undefined.
  const pupil = pupils[(place * 37) % pupils.length]!;
  const staff = colleagues(school);
  const surname = pupil.name.split(' ').at(-1)!;
  // For a surname that is not listed, the parents' first names come from the first family, but the
  // pupil's surname stays.
  const {father, mother} = families.find(family => family.surname === surname) ?? families[0]!;
  const isWoman = place % 2 === 1;
  const other = families[(place * 3) % families.length]!;
  // Places 0 to 4 give 0 days, 5 to 7 give 1, 8 to 10 give 2.
  const ago = place < 5 ? 0 : Math.floor((place - 5) / 3) + 1;
  // Minutes of the day, 73 fewer for each further visitor of that day, which keeps the list newest
  // first: place 0 came at 15:10, and place 4 at 910 - 292 = 618, which is 10:18.
  const minutes = 15 * 60 + 10 - (place < 5 ? place : (place - 5) % 3) * 73;
  const at = (minute: number) => {
    const time = daysAgo(ago).add(minute, 'minute');
    return `${time.format(YMD)} ${time.format('HH:mm:ss')}.0`;
  };
  return {
    name: isParent ? `${isWoman ? mother : father} ${surname}` : `${other.father} ${other.surname}`,
    image_url:
      place % 4 === 3
        ? ''
        : fileAt(`teacher-${isParent && isWoman ? 'woman' : 'man'}-${(place % 3) + 1}.png`),
    stafffullname: staff[place % staff.length]!.name,
    studentfullname: isParent ? pupil.name : '',
    purpose: (isParent ? purposes : errands)[place % (isParent ? 5 : 4)],
    visitorpurpose: isParent ? `${pupil.section.fullname}, ${pupil.name}` : companies[place % 4],
    mobileno: place % 6 === 5 ? '' : `98${String(10000000 + place * 7919).slice(0, 8)}`,
    address: place % 5 === 4 ? '' : `${12 + place}, Rajpur Road, ${school.facts.city}`,
    ...(place === 8 ? {} : {intime: at(minutes)}),
    outtime: place % 5 === 0 ? '' : at(minutes + 35),
  };
};

type Counts = {parents: number; others: number};
export const visitorCounts = kept((_school: School): Counts => ({parents: 30, others: 14}));

export const visitorsOf = (school: School) => {
  // A higher count adds older visitors at the end, since place 0 stays the newest.
  const {parents, others} = visitorCounts(school);
  const list = (length: number, isParent: boolean) =>
    Array.from({length}, (_, place) => visitor(school, place, isParent));
  return {parent_visitors: list(parents, true), visitors: list(others, false)};
};

export const meetingStatuses = {1: 'Pending', 2: 'Approved', 3: 'Rejected', 4: 'New'} as const;
type Status = keyof typeof meetingStatuses;

/** Status, days ago and what the visit is about. */
const meetings: [Status, number, string][] = [
  [1, 0, 'Progress of my son in Mathematics'],
  [1, 0, ''],
  [1, 1, 'Leave for a family wedding in Kochi from the 4th to the 9th, and the homework meanwhile'],
  // Its visitor takes the request back before anybody can decide.
  [1, 1, 'Change of the bus stop'],
  [4, 0, 'Introduction of a new sports coach'],
  [2, 2, 'Scholarship papers'],
  // Its visit is closed: remarks are no longer taken.
  [2, 9, 'Donation to the library'],
  [3, 4, 'Sale of insurances'],
  [2, 5, 'Report card of the half year'],
];

/** What the sample teacher is asked for. */
export const meetingsOf = kept((school: School): VisitorMeeting[] =>
  meetings.map(([statusid, ago, purpose], place) => {
    const visit = visitor(school, place * 2 + 1, true);
    const day = daysAgo(ago).format('DD-MM-YYYY');
    // Places 2, 5 and 8 become the enquiries 7001 to 7003, while parents take their id from their
    // place. So 7001 exists twice, and an id is unique only together with its type.
    const isEnquiry = place % 3 === 2;
    return {
      // Each type is numbered by itself.
      id: 7001 + (isEnquiry ? Math.floor(place / 3) : place),
      type: isEnquiry ? 'Enquiry' : 'Parent',
      name: visit.name,
      mobileno: place === 4 ? '' : `98370${41200 + place * 13}`,
      intime: `${day} ${10 + (place % 4)}:${place % 2 ? '30' : '05'}`,
      outtime: statusid === 2 ? `${day} ${11 + (place % 4)}:15` : '',
      purpose,
      statusid: place % 2 ? String(statusid) : statusid,
      status_name: meetingStatuses[statusid],
      address: visit.address,
      visitor_image: visit.image_url,
    };
  }),
);
/**
 * This and the next id are places 3 and 6 of `meetings`, both of type Parent; a row added above
 * them shifts both.
 */
export const withdrawnMeeting = 7004;
export const closedMeeting = 7007;
