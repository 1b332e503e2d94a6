import {
  chmodSync,
  cpSync,
  linkSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

import {kits, repairKits} from './repairKits';

const paytm = 'paytm_allinone_react-native';
const paytmModule = `${paytm}/android/src/main/java/com/arnpaytmallinone/AllInOneSDKManagerModule.kt`;
const zoom = '@zoom/meetingsdk-react-native';
const zoomJava = `${zoom}/android/src/main/java/com/reactnativezoom/sdk`;

const picker = 'react-native-image-crop-picker';
const pickerJava = `${picker}/android/src/main/java/com/reactnative/ivpusic/imagepicker`;

let modules: string;
const read = (file: string) => readFileSync(join(modules, file), 'utf8');

beforeEach(() => {
  modules = mkdtempSync(join(tmpdir(), 'kits-'));
  for (const {name, files} of kits) {
    for (const file of ['package.json', ...Object.keys(files)]) {
      cpSync(join(__dirname, '../../node_modules', name, file), join(modules, name, file));
    }
  }
});
afterEach(() => rmSync(modules, {recursive: true}));

test('the installed kits have nothing left that breaks a build, ends the app or logs a payment', () => {
  repairKits(modules);
  expect(read(paytmModule)).not.toMatch(
    /activity: Activity\?|intent: Intent\?|requireNonNull|Log\.d/,
  );
  expect(read(`${paytm}/ios/AllInOneSDKManager.swift`)).not.toMatch(/^\s*print\(/m);
  expect(read(`${zoom}/android/build.gradle`)).not.toMatch('jcenter');
  for (const file of ['RNZoomSDKModule', 'Utils']) {
    expect(read(`${zoomJava}/${file}.java`)).toMatch(/promise\.reject\(".*", ".*"\);/);
    expect(read(`${zoomJava}/${file}.java`)).not.toMatch('(WritableMap) null');
  }
});

test('Paytm rejects only a failed payment, and names the end on iPhones, however often it is repaired', () => {
  repairKits(modules);
  const files = [paytmModule, `${paytm}/ios/AllInOneSDKManager.swift`] as const;
  const [kotlin, swift] = files.map(read) as [string, string];
  expect(kotlin.match(/reject\(.*/g)).toEqual([
    'reject("TXN_FAILURE", data.getString("RESPMSG"))',
    'reject(ERROR_CODE, e.message)', // the answer could not be handed on
  ]);
  expect(kotlin).not.toMatch(/setResult\(.*RESPMSG.*(promise|call)\);/);
  expect(swift).toMatch(/answer\["statusReason"\] = [^}]*self\.resolve\?\(answer\)/);
  repairKits(modules);
  expect(files.map(read)).toEqual([kotlin, swift]);
});

test('the camera may write photos into the cache, and no photo needs a folder outside the app', () => {
  repairKits(modules);
  for (const file of ['ImageCropPicker', 'Compression']) {
    expect(read(`${pickerJava}/${file}.java`)).not.toMatch(/DIRECTORY_PICTURES|getExternal/);
  }
  expect(read(`${picker}/android/src/main/res/xml/ivpusic_imagepicker_provider_paths.xml`)).toMatch(
    '<cache-path ',
  );
});

test.each([
  [picker, 'ImageCropPicker.mm', 'NSLock *lock = nil;'],
  ['expo-modules-jsi', 'build-xcframework.sh', /-configuration "\$CONFIGURATION" \\\n *-disable/],
  ['react-native-screens', 'ScreensModule.kt', '@Synchronized private fun setupFabric'],
  [
    'react-native-blob-util',
    'ReactNativeBlobUtilReq.java',
    /useDownloadManager"\)\) try \{[^]*dm\.enqueue\(req\);[^]*\} catch \(RuntimeException e\) \{.*return; \}\s*\}\s*\/\/ find cached/,
  ],
  ['react-native-view-shot', 'RNViewShotModule.java', 'File externalCacheDir = null;'],
  [
    '@react-native-async-storage/async-storage',
    'ReactDatabaseSupplier.java',
    /SLEEP_TIME_MS = 300;[^]*tries < 12; tries\+\+\) \{\s*try \{\s*mDb = getWritableDatabase\(\);[^]*isOpen\(\)\) \{\s*return false;/,
  ],
  [
    '@react-native-async-storage/async-storage',
    'RNCAsyncStorage.mm',
    /else if \(!\*errorOut\) \{[^}]*removeObjectForKey/,
  ],
  ['react-native-webview', 'RNCWebViewClient.java', 'if (topWindowUrl != null && '],
  ['react-native-webview', 'RNCWebViewClient.java', /removeLock\(lockIdentifier\);\s*return !url/],
])('%s: %s is repaired', (name, file, wanted) => {
  repairKits(modules);
  const files = Object.keys(kits.find(kit => kit.name === name)?.files ?? {});
  expect(read(`${name}/${files.find(path => path.endsWith(`/${file}`))}`)).toMatch(wanted);
});

test('a repaired script still runs, and other checkouts that share the file keep theirs', () => {
  const script = join(modules, 'expo-modules-jsi/apple/scripts/build-xcframework.sh');
  const shared = join(modules, 'shared.sh');
  const code = 'xcodebuild \\\n    build \\\n    -quiet \\\n    -parallelizeTargets\n';
  writeFileSync(script, code);
  chmodSync(script, 0o755);
  linkSync(script, shared);
  repairKits(modules);
  expect(readFileSync(script, 'utf8')).toBe(
    'xcodebuild \\\n    build \\\n    -parallelizeTargets\n',
  );
  expect(statSync(script).mode).toBe(statSync(shared).mode);
  expect(readFileSync(shared, 'utf8')).toBe(code);
});

test('another version of a kit is not taken unseen', () => {
  writeFileSync(join(modules, `${paytm}/package.json`), '{"version": "1.3.0"}');
  expect(() => repairKits(modules)).toThrow(/1\.3\.0/);
});
