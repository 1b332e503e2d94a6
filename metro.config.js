const {getDefaultConfig} = require('expo/metro-config');

const {withSharedChunks} = require('./scripts/bundling/shareChunks');

module.exports = withSharedChunks(getDefaultConfig(__dirname));
