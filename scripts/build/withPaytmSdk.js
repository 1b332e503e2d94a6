const {readFileSync} = require('node:fs');
const {dirname, join} = require('node:path');

const {withProjectBuildGradle} = require('expo/config-plugins');

const sdk = dirname(require.resolve('paytm_allinone_react-native/package.json'));

/** The SDK's own build file names the repository of its libraries. */
const repository = () =>
  /maven \{\s*url "(https:[^"]+)"/.exec(readFileSync(join(sdk, 'android/build.gradle'), 'utf8'))[1];

/** Lets Android find what Paytm's SDK is built from. */
module.exports = config =>
  withProjectBuildGradle(config, project => {
    const {modResults} = project;
    const line = `maven { url '${repository()}' }`;
    if (!modResults.contents.includes(line)) {
      modResults.contents = modResults.contents.replace(
        /(allprojects \{\s*repositories \{[^}]*mavenCentral\(\))/,
        `$1\n    ${line}`,
      );
    }
    return project;
  });
