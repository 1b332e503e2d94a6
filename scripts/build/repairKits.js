// Runs after every install of packages: phones' builds take these kits only with their repairs.
const {chmodSync, readFileSync, renameSync, statSync, writeFileSync} = require('node:fs');
const {join} = require('node:path');

/** Without details an error has to be told so: `null` ends the whole app. */
const noDetails = [/", \(WritableMap\) null\)/g, '")'];

/** Photos taken in the app belong into its cache: the kit's own place for them is never emptied. */
const cached = [
  /\b((?:this\.reactC|c)ontext)\.getExternalFilesDir\(Environment\.DIRECTORY_PICTURES\)/g,
  'new File($1.getCacheDir(), "react-native-image-crop-picker")',
];
const pickerCode = 'android/src/main/java/com/reactnative/ivpusic/imagepicker';

/** What to replace in the native code of a kit's version, and by what. */
const kits = [
  {
    name: 'react-native-image-crop-picker',
    version: '0.52.0',
    files: {
      // A photo that can't be fetched from the cloud left it closed, and the app stood still. All of it
      // runs on the main thread.
      'ios/src/ImageCropPicker.mm': [
        ['NSLock *lock = [[NSLock alloc] init];', 'NSLock *lock = nil;'],
      ],
      [`${pickerCode}/ImageCropPicker.java`]: [
        cached,
        // Some phones give an app no folder outside its own, and no photo could be attached.
        ['activity.getExternalCacheDir()', 'activity.getCacheDir()'],
        ['activity.getExternalFilesDir(null)', 'activity.getFilesDir()'],
        [
          'context.getExternalCacheDir(), "/temp/" + System.currentTimeMillis()',
          // The clock can stand still between two small photos.
          'context.getCacheDir(), "react-native-image-crop-picker/" + System.nanoTime()',
        ],
      ],
      [`${pickerCode}/Compression.java`]: [cached],
      'android/src/main/res/xml/ivpusic_imagepicker_provider_paths.xml': [
        // The camera writes the photo there.
        [
          /(<external-path [^>]*>)\s*<\/paths>/,
          '$1\n    <cache-path name="cache" path="."/>\n</paths>',
        ],
      ],
    },
  },
  {
    // Written for an older React Native, and it logs what was paid.
    name: 'paytm_allinone_react-native',
    version: '1.2.3',
    files: {
      'android/src/main/java/com/arnpaytmallinone/AllInOneSDKManagerModule.kt': [
        ['onActivityResult(activity: Activity?,', 'onActivityResult(activity: Activity,'],
        ['onNewIntent(intent: Intent?)', 'onNewIntent(intent: Intent)'],
        [
          'Objects.requireNonNull(currentActivity)',
          'reactApplicationContext.currentActivity ?: return setResult("unknown error", call)',
        ],
        [/^\s*Log\.d\("LOG", .*\n/gm, ''],
        // Only a payment that has failed is rejected: of a pending one, or a page that was closed, nobody knows.
        ['setResult(bundle.getString("RESPMSG") ?: "", call)', 'setResult(getData(bundle), call)'],
        [
          'setResult(resultJson.getString("RESPMSG"), promise)',
          'setResult(getData(resultJson), promise)',
        ],
        [
          'call?.reject(ERROR_CODE, message)',
          'call?.resolve(Arguments.createMap().apply { putString("RESPMSG", message) })',
        ],
        [
          'try {\n        call.resolve(data)',
          `try {
        if (data.getString("STATUS") == "TXN_FAILURE") {
          return call.reject("TXN_FAILURE", data.getString("RESPMSG"))
        }
        call.resolve(data)`,
        ],
      ],
      'ios/AllInOneSDKManager.swift': [
        [/^\s*print\(.*\n/gm, ''],
        // Its answer alone doesn't say how the payment has ended.
        [
          /(func didFinish\(with status: [^{]*\{\n)([\s\S]*?)self\.resolve\?\(response\)/,
          `$1        var answer = response
        answer["statusReason"] = ["success", "failed", "pending", "cancel"][status.rawValue]
$2self.resolve?(answer)`,
        ],
      ],
    },
  },
  {
    name: '@zoom/meetingsdk-react-native',
    version: '6.6.0',
    files: {
      // Gradle 9 no longer knows this place; what the kit takes from there lies in the others too.
      'android/build.gradle': [[/^\s*jcenter\(\)\n/gm, '']],
      'android/src/main/java/com/reactnativezoom/sdk/RNZoomSDKModule.java': [noDetails],
      'android/src/main/java/com/reactnativezoom/sdk/Utils.java': [noDetails],
    },
  },
  {
    // With this line Xcode 27 takes a warning for an error when it makes a release.
    name: 'expo-modules-jsi',
    version: '57.1.3',
    files: {'apple/scripts/build-xcframework.sh': [[/^ *-quiet \\\n/m, '']]},
  },
  {
    // Two threads may get here at once when the app starts, and it would end.
    name: 'react-native-screens',
    version: '4.26.2',
    files: {
      'android/src/main/java/com/swmansion/rnscreens/ScreensModule.kt': [
        [/^ {4}private fun setupFabric\(\)/m, '    @Synchronized private fun setupFabric()'],
      ],
    },
  },
  {
    // Where the phone's download manager is switched off, the app ended. `transfer.ts` reads the answer.
    name: 'react-native-blob-util',
    version: '0.25.1',
    files: {
      'android/src/main/java/com/ReactNativeBlobUtil/ReactNativeBlobUtilReq.java': [
        ['getBoolean("useDownloadManager")) {', 'getBoolean("useDownloadManager")) try {'],
        [
          /(100, TimeUnit\.MILLISECONDS\);\s*return;\s*\})(?=\s*\})/,
          '$1 catch (RuntimeException e) { invoke_callback("No download manager: " + e, null, null); return; }',
        ],
      ],
    },
  },
  {
    // The kit that shares pictures finds them in this folder only.
    name: 'react-native-view-shot',
    version: '5.1.0',
    files: {
      'android/src/main/java/fr/greweb/reactnativeviewshot/RNViewShotModule.java': [
        [
          'final File externalCacheDir = context.getExternalCacheDir();',
          'final File externalCacheDir = null;',
        ],
      ],
    },
  },
  {
    // It deleted all that was stored when the phone was busy for 30 milliseconds. Now it tries for 3
    // seconds, and then fails as any request can; Android itself replaces a broken file.
    name: '@react-native-async-storage/async-storage',
    version: '2.2.0',
    files: {
      'android/src/main/java/com/reactnativecommunity/asyncstorage/ReactDatabaseSupplier.java': [
        ['SLEEP_TIME_MS = 30;', 'SLEEP_TIME_MS = 300;'],
        ['tries < 2;', 'tries < 12;'],
        [/if \(tries > \d+\) \{\s*deleteDatabase\(\);\s*\}\s*/, ''],
        [
          /if \(mDb == null\) \{\s*throw lastSQLiteException;/,
          'if (mDb == null || !mDb.isOpen()) {\n      return false;',
        ],
      ],
      // An entry that could not be read once was taken for deleted.
      'ios/RNCAsyncStorage.mm': [
        [/\} else \{(\s*\/\/ file does not exist after all)/, '} else if (!*errorOut) {$1'],
      ],
    },
  },
  {
    name: 'react-native-webview',
    version: '13.16.2',
    files: {
      'android/src/main/java/com/reactnativecommunity/webview/RNCWebViewClient.java': [
        // The first page of all has no address yet when its certificate is wrong.
        ['if (!topWindowUrl.', 'if (topWindowUrl != null && !topWindowUrl.'],
        // It loads what the app has not decided about in time: another app's address would replace a payment's page.
        [
          /(in time, defaulting [^}]*)return false;/,
          '$1return !url.matches("(?i)(https?|about|data|blob):.*");',
        ],
      ],
    },
  },
];

const repairKits = modules => {
  for (const {name, version, files} of kits) {
    const read = file => readFileSync(join(modules, name, file), 'utf8');
    const installed = JSON.parse(read('package.json')).version;
    if (installed !== version) {
      throw new Error(`${name} is now ${installed}: do its repairs in ${__filename} still fit?`);
    }
    for (const [file, rows] of Object.entries(files)) {
      const before = read(file);
      const after = rows.reduce((text, [old, now]) => text.replace(old, now), before);
      if (after !== before) {
        // A new file in its place: the old one may be a link that other checkouts share.
        const path = join(modules, name, file);
        writeFileSync(`${path}.new`, after);
        chmodSync(`${path}.new`, statSync(path).mode); // Xcode runs one of them
        renameSync(`${path}.new`, path);
      }
    }
  }
};

module.exports = {kits, repairKits};

if (require.main === module) {
  repairKits(join(__dirname, '../../node_modules'));
}
