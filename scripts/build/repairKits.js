// Runs after every install of packages: phones' builds take these kits only with their repairs.
const {readFileSync, renameSync, writeFileSync} = require('node:fs');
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
      [`${pickerCode}/ImageCropPicker.java`]: [cached],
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
        renameSync(`${path}.new`, path);
      }
    }
  }
};

module.exports = {repairKits};

if (require.main === module) {
  repairKits(join(__dirname, '../../node_modules'));
}
