import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {
  ApplicationEntry,
  DashboardAlerts,
  DashboardData,
  ParentDeskRecord,
  SchoolLocation,
  SocialConnectRecord,
} from '@/contract/home';

import type {LinkedProfile} from '../linkedProfile';
import {operationsOf} from '../operations';

/** Who tapped is told by school and student: numbers repeat between schools. */
export type RecentService = ApplicationEntry & {
  currentUserId?: string | number;
  currentSchool?: string;
};

type DashboardState = {
  dashboardData: DashboardData | null;
  /** Whose data the store holds: school domain and student id, or an employee's user id. It outlives a sign-out. */
  dataOwner: string | null;
  userList: LinkedProfile[];
  recentlyUsedServices: RecentService[];
  academicsDataList: ApplicationEntry[];
  communicationsDataList: ApplicationEntry[];
  digitalLearningDataList: ApplicationEntry[];
  parentCornerDataList: ApplicationEntry[];
  othersDataList: ApplicationEntry[];
  AllModules: ApplicationEntry[];
  alerts: DashboardAlerts | null;
  socialConnect: SocialConnectRecord | null;
  parentDesk: ParentDeskRecord | null;
  location: SchoolLocation;
  dashboardCount: Record<string, unknown>;
  loading: boolean;
  isDashboardLoading: boolean;
  isCountLoading: boolean;
  isAlertLoading: boolean;
  isDashboardCalendarClicked: boolean;
  isDashboardHomeworkClicked: boolean;
};

const initialState: DashboardState = {
  dashboardData: null,
  dataOwner: null,
  userList: [],
  recentlyUsedServices: [],
  academicsDataList: [],
  communicationsDataList: [],
  digitalLearningDataList: [],
  parentCornerDataList: [],
  othersDataList: [],
  AllModules: [],
  alerts: null,
  socialConnect: null,
  parentDesk: null,
  location: {},
  dashboardCount: {},
  loading: false,
  isDashboardLoading: false,
  isCountLoading: false,
  isAlertLoading: false,
  isDashboardCalendarClicked: false,
  isDashboardHomeworkClicked: false,
};

const sameTile = (tile: RecentService) => (entry: RecentService) =>
  Object.entries(tile).every(([field, value]) => entry[field as keyof RecentService] === value);

const {set} = operationsOf(initialState);

export const dashboard = createSlice({
  name: 'dashboard',
  initialState,
  reducers: {
    setDashboardData: set('dashboardData'),
    setUserList: set('userList'),
    /** Newest first, each tile once, at most 51. */
    setRecentlyUsedServices: (state, {payload: tile}: PayloadAction<RecentService>) => {
      const list = state.recentlyUsedServices;
      const known = list.findIndex(sameTile(tile));
      const dropped = known < 0 && list.length > 50 ? list.length - 1 : known;
      state.recentlyUsedServices = [tile, ...list.filter((_, index) => index !== dropped)];
    },
    setAcademicsDataList: set('academicsDataList'),
    setCommunicationsDataList: set('communicationsDataList'),
    setDigitalLearningDataList: set('digitalLearningDataList'),
    setParentCornerDataList: set('parentCornerDataList'),
    setOthersDataList: set('othersDataList'),
    setAllModuleList: set('AllModules'),
    setAlerts: set('alerts'),
    setSocialConnect: set('socialConnect'),
    setParentDesk: set('parentDesk'),
    setLocation: set('location'),
    setDashboardCount: set('dashboardCount'),
    setLoading: set('loading'),
    setIsDashboardLoading: set('isDashboardLoading'),
    setIsCountLoading: set('isCountLoading'),
    setIsAlertLoading: set('isAlertLoading'),
    setIsDashboardCalendarClick: set('isDashboardCalendarClicked'),
    setIsDashboardHomeworkClicked: set('isDashboardHomeworkClicked'),
  },
});
