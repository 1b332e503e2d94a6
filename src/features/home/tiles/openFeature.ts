import type {ApplicationEntry} from '@/contract/home';
import {wholeAddress} from '@/lib/wholeAddress';
import type {AppNavigation} from '@/navigation/params';
import {openAddress} from '@/platform/openAddress';
import {buildSettings} from '@/settings';
import {dashboard} from '@/Store/slices/dashboard';
import {store} from '@/Store/store';

import type {SectionName} from '../featureTable';
import {openStorePage} from '../header/openStorePage';
import {featureOf, isLink} from './features';

type Options = {
  /** the dashboard section whose tile was tapped */
  section?: SectionName;
  /** false where a tap leaves the recently used features as they are */
  isRecorded?: boolean;
};

const record = (entry: ApplicationEntry) => {
  const {dashboard: home, school} = store.getState();
  const currentUserId = home.dashboardData?.studentid;
  const currentSchool = school.selectedSchool?.domain;
  store.dispatch(
    dashboard.actions.setRecentlyUsedServices({...entry, currentUserId, currentSchool}),
  );
};

/** What a tap on a tile does: the school's own links open their page, features their screen. */
export const openFeature = (
  entry: ApplicationEntry,
  navigation: AppNavigation,
  {section, isRecorded = true}: Options = {},
) => {
  if (isLink(entry)) {
    void openAddress(wholeAddress(entry.url));
    return;
  }
  if (isRecorded) {
    // The screen opens first: the dashboard renders its list again behind it.
    setTimeout(() => record(entry));
  }
  const feature = featureOf(entry, section);
  if (feature?.route) {
    (navigation.navigate as (route: string) => void)(feature.route);
  } else if (feature) {
    openStorePage(buildSettings.companionAppSearchUrl, 'Review under process');
  }
};
