import {buildSettings} from '@/settings';

import {Colors} from './variables';

/** Pictures that lie on the web. */
export const imageUrls = {profileIcon: buildSettings.placeholderAvatarUrl};

export const globalStyles = {
  mainView: {flex: 1},
  /** the root of most screens */
  page: {flex: 1, backgroundColor: Colors.white},
} as const;
