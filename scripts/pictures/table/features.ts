/*
 * Draws the icons by which the app's features are recognised, in up to three styles from one row.
 * A loop at load time turns each row into a full tile for the grid, a pale tile for the recently
 * used and a navy tile for the lists, and a second loop adds the side menu. Both write into one
 * shared record, which the export copies and completes with two plain line icons. Changing a row's
 * icon changes it in all its styles at once, while its tint reaches only the first two.
 */
import {colours, line, paleTile, tile, type Picture, type Tint} from '../shapes';

/** Every feature has one icon and one colour, wherever it appears: in the grids, recently used, in lists. */
type Feature = [icon: string, tint: Tint, grid: string, recent?: string, list?: string];

/**
 * The last two places may be left out: a row with three paths gives three pictures, 'FeeChallan'
 * gives two and 'Academics/SyllabusIcon' only one. That last row repeats the icon and tint of the
 * syllabus row before it, so the two must be changed together to stay alike.
 */
const features: Feature[] = [
  ['trophy', 'orange', 'Academics/Achievement', 'Achievement', 'academic/achievement'],
  ['calendar-check', 'green', 'Academics/Attendance', 'Attendance', 'academic/attendance'],
  ['notebook', 'violet', 'Academics/Homework', 'Homework', 'academic/homework'],
  ['chart-line-up', 'sky', 'Academics/Performance', 'Performance', 'academic/performance'],
  ['exam', 'pink', 'Results/Results', 'Results', 'academic/results'],
  ['chat-centered-text', 'teal', 'Academics/Remarks', 'remark', 'academic/remarks'],
  ['list-checks', 'orange', 'Academics/syllabus123', 'Syllabus', 'academic/syllabus'],
  ['list-checks', 'orange', 'Academics/SyllabusIcon'],
  ['table', 'sky', 'Academics/TimeTable', 'TimeTable1', 'academic/timetable'],
  [
    'suitcase-rolling',
    'orange',
    'Communication/ApplyLeave',
    'ApplyLeave',
    'communication/apply-leaves',
  ],
  ['calendar-dots', 'red', 'Communication/Calendar', 'Calendar', 'communication/calendar'],
  ['megaphone', 'sky', 'Communication/Circular', 'Circulars', 'communication/circular'],
  ['images', 'pink', 'Communication/ImageGallery', 'ImageGallery', 'communication/image-gallery'],
  ['envelope', 'violet', 'Communication/MailBox', 'MailBox', 'communication/mail-box'],
  ['newspaper', 'green', 'Communication/News', 'News', 'communication/news'],
  [
    'chat-circle-dots',
    'teal',
    'Communication/SMSHistory',
    'SMSHistory',
    'communication/sms-history',
  ],
  ['squares-four', 'navy', 'Communication/OtherApps', 'OtherApps'],
  ['chats-circle', 'orange', 'Discussion', 'Discussion', 'digital-learning/discussion'],
  ['video-camera', 'sky', 'E-Connect', 'E-Connect', 'digital-learning/e-connect'],
  ['graduation-cap', 'violet', 'E-Learning', 'elearning', 'digital-learning/e-learning'],
  ['lightbulb', 'pink', 'Quiz', 'Quiz', 'digital-learning/quiz'],
  ['identification-card', 'sky', 'ParentCorner/Attender', 'Attender', 'parent-desk/attender'],
  ['signature', 'teal', 'ParentCorner/ConsentForm', 'ConsentForm', 'parent-desk/consent-form'],
  ['star', 'orange', 'ParentCorner/Feedback', 'Feedback', 'parent-desk/feedback'],
  ['currency-inr', 'green', 'ParentCorner/Fees', 'Fees', 'parent-desk/fees'],
  ['wallet', 'violet', 'ParentCorner/ImprestAccount', 'ImprestAccount', 'parent-desk/wallet'],
  ['first-aid-kit', 'red', 'ParentCorner/Infirmary', 'Infirmary', 'parent-desk/infirmary'],
  ['shopping-bag', 'pink', 'ParentCorner/SaleItem', 'SaleItem', 'parent-desk/sale-item'],
  ['receipt', 'navy', 'FeeChallan', 'FeeChallan'],
  ['download-simple', 'sky', 'Others/Downloads', 'Downloads', 'others/downloads'],
  ['bus', 'orange', 'Others/Transport', 'Transport', 'others/transport'],
  ['fork-knife', 'green', 'Others/MealMenu', 'MealMenu', 'others/meal-menu'],
  ['books', 'violet', 'Others/Library', 'Library', 'others/library'],
  ['file-text', 'teal', 'Others/OtherReports', 'OtherReports'],
  ['contactless-payment', 'navy', 'Others/RFID', 'RFID'],
];

/**
 * Keys are file names and values are icon names without a style ending, since paleTile adds
 * '-duotone' itself.
 */
const menuEntries = {
  Refresh: 'arrows-clockwise',
  ChangePassword: 'lock-key',
  ParentDesk: 'headset',
  AboutUs: 'info',
  rateUs: 'star',
  logOut: 'sign-out',
};

/**
 * Filled by the two loops below and keyed by full path; two rows with the same path would leave
 * only the later drawing.
 */
const drawn: Record<string, Picture> = {};
for (const [icon, tint, grid, recent, list] of features) {
  // The tile helper uses the name as given, so the style ending is added here. For the first row
  // this draws 'trophy-fill' in orange at 64 points, or 192 pixels.
  drawn[`Images/DashboardIcon/${grid}.png`] = tile(`${icon}-fill`, tint);
  // Takes the bare name, because paleTile appends its own ending; one added here would be doubled.
  if (recent) drawn[`Images/DashboardIcon/RecentViewIcon/${recent}.png`] = paleTile(icon, tint);
  // The lists use navy for every feature, whatever tint the row names.
  if (list) drawn[`Images/services-icon/theme-blue/${list}.png`] = tile(`${icon}-fill`, 'navy');
}
// Menu entries share one tint and are smaller than the recently used ones: 32 points in place of
// 44, so 96 pixels in place of 132.
for (const [name, icon] of Object.entries(menuEntries)) {
  drawn[`Images/DashboardIcon/SidebarIcon/${name}.png`] = paleTile(icon, 'sky', 32);
}

/**
 * These two are bare line icons without a tile, so they carry their full names with '-bold' and a
 * colour of their own. Standing after the spread, they would win over a drawn entry with the same
 * path.
 */
export const featurePictures: Record<string, Picture> = {
  ...drawn,
  'Images/DashboardIcon/SidebarIcon/addUserIcon.png': line('user-plus-bold', colours.secondary, 24),
  'Images/DashboardIcon/SidebarIcon/forWordIcon.png': line('caret-right-bold', '#ffffff', 20),
};
