import Constants from 'expo-constants';

import type {BuildExtra} from '../app.config';

/** Settings fixed when the app is built for a client; `app.config.ts` reads them. */
const extra = (Constants.expoConfig?.extra ?? {}) as Partial<BuildExtra>;

export const appConfig = {
  api: {host: extra.serverUrl ?? '', timeout: 20000},
  isSchoolCode: extra.isSchoolCode ?? true,
  school_group_id: 'v2',
};

export const buildSettings = {
  /** the school group of a single-school build */
  schoolCode: extra.schoolCode ?? '',
  isPersonalApp: extra.isPersonalApp ?? false,
  isPoweredBy: extra.isPoweredBy ?? true,
  offersMicrosoftSignIn: extra.offersMicrosoftSignIn ?? false,
  microsoftClientIdAndroid: extra.microsoftClientIdAndroid ?? '',
  microsoftClientIdIos: extra.microsoftClientIdIos ?? '',
  /** the identity platform's common authority, and where it serves the user's profile */
  microsoftAuthority: extra.microsoftAuthority ?? '',
  microsoftProfileUrl: extra.microsoftProfileUrl ?? '',
  playStorePageUrl: extra.playStorePageUrl ?? '',
  appStorePageUrl: extra.appStorePageUrl ?? '',
  companionAppSearchUrl: extra.companionAppSearchUrl ?? '',
  supportWebsite: extra.supportWebsite ?? '',
  supportEmail: extra.supportEmail ?? '',
  placeholderAvatarUrl: extra.placeholderAvatarUrl ?? '',
  menuWallpaperUrl: extra.menuWallpaperUrl ?? '',
  /** what the school calls its annual function in the calendar, such as "GVPS Annual" */
  annualCategory: extra.annualCategory ?? '',
  /** two payment services; by default those of the server that knows all schools */
  billdeskMessageServiceUrl: extra.billdeskMessageServiceUrl ?? '',
  ccavenueEncryptServiceUrl: extra.ccavenueEncryptServiceUrl ?? '',
  razorpayCheckoutLogoUrl: extra.razorpayCheckoutLogoUrl ?? '',
  /** Android's map ends the whole app where the build has no key for it */
  hasGoogleMaps: extra.hasGoogleMaps ?? false,
  /** where maps begin that have no marker yet; without it they show the whole world */
  firstPlace: extra.firstPlace,
  /** tells addresses and finds places; both can be read out of the app */
  mapsServiceUrl: extra.mapsServiceUrl ?? '',
  mapsServiceKey: extra.mapsServiceKey ?? '',
  busPictureServerUrl: extra.busPictureServerUrl ?? '',
  /** where YouTube keeps a picture of each film */
  filmPictureServerUrl: extra.filmPictureServerUrl ?? '',
  /** without the speed-ups of `scripts/bundling` */
  isPlainBuild: extra.isPlainBuild ?? false,
};
