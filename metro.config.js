const path = require('node:path');

const {getConfig} = require('expo/config');
const {getDefaultConfig} = require('expo/metro-config');

const {withSpeedUps} = require('./scripts/bundling/speedUps');

const config = getDefaultConfig(__dirname);

const {exp} = getConfig(__dirname);

// The build settings are written into the code, so code kept from another build would bring its own.
const publicSettings = Object.entries(process.env).filter(([name]) =>
  name.startsWith('EXPO_PUBLIC_'),
);
config.cacheVersion = JSON.stringify([exp, publicSettings.sort()]);

// Finished builds come and go there, and a folder that vanishes while Metro starts to watch it ends it.
config.resolver.blockList = [config.resolver.blockList, /(^|[\\/])\.build([\\/]|$)/].flat();

// The side menu stands still on every platform.
const drawer = {type: 'sourceFile', filePath: path.join(__dirname, 'src/platform/StillDrawer.tsx')};
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'react-native-drawer-layout' ? drawer : context.resolveRequest(context, name, platform);

module.exports = exp.extra.isPlainBuild ? config : withSpeedUps(config);
