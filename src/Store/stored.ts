import type {RootState} from './reducer';

type Stored = {
  [Name in keyof RootState]?: {
    /** in bytes */
    share: number;
    fields: readonly (keyof RootState[Name])[];
  };
};

/**
 * What a restart keeps of the slices; `readStored.ts` reads it. Every other field begins anew, busy flags
 * among them. Android can't read an entry of over 2 MB back, and the session with it: the shares stay under
 * 1.5 MB together.
 */
export const stored = {
  theme: {share: 1_000, fields: ['theme', 'darkMode']},
  auth: {
    share: 4_000,
    fields: [
      'isLoggedIn',
      'userName',
      'usertypeName',
      'navigateToChangePassword',
      'enrollmentNo',
      'mobileNo',
      'transactionNo',
    ],
  },
  school: {share: 60_000, fields: ['schoolList', 'selectedSchool']},
  studentTimeTable: {share: 80_000, fields: ['studentTimeTable']},
  syllabus: {share: 60_000, fields: ['syllabusData']},
  consent: {share: 60_000, fields: ['consentData', 'status_array']},
  dashboard: {
    share: 200_000,
    fields: [
      'dashboardData',
      'dataOwner',
      'userList',
      'recentlyUsedServices',
      'academicsDataList',
      'communicationsDataList',
      'digitalLearningDataList',
      'parentCornerDataList',
      'othersDataList',
      'AllModules',
      'alerts',
      'socialConnect',
      'parentDesk',
      'location',
      'dashboardCount',
    ],
  },
  ptm: {share: 60_000, fields: ['ptmData', 'ptmDate']},
  circulars: {share: 280_000, fields: ['circulars', 'sessions']},
  events: {share: 120_000, fields: ['events', 'news']},
  library: {share: 60_000, fields: ['BookList', 'masterData', 'resultantBooks']},
  mail: {share: 350_000, fields: ['inbox', 'outbox', 'starredMail', 'details']},
  smshistory: {share: 60_000, fields: ['data']},
  requisition: {share: 30_000, fields: ['requisitionArray', 'store_array', 'status_array']},
  studentLeave: {share: 30_000, fields: ['student_leave_array', 'status_array', 'message']},
  myleaves: {share: 30_000, fields: ['teamLeave', 'leaveHistory', 'leaveType']},
} as const satisfies Stored;

export type StoredName = keyof typeof stored;
