import {openRoute} from '@/navigation/container';
import {dashboard} from '@/Store/slices/dashboard';
import {store} from '@/Store/store';

import {cardOf, type FeatureCard} from './searchRules';

/** Opens a feature and remembers it for this screen; the dashboard's own list stays as it is. */
export const openCard = (card: FeatureCard) => {
  const {app_id, application_name} = card;
  const known = cardOf(card);
  if (known) {
    store.dispatch(dashboard.actions.setRecentlyUsedServices({app_id, application_name}));
    openRoute(known.route);
  }
};
