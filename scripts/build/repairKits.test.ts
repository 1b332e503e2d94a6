import {cpSync, linkSync, mkdtempSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

import {repairKits} from './repairKits';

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
  for (const file of [
    ...[`${paytm}/package.json`, paytmModule, `${paytm}/ios/AllInOneSDKManager.swift`],
    ...[`${zoom}/package.json`, `${zoom}/android/build.gradle`, zoomJava],
    ...[`${picker}/package.json`, `${picker}/android/src/main`, `${picker}/ios/src`],
  ]) {
    cpSync(join(__dirname, '../../node_modules', file), join(modules, file), {recursive: true});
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

test('photos taken in the app go into its cache, where the camera may write them', () => {
  repairKits(modules);
  for (const file of ['ImageCropPicker', 'Compression']) {
    expect(read(`${pickerJava}/${file}.java`)).not.toMatch('DIRECTORY_PICTURES');
  }
  expect(read(`${picker}/android/src/main/res/xml/ivpusic_imagepicker_provider_paths.xml`)).toMatch(
    '<cache-path ',
  );
});

test('a photo that an iPhone can’t fetch closes no lock', () => {
  repairKits(modules);
  const code = read(`${picker}/ios/src/ImageCropPicker.mm`);
  expect(code).toMatch('NSLock *lock = nil;');
  expect(code).not.toMatch('[NSLock alloc]');
});

test('a file that other checkouts share stays as it was there', () => {
  const broken = 'promise.reject("context_error", "No activity", (WritableMap) null);';
  writeFileSync(join(modules, `${zoomJava}/Utils.java`), broken);
  linkSync(join(modules, `${zoomJava}/Utils.java`), join(modules, 'shared.java'));
  repairKits(modules);
  expect(read(`${zoomJava}/Utils.java`)).toBe('promise.reject("context_error", "No activity");');
  expect(read('shared.java')).toBe(broken);
});

test('another version of a kit is not taken unseen', () => {
  writeFileSync(join(modules, `${paytm}/package.json`), '{"version": "1.3.0"}');
  expect(() => repairKits(modules)).toThrow(/1\.3\.0/);
});
