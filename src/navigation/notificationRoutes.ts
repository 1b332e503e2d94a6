import type {PlainRoute} from './params';

/** The screen of each kind of notification. */
export const screenForNotificationType: Record<string, PlainRoute> = {
  Quiz: 'QuizMainScreen',
  Communication: 'MailBox',
  'E-Connect': 'Econnect',
  'Student Homework': 'HomeworkMainScreen',
  'Student Circular': 'CircularListing',
  Remarks: 'RemarkScreen',
  'Student Event': 'CalendarView',
  'Student Attendance': 'Attendance',
  'Student Fees': 'FeeMainScreen',
  News: 'NewsList',
  'Student Result': 'ResultScreen',
  'Issue Book': 'Library',
  'Cheque Bounce': 'FeeMainScreen',
  'E-Resource': 'Download',
  Syllabus: 'Syllbus',
  'Infirmary Visit': 'Infirmary',
  ELearning: 'ELearningMainScreen',
  Rfid: 'Rfid',
  OtherReports: 'OtherReports',
  FeeChallan: 'FeeChallan',
  ChallanDetails: 'ChallanDetails',
};

/** The takings of the whole school are an administrator's; everybody else has fees of their own. */
export const routeForNotification = (type: unknown, isAdmin: boolean): PlainRoute => {
  const known = typeof type === 'string' && Object.hasOwn(screenForNotificationType, type);
  const route = (known && screenForNotificationType[type]) || 'Dashboard';
  return isAdmin && route === 'FeeMainScreen' ? 'Fee' : route;
};

/** The notification list knows no screen for these. */
const pushOnly = ['Rfid', 'OtherReports', 'FeeChallan', 'ChallanDetails'];

export const routeForListed = (type: string | undefined, isAdmin: boolean): PlainRoute =>
  pushOnly.includes(type ?? '') ? 'Dashboard' : routeForNotification(type, isAdmin);
