const {
  AndroidConfig,
  withAndroidManifest,
  withMainActivity,
  withPlugins,
} = require('expo/config-plugins');

/** For these Android would start all screens anew, and whatever was entered in them would be gone. */
const changes = ['fontScale', 'fontWeightAdjustment', 'locale', 'layoutDirection'];

/** Without it the app asks in vain which notification has opened it, when that was tapped during its start. */
const keepsIntent = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** Android's settings may change, and notifications be tapped, while the app runs or starts. */
module.exports = config =>
  withPlugins(config, [
    [
      withAndroidManifest,
      project => {
        const {$: activity} = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
        const handled = activity['android:configChanges'].split('|');
        activity['android:configChanges'] = [...new Set([...handled, ...changes])].join('|');
        // The texts are English: a phone set to Urdu or Arabic would mirror every page.
        const {$: app} = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
        app['android:supportsRtl'] = 'false';
        return project;
      },
    ],
    [
      withMainActivity,
      project => {
        const {modResults} = project;
        if (!modResults.contents.includes(keepsIntent)) {
          modResults.contents = modResults.contents
            .replace(/^import android\.os\.Bundle$/m, 'import android.content.Intent\n$&')
            .replace(/^class MainActivity .*\{$/m, `$&${keepsIntent}`);
        }
        return project;
      },
    ],
  ]);
