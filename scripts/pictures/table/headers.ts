/*
 * Makes the page headers from a table of file names and icons, all through the same header scene.
 * A value of undefined is deliberate: the file still gets its header, but no icon name is passed
 * on.
 */
import {header} from '../scenes';
import type {Picture} from '../shapes';

/** Page headers by file, each with the icon that stands at its right. */
const icons = {
  'CommonIcon/screens_header_bg': undefined,
  AttendanceHeaderImage: 'spiral-calendar',
  staffAttendeceHeader: 'alarm-clock',
  mailBoxHeader: 'open-mailbox-with-raised-flag',
  circularHeader: 'megaphone',
  newsHeader: 'newspaper',
  smsHeader: 'mobile-phone-with-arrow',
  syllabusHeader: 'books',
  homeworkHeader: 'memo',
  elearningHeader: 'graduation-cap',
  EconnectHeader: 'laptop',
  QuizHeader: 'light-bulb',
  ptmHeader: 'handshake',
  lesson_planner_header: 'spiral-notepad',
  mytask_header_icon: 'clipboard',
  myStudentHeader: 'school',
  headerIcon: 'school',
  MeetingRemarks: 'busts-in-silhouette',
  staffDetailsAdmin: 'identification-card',
  admissionHeader: 'backpack',
  leaveHeader: 'luggage',
  'Transport/header': 'bus',
  'Transport/navigationHeader': 'compass',
  'StudentDetail/studentProfileBackground': undefined,
} satisfies Record<string, string | undefined>;

/**
 * The key becomes the path under Images, so 'Transport/header' gives 'Images/Transport/header.png'
 * with the bus.
 */
export const headerPictures: Record<string, Picture> = Object.fromEntries(
  Object.entries(icons).map(([file, icon]) => [`Images/${file}.png`, header(icon)]),
);
