import {RefreshControl as PhoneRefreshControl, type RefreshControlProps} from 'react-native';

import {Colors} from '@/styling/variables';

/** Pull to refresh, for the `refreshControl` of a scroll view or list. */
export const RefreshControl = (props: RefreshControlProps) => (
  <PhoneRefreshControl colors={[Colors.primary]} tintColor={Colors.primary} {...props} />
);
