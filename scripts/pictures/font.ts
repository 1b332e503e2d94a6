import {FontFamily} from '../../src/styling/variables';

// The app's bundler makes a number of a font's file, and this the file's path.
require.extensions['.ttf'] = (module, file) => {
  module.exports = file;
};
const {fontFaces} = require('../../src/styling/fonts') as {fontFaces: Record<string, string>};

/** The one face that texts in pictures use; nothing depends on the fonts of the machine. */
export const font = {loadSystemFonts: false, fontFiles: [fontFaces[FontFamily.pfExtraBold]!]};
