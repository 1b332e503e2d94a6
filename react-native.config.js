require('@expo/env').load(__dirname, {silent: true});

const {TAVLORA_MEETING_SDK_KEY: key, TAVLORA_MEETING_SDK_SECRET: secret} = process.env;
const leftOut = {platforms: {android: null, ios: null}};

/** The meeting SDK is large and wants a newer Android, so only builds that can use it hold it. */
module.exports = {
  dependencies: key && secret ? {} : {'@zoom/meetingsdk-react-native': leftOut},
};
