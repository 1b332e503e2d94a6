import type {ApplicationEntry, LinkEntry} from '@/contract/home';
import {sameId} from '@/lib/sameId';
import {useAppSelector} from '@/Store/hooks';

/** The name that the school gives a feature, or `fallback` while the record does not name it. */
export const useFeatureTitle = (appId: string, fallback = '') =>
  useAppSelector(state => {
    const lists: (ApplicationEntry | LinkEntry)[][] = Object.values(
      state.dashboard.dashboardData?.application_array ?? {},
    );
    const entry = lists.flat().find(one => one && 'app_id' in one && sameId(one.app_id, appId));
    return (entry as ApplicationEntry | undefined)?.application_name || fallback;
  });
