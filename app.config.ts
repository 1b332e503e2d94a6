import type {ExpoConfig} from 'expo/config';

/** `Colors.darkBlue`: Expo reads this file without the app's modules. */
const darkBlue = '#164173';

const env = (name: string, fallback = '') => process.env[`TAVLORA_${name}`] || fallback;
const flag = (name: string, fallback: boolean) => env(name, String(fallback)) === 'true';

const firstPlace = () => {
  const [latitude = NaN, longitude = NaN] = env('FIRST_PLACE')
    .split(',')
    .map(degrees => (degrees.trim() ? Number(degrees) : NaN));
  return Number.isFinite(latitude) && Number.isFinite(longitude)
    ? {latitude, longitude}
    : undefined;
};

/** The stores refuse a build whose number they have seen. */
const buildNumber = () => {
  const build = Number(env('BUILD', '1'));
  if (!Number.isInteger(build) || build < 1 || build > 2_100_000_000) {
    throw new Error(`TAVLORA_BUILD is a whole number from 1 to 2100000000, not "${env('BUILD')}".`);
  }
  return build;
};

/** Apple takes nothing else, and says so only after the upload. */
const version = () => {
  const name = env('VERSION', '1.0.0');
  if (!/^\d+(\.\d+){0,2}$/.test(name)) {
    throw new Error(`TAVLORA_VERSION is one to three whole numbers with dots, not "${name}".`);
  }
  return name;
};

/** Every client school's build is this file plus its own environment; README lists the settings. */
const readExtra = () => ({
  serverUrl: env('SERVER_URL', 'http://127.0.0.1:4000'),
  isSchoolCode: flag('SCHOOL_CODE_SIGN_IN', true),
  schoolCode: env('SCHOOL_GROUP'),
  isPersonalApp: flag('SINGLE_SCHOOL', false),
  isPoweredBy: flag('POWERED_BY', true),
  offersMicrosoftSignIn: flag('MICROSOFT_SIGN_IN', false),
  microsoftClientIdAndroid: env('MICROSOFT_CLIENT_ID_ANDROID'),
  microsoftClientIdIos: env('MICROSOFT_CLIENT_ID_IOS'),
  microsoftAuthority: env('MICROSOFT_AUTHORITY'),
  microsoftProfileUrl: env('MICROSOFT_PROFILE'),
  playStorePageUrl: env('PLAY_STORE_PAGE'),
  appStorePageUrl: env('APP_STORE_PAGE'),
  companionAppSearchUrl: env('COMPANION_APP_SEARCH'),
  supportWebsite: env('SUPPORT_WEBSITE', 'tavlora.example'),
  supportEmail: env('SUPPORT_EMAIL', 'support@tavlora.example'),
  placeholderAvatarUrl: env('PLACEHOLDER_AVATAR'),
  menuWallpaperUrl: env('MENU_WALLPAPER'),
  annualCategory: env('ANNUAL_CATEGORY'),
  billdeskMessageServiceUrl: env('BILLDESK_SERVICE'),
  ccavenueEncryptServiceUrl: env('CCAVENUE_SERVICE'),
  razorpayCheckoutLogoUrl: env('RAZORPAY_LOGO'),
  hasGoogleMaps: Boolean(env('GOOGLE_MAPS_KEY')),
  firstPlace: firstPlace(),
  mapsServiceUrl: env('MAPS_SERVICE'),
  mapsServiceKey: env('MAPS_SERVICE_KEY'),
  busPictureServerUrl: env('BUS_PICTURE_SERVER'),
  filmPictureServerUrl: env('FILM_PICTURE_SERVER', 'https://img.youtube.com'),
  isPlainBuild: flag('PLAIN_BUILD', false),
});

export type BuildExtra = ReturnType<typeof readExtra>;

/** A function, since Expo reads this file once before it knows the settings in `.env`. */
const config = (): ExpoConfig => {
  /** Only code that runs on phones names these two, so a browser build does not hold them. */
  const meetingSdkKey = env('MEETING_SDK_KEY');
  const meetingSdkSecret = env('MEETING_SDK_SECRET');
  process.env.EXPO_PUBLIC_MEETING_SDK_KEY = meetingSdkKey;
  process.env.EXPO_PUBLIC_MEETING_SDK_SECRET = meetingSdkSecret;

  // Expo's own `fetch` takes half an answer for a whole one on Android, and waits for ever on iPhones.
  process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

  const hasMeetingSdk = Boolean(meetingSdkKey && meetingSdkSecret);
  const googleMapsKey = env('GOOGLE_MAPS_KEY');

  return {
    name: 'Tavlora App',
    slug: 'tavlora',
    version: version(),
    scheme: 'tavlora',
    orientation: 'default',
    userInterfaceStyle: 'automatic',
    // Between the splash screen and the first screen, and behind the keyboard.
    backgroundColor: darkBlue,
    icon: './src/Assets/app/icon.png',
    ios: {
      bundleIdentifier: env('IOS_BUNDLE', 'example.tavlora.app'),
      buildNumber: String(buildNumber()),
      googleServicesFile: env('IOS_GOOGLE_SERVICES', './scripts/build/GoogleService-Info.plist'),
      // Without it Apple delivers no push message; a release is signed for "production" by itself.
      entitlements: {'aps-environment': 'development'},
      // The App Store asks at each upload unless the app says so. The meeting SDK brings encryption of its own.
      config: hasMeetingSdk ? {} : {usesNonExemptEncryption: false},
      infoPlist: {
        NSCameraUsageDescription:
          'Photos that you take are attached to your messages and homework. For staff, one goes to the school with each clock-in.',
        // The Files app shows what was downloaded.
        UIFileSharingEnabled: true,
        LSSupportsOpeningDocumentsInPlace: true,
        // Razorpay's SDK offers Google Pay, PhonePe and Paytm only where the app may ask whether they are there.
        LSApplicationQueriesSchemes: ['tez', 'phonepe', 'paytmmp'],
      },
    },
    android: {
      package: env('ANDROID_PACKAGE', 'example.tavlora.app'),
      versionCode: buildNumber(),
      // Android opens the app without its own code while it backs it up, and the app would end.
      allowBackup: false,
      googleServicesFile: env('ANDROID_GOOGLE_SERVICES', './scripts/build/google-services.json'),
      adaptiveIcon: {
        foregroundImage: './src/Assets/app/adaptive-foreground.png',
        backgroundColor: darkBlue,
      },
      permissions: [
        'CAMERA',
        'READ_EXTERNAL_STORAGE',
        'WRITE_EXTERNAL_STORAGE',
        'POST_NOTIFICATIONS',
      ],
      softwareKeyboardLayoutMode: 'resize',
    },
    web: {bundler: 'metro', output: 'single', favicon: './src/Assets/app/favicon.png'},
    plugins: [
      './scripts/build/withAndroidSettings.js',
      '@react-native-firebase/app',
      [
        './scripts/build/withNotificationIcon.js',
        {icon: './src/Assets/app/notification.png', color: darkBlue},
      ],
      [
        './scripts/build/withLastingScreens.js',
        {returnsFromBrowser: flag('MICROSOFT_SIGN_IN', false)},
      ],
      'expo-secure-store',
      'expo-font',
      'expo-image',
      'expo-video',
      ['expo-audio', {recordAudioAndroid: false}],
      'expo-screen-orientation',
      'expo-document-picker',
      [
        'expo-media-library',
        {
          photosPermission: 'Pictures that you choose are attached to your messages and homework.',
          savePhotosPermission:
            'Pictures from the school are saved to your photos when you ask for it.',
          // The phone's own picker hands over what the user chose: no right to read the rest.
          granularPermissions: [],
        },
      ],
      [
        'expo-splash-screen',
        {image: './src/Assets/app/splash.png', imageWidth: 220, backgroundColor: darkBlue},
      ],
      './scripts/build/withPaytmSdk.js',
      ['./scripts/build/withMeetingSdk.js', {isLinked: hasMeetingSdk}],
      ['react-native-maps', googleMapsKey ? {androidGoogleMapsApiKey: googleMapsKey} : {}],
      [
        'expo-location',
        {
          locationWhenInUsePermission:
            'Maps also show where you are. For staff, your position goes to the school with a clock-in or a visit, and marks a student’s home.',
          locationAlwaysPermission: false,
          locationAlwaysAndWhenInUsePermission: false,
          // Nobody sees it, since the app never asks: the App Store wants a word about all that the package could do.
          motionUsagePermission: 'Movements help your phone to find out where you are.',
        },
      ],
      [
        'expo-build-properties',
        {
          ios: {
            // Apps built with Xcode 27 close at once without it.
            enableSceneSupport: true,
            useFrameworks: 'static',
            // Built as frameworks, they can't include React's headers.
            forceStaticLinking: ['RNFBApp', 'RNFBMessaging'],
          },
        },
      ],
    ],
    experiments: {reactCompiler: true},
    extra: readExtra(),
  };
};

export default config;
