const {readFileSync, writeFileSync} = require('node:fs');
const {dirname, join} = require('node:path');

const {withDangerousMod, withGradleProperties} = require('expo/config-plugins');

const kit = dirname(require.resolve('@zoom/meetingsdk-react-native/package.json'));

/** What to replace in the kit's native code, and by what. */
const repairs = {
  // Gradle 9 no longer knows this place; what the kit takes from there lies in the others too.
  'android/build.gradle': [[/^\s*jcenter\(\)\n/gm, '']],
  // Without details an error has to be told so: `null` ends the whole app.
  'android/src/main/java/com/reactnativezoom/sdk/RNZoomSDKModule.java': [
    [/ meeting failed", \(WritableMap\) null\)/g, ' meeting failed")'],
  ],
};

const repair = () => {
  for (const [file, rows] of Object.entries(repairs)) {
    const path = join(kit, file);
    const before = readFileSync(path, 'utf8');
    const after = rows.reduce((text, [old, now]) => text.replace(old, now), before);
    if (after !== before) {
      writeFileSync(path, after);
    }
  }
};

const lowestAndroid = {type: 'property', key: 'android.minSdkVersion', value: '28'};

/** Makes the meeting kit build, where `react-native.config.js` lets it in. */
module.exports = (config, {isLinked} = {}) => {
  if (!isLinked) {
    return config;
  }
  const {infoPlist} = config.ios;
  infoPlist.NSCameraUsageDescription += ' In live classes your class can see you.';
  infoPlist.NSMicrophoneUsageDescription = 'In live classes your class can hear you.';
  infoPlist.NSBluetoothAlwaysUsageDescription = 'Live classes can use your wireless headset.';
  const repaired = withDangerousMod(config, [
    'android',
    project => {
      repair();
      return project;
    },
  ]);
  return withGradleProperties(repaired, project => {
    const others = project.modResults.filter(({key}) => key !== lowestAndroid.key);
    project.modResults = [...others, lowestAndroid];
    return project;
  });
};
