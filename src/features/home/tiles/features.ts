import type {ApplicationEntry, DashboardData} from '@/contract/home';
import {nonZero} from '@/contract/kinds';
import {sameId} from '@/lib/sameId';
import type {RecentService} from '@/Store/slices/dashboard';

import {featureTable, type Feature, type SectionName} from '../featureTable';

/** A missing value hides. Stored tiles can hold 0 or "0" as the server wrote it. */
export const isVisible = ({hidden}: ApplicationEntry) => nonZero(hidden) === false;

export const isLink = ({app_id}: ApplicationEntry) => app_id === 'link';

/** What the app knows of a tile. A dashboard section knows its own features only. */
export const featureOf = (
  {app_id}: ApplicationEntry,
  section?: SectionName,
): Feature | undefined => {
  const feature = Object.hasOwn(featureTable, app_id) ? featureTable[app_id] : undefined;
  return section && feature?.section !== section ? undefined : feature;
};

const mostRecent = 4;

/** The features that this student opened last, each once, newest first. */
export const recentFeatures = (
  records: readonly RecentService[],
  studentid: DashboardData['studentid'] | undefined,
  school: string | undefined,
) => {
  const own = records.filter(
    record =>
      isVisible(record) &&
      sameId(record.currentUserId, studentid) &&
      record.currentSchool === school,
  );
  const isNewest = (record: RecentService, index: number) =>
    own.findIndex(other => other.app_id === record.app_id) === index;
  return own.filter(isNewest).slice(0, mostRecent);
};
