import type {
  StaffTransportRecord,
  StaffTransportReply,
  TransportRecord,
  TransportReply,
  vehiclePositionRecord,
  vehiclePositionReply,
} from '../../src/contract/campus';
import type {Sent} from '../../src/contract/kinds';
import {now} from '../core/dates';
import {done, filled, onlyFields, required, type Endpoints} from '../core/endpoints';
import {fileAt} from '../core/files';
import {Page} from '../core/replies';
import {refuse} from '../core/request';
import {kept, type School, type Student} from '../core/schools';
import {recordOf} from '../data/pupilRecords';
import {pupilWithProfile} from '../data/roster';
import {stops} from '../data/transport';

/** How the school tells where a child's bus is. */
type Tracking = 'map' | 'page' | 'stops' | 'none';

const trackings: Tracking[] = ['map', 'page', 'stops', 'none'];
const trackingOf = ({studentprofileid}: Student) =>
  trackings[((studentprofileid - 1) % 100) % trackings.length]!;

const place = ({studentprofileid}: Student) => (studentprofileid - 1) % 100;
const busOf = (student: Student) => `UK07 PA ${2210 + place(student)}`;

const transportOf = (school: School, student: Student): TransportRecord => {
  const page = trackingOf(student) === 'page' ? `${school.record.domain}/live/bus` : '';
  const route = 1 + (place(student) % 3);
  const stop = stops[place(student) % stops.length]!;
  return {
    pickup_route: `Route ${route} – ${stops[0]}`,
    pickup_stop: stop,
    pickup_time: '07:15 AM',
    vehicleno: busOf(student),
    pickup_tracking_url: page,
    first_incharge_name: 'Kamla Devi',
    first_incharge_contactno: '9412055510',
    firstincharge_imageurl: fileAt('teacher-woman-2.png'),
    drop_route: `Route ${route} – ${stops[0]}`,
    drop_stop: stop,
    drop_time: '02:40 PM',
    drop_vehicleno: busOf(student),
    drop_tracking_url: page,
    drop_first_incharge_name: 'Harish Bora',
    drop_first_incharge_contactno: '9412055511',
    drop_firstincharge_imageurl: fileAt('teacher-man-1.png'),
    drop_driver_name: 'Mahesh Thapa',
    drop_driver_contactno: '9412055512',
    drop_driver_imageurl: '',
    drop_conductor_name: 'Suresh Lal',
    drop_conductor_contactno: '',
    drop_conductor_imageurl: fileAt('teacher-man-3.png'),
  };
};

const transportReply = (school: School, student: Student): TransportReply => ({
  ...done,
  data: {transport_data: trackingOf(student) === 'none' ? {} : transportOf(school, student)},
});

/** The school has not filled in everything. */
const staffTransport: StaffTransportRecord = {
  first_incharge_name: 'Kamla Devi',
  first_incharge_contactno: '9412055510',
  firstincharge_imageurl: fileAt('teacher-woman-2.png'),
  driver_name: 'Mahesh Thapa',
  driver_contactno: '9412055512',
  driver_imageurl: fileAt('teacher-man-2.png'),
  conductor_name: 'Suresh Lal',
  conductor_contactno: '9412055513',
  conductor_imageurl: '',
  drop_first_incharge_name: 'Harish Bora',
  second_incharge_contactno: '9412055511',
  drop_firstincharge_imageurl: fileAt('teacher-man-1.png'),
  drop_driver_name: '',
  drop_driver_contactno: '9412055514',
  drop_conductor_name: 'Suresh Lal',
  pickup_route: `Route 2 – ${stops[0]}`,
  pickup_stop: stops[4],
  pickup_time: '07:05 AM',
  drop_route: '',
  drop_stop: stops[4],
  drop_time: '03:20 PM',
};

const roundMinutes = 8;
const radius = 0.009;

/** A bus that drives around the school by the clock. */
const positionOf = (school: School, student: Student): Sent<typeof vehiclePositionRecord> => {
  const round = (now().valueOf() / 60_000 / roundMinutes) % 1;
  const angle = 2 * Math.PI * round;
  const latitude = Number(school.facts.latitude) + radius * Math.sin(angle);
  const longitude = Number(school.facts.longitude) + radius * 1.4 * Math.cos(angle);
  const isText = place(student) % 2 === 0;
  return {
    current_latitude: isText ? latitude.toFixed(6) : latitude,
    current_longitude: isText ? longitude.toFixed(6) : longitude,
    registrationno: busOf(student),
    update_address: `, near ${stops[Math.floor(round * stops.length)]}`,
    is_tacking_url: trackingOf(student) === 'page' ? 1 : isText ? '0' : 0,
  };
};

/** When a child's bus was first asked for: one of them falls silent soon after. */
const askedSince = kept((_: Student) => now());
const secondsToSilence = 25;

const isSilent = (student: Student) =>
  trackingOf(student) === 'none' ||
  (trackingOf(student) === 'stops' && now().diff(askedSince(student), 'second') > secondsToSilence);

const busPage = () => {
  const at = Math.floor(((now().valueOf() / 60_000 / roundMinutes) % 1) * stops.length);
  const rows = stops.map(
    (stop, index) =>
      `<li style="padding:10px 0 10px 14px;border-left:4px solid ${index > at ? '#d5dee8' : '#00b2f4'}">` +
      `${stop}${index === at ? ' <b>– here now</b>' : ''}</li>`,
  );
  return new Page(
    `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
      `<meta http-equiv="refresh" content="10"><title>Bus tracking</title>` +
      `<body style="margin:16px;font:16px/1.4 sans-serif;color:#0f2641"><h2>Your bus today</h2>` +
      `<ul style="list-style:none;margin:0;padding:0">${rows.join('')}</ul></body></html>`,
  );
};

export const transport: Endpoints = {
  open: {'GET live/bus': busPage},
  student: {
    'GET api/mobile/studentTransportData': ({school, student, query}): TransportReply => {
      filled(query, 'studentprofileid');
      return transportReply(school, student);
    },
    'GET api/mobile/vehicleTracking': ({
      school,
      student,
      query,
    }): Sent<typeof vehiclePositionReply> => {
      filled(query, 'studentprofileid');
      return {
        ...done,
        data: {student_vehicle_data: isSilent(student) ? {} : positionOf(school, student)},
      };
    },
  },
  staff: {
    'GET api/employee/TransportDetails': ({query}): StaffTransportReply => {
      onlyFields(query);
      return {...done, data: {transport_data: staffTransport}};
    },
    'POST api/employee/studentTransportData': ({school, fields}): TransportReply => {
      const id = required(fields, 'studentprofileid');
      const pupil = pupilWithProfile(school, id) ?? refuse(404, 'No such student');
      return transportReply(school, recordOf(pupil, school));
    },
  },
};
