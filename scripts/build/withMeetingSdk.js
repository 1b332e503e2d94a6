const {withGradleProperties} = require('expo/config-plugins');

const lowestAndroid = {type: 'property', key: 'android.minSdkVersion', value: '28'};

/** Makes the meeting SDK build, where `react-native.config.js` lets it in. */
module.exports = (config, {isLinked} = {}) => {
  if (!isLinked) {
    return config;
  }
  const {infoPlist} = config.ios;
  infoPlist.NSCameraUsageDescription += ' In live classes your class can see you.';
  infoPlist.NSMicrophoneUsageDescription = 'In live classes your class can hear you.';
  infoPlist.NSBluetoothAlwaysUsageDescription = 'Live classes can use your wireless headset.';
  // Android refuses without asking what is not named here.
  config.android.permissions.push('RECORD_AUDIO', 'READ_PHONE_STATE', 'BLUETOOTH_CONNECT');
  return withGradleProperties(config, project => {
    const others = project.modResults.filter(({key}) => key !== lowestAndroid.key);
    project.modResults = [...others, lowestAndroid];
    return project;
  });
};
