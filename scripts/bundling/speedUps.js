// All that makes builds load and run faster; README.md says what each piece gains.
const path = require('node:path');

const {withSharedChunks} = require('./shareChunks');

const source = path.join(__dirname, '../../src');
const wholeReact = path.join(__dirname, 'wholeReact.js');
const image = path.join(source, 'platform/BrowserImage.tsx');

/** Screens are fetched while the browser is idle: all of their code runs then, not when they open. */
const isOfScreens = file => {
  const [folder, feature] = path.relative(source, file).split(path.sep);
  const isLater = folder === 'components' || (folder === 'features' && feature !== 'home');
  return isLater || file.includes('@shopify');
};

const withLighterPieces = config => {
  const {resolveRequest} = config.resolver;
  config.resolver.resolveRequest = (context, name, platform) => {
    if (name === 'react-native-web/dist/exports/Image') {
      return {type: 'sourceFile', filePath: image};
    }
    if (name === 'react' && platform === 'web' && context.originModulePath !== wholeReact) {
      return {type: 'sourceFile', filePath: wholeReact};
    }
    // It would bring a parser of styles for a logo that no code of ours has.
    const isForLogo = name === './LogoSVG' && context.originModulePath.includes('qrcode-svg');
    return isForLogo && platform !== 'web'
      ? {type: 'empty'}
      : resolveRequest(context, name, platform);
  };
  return config;
};

/** Any other module of a browser's build runs when it is first used, so that the start waits for less. */
const withLateModules = config => {
  const {getTransformOptions} = config.transformer;
  config.transformer.getTransformOptions = async (entries, options, ...more) => {
    const standard = await getTransformOptions(entries, options, ...more);
    const inlineRequires = options.platform === 'web' &&
      !options.dev && {blockList: new Proxy({}, {has: (_, file) => isOfScreens(file)})};
    return {...standard, transform: {...standard.transform, inlineRequires}};
  };
  return config;
};

const withSpeedUps = config => withSharedChunks(withLighterPieces(withLateModules(config)));

module.exports = {withSpeedUps};
