import type {DashboardAlert} from '@/contract/home';
import type {AppNavigation} from '@/navigation/params';

import {alertFacts} from './alertFacts';

export const openAlert = (alert: DashboardAlert, navigation: AppNavigation) => {
  const {route} = alertFacts(alert);
  if (route) {
    (navigation.navigate as (route: string) => void)(route);
  }
};
