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

// Lighter pieces than the standard ones: for browsers, and a side menu for phones too.
const wholeReact = path.join(__dirname, 'scripts/bundling/wholeReact.js');
const ownPiece = file => ({
  type: 'sourceFile',
  filePath: path.join(__dirname, 'src/platform', file),
});
const ownPieces = {
  'react-native-web/dist/exports/Image': ownPiece('BrowserImage.tsx'),
  'react-native-web/dist/exports/Pressable': ownPiece('BrowserPressable.tsx'),
  'react-native-drawer-layout': ownPiece('StillDrawer.tsx'),
};
const ownStyles = ownPiece('BrowserStyles.ts');
config.resolver.resolveRequest = (context, name, platform) => {
  if (ownPieces[name]) {
    return ownPieces[name];
  }
  if (name === 'react' && platform === 'web' && context.originModulePath !== wholeReact) {
    return {type: 'sourceFile', filePath: wholeReact};
  }
  // It would bring a parser of styles for a logo that no code of ours has.
  const isForLogo = name === './LogoSVG' && context.originModulePath.includes('qrcode-svg');
  if (isForLogo && platform !== 'web') {
    return {type: 'empty'};
  }
  const found = context.resolveRequest(context, name, platform);
  const isStandardStyles = /react-native-web.dist.exports.StyleSheet.index\.js$/.test(
    found.filePath,
  );
  return isStandardStyles && context.originModulePath !== ownStyles.filePath ? ownStyles : found;
};

/** Screens are fetched while the browser is idle: all of their code runs then, not when they open. */
const isOfScreens = file => {
  const [folder, feature] = path.relative(path.join(__dirname, 'src'), file).split(path.sep);
  const isLater = folder === 'components' || (folder === 'features' && feature !== 'home');
  return isLater || file.includes('@shopify');
};

// Any other module of a browser's build runs when it is first used, so that the start waits for less.
const {getTransformOptions} = config.transformer;
config.transformer.getTransformOptions = async (entries, options, ...more) => {
  const standard = await getTransformOptions(entries, options, ...more);
  const inlineRequires = options.platform === 'web' &&
    !options.dev && {blockList: new Proxy({}, {has: (_, file) => isOfScreens(file)})};
  return {...standard, transform: {...standard.transform, inlineRequires}};
};

module.exports = config;
