/**
 * Fits Paytm's payment kit into the native projects. It edits the kit's own sources, adds the
 * repository of its libraries to Android's build, and prepares iOS to open Paytm's app and to hand
 * its answer to the kit. Each step first looks for its own result, so running the build setup
 * again over the same files adds nothing twice.
 */
const {readFileSync, writeFileSync} = require('node:fs');
const {dirname, join} = require('node:path');

const {
  withAppDelegate,
  withDangerousMod,
  withInfoPlist,
  withPlugins,
  withProjectBuildGradle,
} = require('expo/config-plugins');

/**
 * The installed package itself, not a copy: repairs written here are gone once it is installed
 * anew.
 */
const kit = dirname(require.resolve('paytm_allinone_react-native/package.json'));

/**
 * The kit was written for an older React Native, and it logs what was paid. Each row names what to
 * replace in its native code, and by what.
 */
const repairs = {
  'android/src/main/java/com/arnpaytmallinone/AllInOneSDKManagerModule.kt': [
    ['onActivityResult(activity: Activity?,', 'onActivityResult(activity: Activity,'],
    ['onNewIntent(intent: Intent?)', 'onNewIntent(intent: Intent)'],
    [
      'Objects.requireNonNull(currentActivity)',
      'reactApplicationContext.currentActivity ?: return setResult("unknown error", call)',
    ],
    ['        Log.d("LOG", "Payment Transaction is successful $bundle")\n', ''],
  ],
  'ios/AllInOneSDKManager.swift': [['        print("!!!!!!callbackUrl = \\(callbackUrl)")\n', '']],
};

const repair = () => {
  for (const [file, rows] of Object.entries(repairs)) {
    const path = join(kit, file);
    const before = readFileSync(path, 'utf8');
    // A row passes if its old or its new text is there, so files repaired earlier go through
    // unchanged. If neither is found, the build stops here rather than later in native code. The
    // old texts are plain strings, so their brackets and question marks need no escaping.
    const after = rows.reduce((text, [old, now]) => {
      if (!text.includes(old) && !text.includes(now)) {
        throw new Error(`Paytm's kit has changed: ${file} holds no "${old.trim()}"`);
      }
      return text.replaceAll(old, now);
    }, before);
    if (after !== before) {
      writeFileSync(path, after);
    }
  }
};

/** The kit's own build file names the repository of its libraries. */
const repository = () =>
  /maven \{\s*url "(https:[^"]+)"/.exec(readFileSync(join(kit, 'android/build.gradle'), 'utf8'))[1];

/** Paytm's app answers through an address; the kit waits for it under this name. */
const answer = `
    if url.scheme?.hasPrefix("paytm") == true {
      let answer = ["appInvokeNotificationKey": url.absoluteString]
      NotificationCenter.default.post(
        name: NSNotification.Name("appInvokeNotification"), object: nil, userInfo: answer)
    }`;

/** Makes Paytm's kit build and lets its app come back to this one. */
module.exports = (config, {merchantId} = {}) =>
  withPlugins(config, [
    ...['android', 'ios'].map(platform => [
      withDangerousMod,
      [
        platform,
        project => {
          // Either platform's run repairs the files of both; when both run, the second finds
          // nothing left to write.
          repair();
          return project;
        },
      ],
    ]),
    [
      withProjectBuildGradle,
      project => {
        const {modResults} = project;
        const line = `maven { url '${repository()}' }`;
        if (!modResults.contents.includes(line)) {
          modResults.contents = modResults.contents.replace(
            /(allprojects \{\s*repositories \{[^}]*mavenCentral\(\))/,
            `$1\n    ${line}`,
          );
        }
        return project;
      },
    ],
    [
      withInfoPlist,
      project => {
        const plist = project.modResults;
        const known = plist.LSApplicationQueriesSchemes ?? [];
        // iOS tells an app whether another one can be opened only for schemes listed here.
        plist.LSApplicationQueriesSchemes = [...new Set([...known, 'paytm'])];
        // The address by which Paytm's app returns: merchant `AB12` gives `paytmAB12`, which
        // passes the `paytm` prefix check in `answer`. Without a merchant no scheme is registered.
        const scheme = `paytm${merchantId}`;
        const types = plist.CFBundleURLTypes ?? [];
        if (merchantId && !types.some(type => type.CFBundleURLSchemes.includes(scheme))) {
          plist.CFBundleURLTypes = [...types, {CFBundleURLSchemes: [scheme]}];
        }
        return project;
      },
    ],
    [
      withAppDelegate,
      project => {
        const {modResults} = project;
        // The inserted code holds this name itself, which marks the file as done. It goes first in
        // the method that opens addresses and doesn't return, so the code already there still
        // runs.
        if (!modResults.contents.includes('appInvokeNotification')) {
          modResults.contents = modResults.contents.replace(
            /(open url: URL,[^{]*\{)/,
            `$1${answer}`,
          );
        }
        return project;
      },
    ],
  ]);
