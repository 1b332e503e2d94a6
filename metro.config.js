const path = require('node:path');

const {getConfig} = require('expo/config');
const {getDefaultConfig} = require('expo/metro-config');

const {withSharedChunks} = require('./scripts/bundling/shareChunks');

const config = withSharedChunks(getDefaultConfig(__dirname));

const {exp} = getConfig(__dirname);

// The build settings are written into the code, so code kept from another build would bring its own.
const publicSettings = Object.entries(process.env).filter(([name]) =>
  name.startsWith('EXPO_PUBLIC_'),
);
config.cacheVersion = JSON.stringify([exp, publicSettings.sort()]);

// Finished builds come and go there, and a folder that vanishes while Metro starts to watch it ends it.
config.resolver.blockList = [config.resolver.blockList, /(^|[\\/])\.build([\\/]|$)/].flat();

// Browsers get a lighter picture than the standard one.
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'react-native-web/dist/exports/Image'
    ? {type: 'sourceFile', filePath: path.join(__dirname, 'src/platform/BrowserImage.tsx')}
    : context.resolveRequest(context, name, platform);

module.exports = config;
