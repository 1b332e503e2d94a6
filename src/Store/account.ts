import {createAction} from '@reduxjs/toolkit';

import type {DashboardData} from '@/contract/home';
import type {SchoolRecord} from '@/contract/school';
import {isSame} from '@/lib/isSame';

import {identityOf, profileIdentity, type LinkedProfile} from './linkedProfile';
import type {RootState} from './reducer';
import {sectionLists} from './sections';

/** Everything that changes when the phone becomes another account's. */
export type Account = {
  school: SchoolRecord | null;
  token: string;
  student: DashboardData;
  userList?: LinkedProfile[];
  userName?: string;
  password?: string;
  usertypeName?: string;
};

/** The one way into an account: no reader ever sees one student's token beside another's ids. */
export const enterAccount = createAction<Account>('account/enter');

/** A fresh record of the signed-in student, with the sections built from it. */
export const storeStudent = createAction<DashboardData>('account/storeStudent');

/** The user leaves: nothing that the school sent about a student stays on the phone. */
export const leaveAccount = createAction('account/leave');

/** A screen could not render what stands in the store. */
export const dropLists = createAction('account/dropLists');

export const forgetStudent = (state: RootState, initial: RootState): RootState => ({
  ...initial,
  ...pick(state, ['theme', 'auth', 'school']),
  dashboard: {
    ...initial.dashboard,
    recentlyUsedServices: state.dashboard.recentlyUsedServices,
  },
});

const kept = ['startup', 'theme', 'auth', 'school', 'dashboard', 'addUserSchool'] as const;

/** What the dashboard shows beside the student's record. */
const answers = ['alerts', 'dashboardCount', 'socialConnect', 'parentDesk', 'location'] as const;

/** What a student's and a teacher's tests show beside the one that runs. */
const testLists = ['quizData', 'teacherQuizData', 'teacherCompleteQuizData', 'quizResult'] as const;
const chosenFees = ['selected_feeData', 'amountToPay', 'confirmedOrders'] as const;
const chosenLesson = ['classid', 'subjectid', 'chapterid', 'topicid', 'subtopicid'] as const;

/** The session and what the user is doing stay; each open screen loads its lists anew. */
export const withoutLists = (state: RootState, initial: RootState): RootState => ({
  ...initial,
  ...pick(state, [...kept, 'employeeData']),
  quiz: {...state.quiz, ...pick(initial.quiz, testLists)},
  fees: {...initial.fees, ...pick(state.fees, chosenFees)},
  eLearning: {...initial.eLearning, ...pick(state.eLearning, chosenLesson)},
  startup: {...state.startup, drops: state.startup.drops + 1},
  dashboard: {...state.dashboard, ...pick(initial.dashboard, answers)},
});

/** Stored lists belong to one student: another one starts with empty slices, in the same step. */
export const enterStudent = (
  state: RootState,
  initial: RootState,
  {student, ...account}: Partial<Account> & {student: DashboardData},
): RootState => {
  const school = account.school === undefined ? state.school.selectedSchool : account.school;
  const identity = profileIdentity(school?.domain, student.studentid);
  // Employees have no student id: by the identity alone a whole school's staff would be one owner.
  const owner = student.studentid
    ? identity
    : `${identity}@${account.userName ?? state.auth.userName ?? ''}`;
  const sameStudent = state.dashboard.dataOwner === owner;
  const userList = (account.userList ?? state.dashboard.userList).map(profile => ({
    ...profile,
    isActiveUser: identityOf(profile) === identity,
  }));
  return {
    ...(sameStudent ? state : {...initial, ...pick(state, kept)}),
    auth: account.token === undefined ? state.auth : signedIn(state.auth, account),
    school: {...state.school, selectedSchool: school},
    dashboard: withKnown(state.dashboard, {
      ...state.dashboard,
      ...(sameStudent ? {} : pick(initial.dashboard, answers)),
      ...sectionLists(student),
      dashboardData: student,
      dataOwner: owner,
      userList,
    }),
  };
};

/** The record comes with every return to the dashboard: what says the same causes no new render. */
const withKnown = <T extends object>(known: T, fresh: T): T => {
  const fields = Object.entries(fresh).map(([name, value]) => {
    const before = known[name as keyof T];
    return [name, isSame(before, value) ? before : value];
  });
  return Object.fromEntries(fields) as T;
};

const signedIn = (auth: RootState['auth'], account: Partial<Account>): RootState['auth'] => ({
  ...auth,
  isLoggedIn: true,
  isLoginLoading: false,
  navigateToChangePassword: false,
  token: account.token ?? null,
  userName: account.userName ?? auth.userName,
  password: account.password ?? auth.password,
  usertypeName: account.usertypeName ?? auth.usertypeName,
});

const pick = <T extends object, K extends keyof T>(record: T, keys: readonly K[]) =>
  Object.fromEntries(keys.map(key => [key, record[key]])) as Pick<T, K>;
