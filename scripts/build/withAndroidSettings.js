const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withPlugins,
} = require('expo/config-plugins');

const {Manifest, Permissions, Styles} = AndroidConfig;

const drawOverOthers = 'android.permission.SYSTEM_ALERT_WINDOW';

/**
 * What permissions imply, also those of packages. The store would hide the app from phones and tablets that
 * lack one of these.
 */
const usedWhereThere = [
  'bluetooth',
  'camera',
  'camera.autofocus',
  'location',
  'location.gps',
  'location.network',
  'microphone',
  'telephony',
  'wifi',
];

/** Stands first among the plugins: Expo runs them from the last to the first, and this one names what all have written. */
module.exports = config =>
  withPlugins(config, [
    [
      withAndroidManifest,
      project => {
        // Only a developers' build needs it, and its own manifest has it.
        Permissions.removePermissions(project.modResults, [drawOverOthers]);
        project.modResults.manifest['uses-feature'] = usedWhereThere.map(name => ({
          $: {
            'android:name': `android.hardware.${name}`,
            'android:required': 'false',
            // Else a package that calls it required would win.
            'tools:replace': 'android:required',
          },
        }));
        const {$: app} = Manifest.getMainApplicationOrThrow(project.modResults);
        // The texts are English: a phone set to Urdu or Arabic would mirror every page.
        app['android:supportsRtl'] = 'false';
        // A package that says otherwise about one of these would stop the build.
        app['tools:replace'] = Object.keys(app)
          .filter(name => name.startsWith('android:'))
          .join();
        return project;
      },
    ],
    [
      withAndroidStyles,
      project => {
        // From Android 15 on it breaks lines by the letters' ink, React Native measures by their width:
        // texts would lose their last word.
        const style = {name: 'WholeText', parent: 'Widget.AppCompat.TextView'};
        for (const item of [
          {
            parent: Styles.getAppThemeGroup(),
            name: 'android:textViewStyle',
            value: '@style/WholeText',
          },
          // The dark mode of some makers turns texts white on white.
          {
            parent: Styles.getAppThemeGroup(),
            name: 'android:forceDarkAllowed',
            value: 'false',
            targetApi: '29',
          },
          {parent: style, name: 'android:useBoundsForWidth', value: 'false', targetApi: '35'},
        ]) {
          Styles.assignStylesValue(project.modResults, {add: true, ...item});
        }
        return project;
      },
    ],
  ]);
