const {
  AndroidConfig,
  withAndroidManifest,
  withMainActivity,
  withPlugins,
} = require('expo/config-plugins');

/** For these Android would start all screens anew, and whatever was entered in them would be gone. */
const changes = ['fontScale', 'fontWeightAdjustment', 'locale', 'layoutDirection'];

const members = `
  // Without it the app asks in vain which notification has opened it, when that was tapped during its start.
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  // A second finger that leaves a scrolling page would end the app.
  override fun dispatchTouchEvent(event: MotionEvent): Boolean =
    try {
      super.dispatchTouchEvent(event)
    } catch (error: IllegalArgumentException) {
      false
    }
`;

/** Up to Android 11 the app's icon may open a second window over a payment: that one goes before it loads anything. */
const closesSecond =
  '    if (!isTaskRoot && intent.hasCategory(Intent.CATEGORY_LAUNCHER)) finish()';
const loadsNothing = `{
            override fun getMainComponentName(): String? =
              if (isFinishing) null else super.getMainComponentName()
          }`;

/** Android 12 and 13 would leave the start picture over an app that somebody has left before its first page. */
const endsStartPicture =
  '    if (Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()';

const additions = [
  [
    /^import android\.os\.Bundle$/m,
    'import android.content.Intent\n$&\nimport android.view.MotionEvent',
  ],
  [/^class MainActivity .*\{$/m, `$&${members}`],
  [/^ *super\.onCreate\(null\)$/m, `${endsStartPicture}\n${closesSecond}\n$&`],
  [/^( *\))\{\}(?=\)$)/m, `$1 ${loadsNothing}`],
];

/**
 * Android's settings may change, and notifications be tapped, while the app runs or starts. And what
 * lies over its window, like a payment, is still there when the app's icon is tapped; only the way
 * back from a browser's sign-in needs a window that clears all of it away.
 */
module.exports = (config, {returnsFromBrowser}) =>
  withPlugins(config, [
    [
      withAndroidManifest,
      project => {
        const {$: activity} = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
        const handled = activity['android:configChanges'].split('|');
        activity['android:configChanges'] = [...new Set([...handled, ...changes])].join('|');
        activity['android:launchMode'] = returnsFromBrowser ? 'singleTask' : 'singleTop';
        return project;
      },
    ],
    [
      withMainActivity,
      project => {
        const {modResults} = project;
        if (!modResults.contents.includes(members)) {
          modResults.contents = additions.reduce(
            (code, [place, now]) => code.replace(place, now),
            modResults.contents,
          );
        }
        return project;
      },
    ],
  ]);
