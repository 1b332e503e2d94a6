/*
 * Joins the endpoint tables of the single features into one table, `endpoints`, split by who may
 * call. The list `features` is walked once for each kind, and the handlers found under that kind
 * land in one flat object keyed by method and address. The `outside` part is merged from three
 * tables of its own, whose handlers take an OutsideCall. This happens once, on loading, so a
 * handler added to a feature's table later is not picked up.
 */
import type {Endpoints, OutsideCall} from '../core/endpoints';
import {adminReports} from './adminReports';
import {attendance} from './attendance';
import {authoring} from './authoring';
import {campus} from './campus';
import {choiceLists} from './choices';
import {complaints} from './complaints';
import {consent} from './consent';
import {directory} from './directory';
import {elearning, filmPictures} from './elearning';
import {feedback} from './feedback';
import {fees} from './fees';
import {outside} from './gateways';
import {home} from './home';
import {homes} from './homes';
import {homework} from './homework';
import {hostel} from './hostel';
import {inspections} from './inspections';
import {leave} from './leave';
import {lessons} from './lessons';
import {library} from './library';
import {liveclasses} from './liveclasses';
import {mail} from './mail';
import {markentry} from './markentry';
import {marking} from './marking';
import {media} from './media';
import {messages} from './messages';
import {payments} from './payments';
import {mapsService} from './places';
import {progress} from './progress';
import {ptm} from './ptm';
import {quiz} from './quiz';
import {requisitions} from './requisitions';
import {signin} from './signin';
import {staffAttendance} from './staffAttendance';
import {staffHomework} from './staffHomework';
import {staffLeave} from './staffLeave';
import {staffMail} from './staffMail';
import {staffSessions} from './staffSessions';
import {staffWork} from './staffWork';
import {syllabus} from './syllabus';
import {transport} from './transport';
import {visitors} from './visitors';
import {wallet} from './wallet';

/** Every feature's endpoints; a new feature adds its file here. */
const features: Endpoints[] = [
  signin,
  home,
  messages,
  mail,
  staffMail,
  campus,
  choiceLists,
  homes,
  consent,
  feedback,
  attendance,
  staffAttendance,
  homework,
  staffHomework,
  syllabus,
  leave,
  staffLeave,
  fees,
  payments,
  quiz,
  liveclasses,
  staffSessions,
  progress,
  markentry,
  ptm,
  elearning,
  authoring,
  lessons,
  transport,
  library,
  media,
  wallet,
  marking,
  hostel,
  inspections,
  complaints,
  requisitions,
  adminReports,
  visitors,
  directory,
  staffWork,
];

/**
 * A feature without this kind gives undefined, which Object.assign skips, so the result is an
 * object even if no feature has the kind. Where two features declare the same key, the one later
 * in the list silently wins.
 */
const all = <Kind extends keyof Endpoints>(kind: Kind) =>
  Object.assign({}, ...features.map(feature => feature[kind])) as Required<Endpoints>[Kind];

/**
 * The spreads follow the same rule: on an equal key mapsService beats filmPictures, and that beats
 * outside.
 */
export const endpoints = {
  outside: {...outside, ...filmPictures, ...mapsService} as Record<
    string,
    (call: OutsideCall) => unknown
  >,
  open: all('open'),
  student: all('student'),
  staff: all('staff'),
  shared: all('shared'),
};
