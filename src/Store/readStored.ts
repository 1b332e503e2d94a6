import {calendarEvent, timetableData} from '@/contract/attendance';
import {academicSession, choice} from '@/contract/common';
import {consentFormRecord} from '@/contract/consent';
import {
  applicationEntry,
  dashboardAlerts,
  dashboardCounts,
  dashboardData,
  parentDeskRecord,
  schoolLocation,
  socialConnectRecord,
} from '@/contract/home';
import {list, nonZero, record, text, type AnyKind, type Kind, type Of} from '@/contract/kinds';
import {classLeaveRecord, leaveBalance, staffLeaveRecord} from '@/contract/leave';
import {libraryBookRecord, libraryIssueRecord, masterData} from '@/contract/library';
import {ptmRecord} from '@/contract/meetings';
import {
  circularRecord,
  composeDetails,
  mailRecord,
  newsRecord,
  smsHistoryRecord,
} from '@/contract/messages';
import {approvalRequisition} from '@/contract/requisitions';
import {schoolRecord} from '@/contract/school';
import {syllabusRecord} from '@/contract/syllabus';

import {linkedProfile} from './linkedProfile';
import type {RootState} from './reducer';
import type {stored, StoredName} from './stored';

/** A row without this field can't be rendered, and would close its screen at every start. */
const having = <K extends Kind<object, unknown>>(field: keyof Of<K>, row: K) =>
  ((value: unknown) => {
    const known = row(value) as Of<K> | undefined;
    return known?.[field] === undefined ? undefined : known;
  }) as K;

/** Begins as an empty list. */
const timetable: Kind<Of<typeof timetableData>> = value =>
  Array.isArray(value) ? undefined : timetableData(value);

/** What a slice keeps as a whole action. */
const recorded = <K extends AnyKind>(payload: K) => record({type: text, payload});

const tiles = list(applicationEntry);
const mails = list(mailRecord);

type Field<Name extends StoredName> = (typeof stored)[Name]['fields'][number] &
  keyof RootState[Name];
type Descriptions = {
  [Name in StoredName]: {[F in Field<Name>]: Kind<RootState[Name][F], unknown>};
};

const descriptions: Descriptions = {
  theme: {theme: text, darkMode: nonZero},
  auth: {
    isLoggedIn: nonZero,
    userName: text,
    usertypeName: text,
    navigateToChangePassword: nonZero,
    enrollmentNo: text,
    mobileNo: text,
    transactionNo: text,
  },
  school: {schoolList: list(schoolRecord), selectedSchool: schoolRecord},
  studentTimeTable: {studentTimeTable: timetable},
  syllabus: {syllabusData: list(syllabusRecord)},
  consent: {consentData: list(consentFormRecord), status_array: list(choice)},
  dashboard: {
    dashboardData,
    dataOwner: text,
    userList: list(having('school_info', linkedProfile)),
    recentlyUsedServices: list(having('app_id', applicationEntry)),
    academicsDataList: tiles,
    communicationsDataList: tiles,
    digitalLearningDataList: tiles,
    parentCornerDataList: tiles,
    othersDataList: tiles,
    AllModules: tiles,
    alerts: dashboardAlerts,
    socialConnect: socialConnectRecord,
    parentDesk: parentDeskRecord,
    location: schoolLocation,
    dashboardCount: dashboardCounts,
  },
  ptm: {ptmData: list(ptmRecord), ptmDate: text},
  circulars: {circulars: list(circularRecord), sessions: list(academicSession)},
  events: {events: list(calendarEvent), news: list(newsRecord)},
  library: {
    BookList: recorded(list(libraryIssueRecord)),
    masterData: recorded(masterData),
    resultantBooks: recorded(list(libraryBookRecord)),
  },
  mail: {inbox: mails, outbox: mails, starredMail: mails, details: composeDetails},
  smshistory: {data: list(smsHistoryRecord)},
  requisition: {
    requisitionArray: list(approvalRequisition),
    store_array: list(choice),
    status_array: list(choice),
  },
  studentLeave: {
    student_leave_array: list(classLeaveRecord),
    status_array: list(choice),
    message: text,
  },
  myleaves: {
    teamLeave: list(staffLeaveRecord),
    leaveHistory: list(staffLeaveRecord),
    leaveType: list(leaveBalance),
  },
};

const fieldsOf = (slice: unknown, kinds: Record<string, AnyKind>) =>
  Object.entries(record(kinds)(slice) ?? {}).filter(([field]) => field in kinds);

/** The stored slices, read as the school's answers are: an older version may have stored something else. */
export const readStored = (state: Partial<RootState>) =>
  Object.fromEntries(
    Object.entries(descriptions).flatMap(([name, kinds]) => {
      const slice = state[name as StoredName];
      return slice ? [[name, Object.fromEntries(fieldsOf(slice, kinds))]] : [];
    }),
  ) as Partial<RootState>;
