import {buildSettings} from '@/settings';

/** Pictures that lie on the web. */
export const imageUrls = {profileIcon: buildSettings.placeholderAvatarUrl};

export const globalStyles = {mainView: {flex: 1}} as const;
