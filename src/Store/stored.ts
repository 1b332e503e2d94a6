import {calendarEvent, timetableData} from '@/contract/attendance';
import {libraryBookRecord, libraryIssueRecord, masterData} from '@/contract/campus';
import {academicSession, choice} from '@/contract/common';
import {consentFormRecord} from '@/contract/consent';
import {syllabusRecord} from '@/contract/coursework';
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
import {
  circularRecord,
  composeDetails,
  mailRecord,
  newsRecord,
  smsHistoryRecord,
} from '@/contract/messages';
import {ptmRecord} from '@/contract/progress';
import {schoolRecord} from '@/contract/school';
import {approvalRequisition} from '@/contract/stafftools';

import {linkedProfile} from './linkedProfile';
import type {RootState} from './reducer';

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

type Stored = {
  [Name in keyof RootState]?: {
    /** in bytes */
    share: number;
    fields: {[Field in keyof RootState[Name]]?: Kind<RootState[Name][Field], unknown>};
  };
};

/**
 * What a restart keeps of the slices, read as the school's answers are: an older version may have stored
 * something else. Every other field begins anew, busy flags among them. Android can't read an entry of over
 * 2 MB back, and the session with it: the shares stay under 1.5 MB together.
 */
export const stored = {
  theme: {share: 1_000, fields: {theme: text, darkMode: nonZero}},
  auth: {
    share: 4_000,
    fields: {
      isLoggedIn: nonZero,
      userName: text,
      usertypeName: text,
      navigateToChangePassword: nonZero,
      enrollmentNo: text,
      mobileNo: text,
      transactionNo: text,
    },
  },
  school: {
    share: 60_000,
    fields: {schoolList: list(schoolRecord), selectedSchool: schoolRecord},
  },
  studentTimeTable: {share: 80_000, fields: {studentTimeTable: timetable}},
  syllabus: {share: 60_000, fields: {syllabusData: list(syllabusRecord)}},
  consent: {
    share: 60_000,
    fields: {consentData: list(consentFormRecord), status_array: list(choice)},
  },
  dashboard: {
    share: 200_000,
    fields: {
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
  },
  ptm: {share: 60_000, fields: {ptmData: list(ptmRecord), ptmDate: text}},
  circulars: {
    share: 280_000,
    fields: {circulars: list(circularRecord), sessions: list(academicSession)},
  },
  events: {share: 120_000, fields: {events: list(calendarEvent), news: list(newsRecord)}},
  library: {
    share: 60_000,
    fields: {
      BookList: recorded(list(libraryIssueRecord)),
      masterData: recorded(masterData),
      resultantBooks: recorded(list(libraryBookRecord)),
    },
  },
  mail: {
    share: 350_000,
    fields: {inbox: mails, outbox: mails, starredMail: mails, details: composeDetails},
  },
  smshistory: {share: 60_000, fields: {data: list(smsHistoryRecord)}},
  requisition: {
    share: 30_000,
    fields: {
      requisitionArray: list(approvalRequisition),
      store_array: list(choice),
      status_array: list(choice),
    },
  },
  studentLeave: {
    share: 30_000,
    fields: {
      student_leave_array: list(classLeaveRecord),
      status_array: list(choice),
      message: text,
    },
  },
  myleaves: {
    share: 30_000,
    fields: {
      teamLeave: list(staffLeaveRecord),
      leaveHistory: list(staffLeaveRecord),
      leaveType: list(leaveBalance),
    },
  },
} satisfies Stored;
