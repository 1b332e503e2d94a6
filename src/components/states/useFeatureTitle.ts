import type {ApplicationEntry} from '@/contract/home';
import {sameId} from '@/lib/sameId';
import {useAppSelector} from '@/Store/hooks';

/** The name that the school gives a feature, or `fallback` while the record does not name it. */
export const useFeatureTitle = (appId: string, fallback = '') =>
  useAppSelector(state => {
    // A school may have sections that the app doesn't know, and anything in them.
    const sections: unknown[] = Object.values(
      state.dashboard.dashboardData?.application_array ?? {},
    );
    const entries = sections.flat() as (ApplicationEntry | null)[];
    return entries.find(entry => sameId(entry?.app_id, appId))?.application_name || fallback;
  });
