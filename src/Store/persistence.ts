import AsyncStorage from '@react-native-async-storage/async-storage';
import {createTransform, type PersistConfig} from 'redux-persist';
import getStoredState from 'redux-persist/es/getStoredState';
import autoMergeLevel2 from 'redux-persist/es/stateReconciler/autoMergeLevel2';

import {asTyped} from '@/contract/asTyped';
import {calendarEvent, timetableData} from '@/contract/attendance';
import {libraryBookRecord, libraryIssueRecord, masterData} from '@/contract/campus';
import {academicSession, choice} from '@/contract/common';
import {consentFormRecord} from '@/contract/consent';
import {syllabusRecord} from '@/contract/coursework';
import {approvalRequisition} from '@/contract/stafftools';
import {applicationEntry, dashboardAlerts, dashboardData} from '@/contract/home';
import {list, record, type Kind} from '@/contract/kinds';
import {
  circularRecord,
  composeDetails,
  mailRecord,
  newsRecord,
  smsHistoryRecord,
} from '@/contract/messages';

import {leaveAccount} from './account';
import {withCredentials, withoutCredentials} from './credentials';
import {initialState, reducer, type RootState} from './reducer';
import {retry} from './retry';
import {shares, withinShare} from './storedSize';

const persisted = Object.keys(shares) as (keyof typeof shares)[];

/** A request does not outlive the app: no busy view comes back from storage. */
const lowerBusyFlags = <S extends object>(slice: S): S =>
  Object.fromEntries(
    Object.entries(slice).map(([field, value]) => [
      field,
      value === true && /(loading|loader)$/i.test(field) ? false : value,
    ]),
  ) as S;

const tiles = list(applicationEntry);
const mails = list(mailRecord);

/** What slices keep of answers: an older version may have stored them as they came. */
const kinds: Partial<Record<PropertyKey, Kind<object>>> = {
  dashboard: record({
    dashboardData,
    alerts: dashboardAlerts,
    recentlyUsedServices: tiles,
    academicsDataList: tiles,
    communicationsDataList: tiles,
    digitalLearningDataList: tiles,
    parentCornerDataList: tiles,
    othersDataList: tiles,
    AllModules: tiles,
  }),
  mail: record({inbox: mails, outbox: mails, details: composeDetails}),
  circulars: record({circulars: list(circularRecord), sessions: list(academicSession)}),
  smshistory: record({data: list(smsHistoryRecord)}),
  requisition: record({
    requisitionArray: list(approvalRequisition),
    store_array: list(choice),
    status_array: list(choice),
  }),
  syllabus: record({syllabusData: list(syllabusRecord)}),
  consent: record({consentData: list(consentFormRecord), status_array: list(choice)}),
  studentTimeTable: record({studentTimeTable: timetableData}),
  events: record({events: list(calendarEvent), news: list(newsRecord)}),
  library: record({
    BookList: record({payload: list(libraryIssueRecord)}),
    masterData: record({payload: masterData}),
    resultantBooks: record({payload: list(libraryBookRecord)}),
  }),
};

/** These start as an empty list and later hold a record. */
const listOrRecord = ['studentTimeTable'];

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** An entry of an older version may hold something else under a name: the initial value stays then. */
const onlyFitting = <S extends object>(slice: S | null, initial: object): S =>
  Object.fromEntries(
    Object.entries(slice ?? {}).filter(([field, value]) => {
      const known = (initial as Record<string, unknown>)[field] ?? null;
      const fits = kindOf(value) === kindOf(known);
      return known === null || fits || (listOrRecord.includes(field) && kindOf(value) === 'object');
    }),
  ) as S;

/** One row that a screen can't draw would close it at every start. */
const onlyWholeRows = (dashboard: Partial<RootState['dashboard']>) => ({
  ...dashboard,
  recentlyUsedServices: dashboard.recentlyUsedServices?.filter(service => service?.app_id) ?? [],
  userList: dashboard.userList?.filter(profile => profile?.school_info) ?? [],
});

const transform = createTransform(
  (slice, key) =>
    withinShare(
      key in withoutCredentials
        ? withoutCredentials[key as keyof typeof withoutCredentials](slice as never)
        : (slice as object),
      shares[key as keyof typeof shares],
    ),
  (slice, key) => {
    const typed = asTyped(slice) as object | null;
    const known = kinds[key]?.(typed) ?? typed;
    const restored = lowerBusyFlags(onlyFitting(known, initialState[key as keyof RootState]));
    return key === 'dashboard' ? onlyWholeRows(restored) : restored;
  },
  {whitelist: persisted},
);

let tellStored: (isLoggedIn: boolean) => void;

/** Whether somebody was signed in, known while the credentials are still being read. */
export const wasLoggedIn = new Promise<boolean>(resolve => (tellStored = resolve));

/** Fails when the phone refuses to read the entry. A damaged entry counts as none: it would stay damaged. */
const readState = async (config: PersistConfig<RootState>) => {
  const entry = await retry(() => AsyncStorage.getItem(config.key));
  const known = {...config, storage: {...AsyncStorage, getItem: async () => entry}};
  const stored = (await getStoredState(known).catch(() => undefined)) as
    Partial<RootState> | undefined;
  tellStored(Boolean(stored?.auth?.isLoggedIn));
  return (
    stored &&
    ((await withCredentials(stored)) ?? reducer({...initialState, ...stored}, leaveAccount()))
  );
};

/**
 * How the state is stored. An entry that could not be read (`isUnread`) is not overwritten until somebody
 * signs in: the next start may be able to read it.
 */
export const persistence = () => {
  const entry = {isUnread: false};
  const config = {
    key: 'root',
    keyPrefix: '',
    storage: {
      ...AsyncStorage,
      setItem: async (name: string, value: string) =>
        entry.isUnread ? undefined : AsyncStorage.setItem(name, value),
    },
    whitelist: persisted,
    transforms: [transform],
    // A page changes several slices, and each writing takes the whole entry.
    throttle: 500,
    stateReconciler: autoMergeLevel2,
    // No time limit: it would sign out whoever has a slow phone, or one that reads nothing while locked.
    timeout: 0,
    getStoredState: async (own: PersistConfig<RootState>) => {
      try {
        return await readState(own);
      } catch (failure) {
        entry.isUnread = true;
        throw failure;
      }
    },
  } as PersistConfig<RootState>;
  return {config, entry};
};
