const {watchPlugins, ...preset} = require('jest-expo/android/jest-preset');

const babel = (platform, more) => [
  'babel-jest',
  {
    caller: {name: 'metro', bundler: 'metro', platform, ...more},
    plugins: [require.resolve('./scripts/jest/lateRequire')],
  },
];
const assetTransform = Object.entries(preset.transform).find(([pattern]) => /png/.test(pattern));

/** These publish modern syntax or JSX, so Babel has to read them too. */
const untranspiled = [
  'immer',
  '@reduxjs',
  'react-redux',
  'redux',
  'reselect',
  'standard-navigation',
];
const letThrough = preset.transformIgnorePatterns.map(pattern =>
  pattern.replace('(?!(', `(?!(${untranspiled.join('|')}|`),
);

/** Screens and everything else of the app, rendered as on an Android phone. */
const app = {
  ...preset,
  displayName: 'app',
  roots: ['<rootDir>/src', '<rootDir>/scripts/jest'],
  resolver: '<rootDir>/scripts/jest/resolver.js',
  setupFiles: [
    '<rootDir>/scripts/jest/keepNetwork.js',
    ...preset.setupFiles,
    '<rootDir>/scripts/jest/restoreNetwork.js',
  ],
  setupFilesAfterEnv: ['<rootDir>/scripts/jest/app.ts'],
  transform: {
    [assetTransform[0]]: assetTransform[1],
    '[\\\\/]node_modules[\\\\/].+\\.[jt]sx?$': babel('android'),
    '\\.[jt]sx?$': babel('android', {supportsReactCompiler: true}),
  },
  transformIgnorePatterns: letThrough,
};

/** The demo school and the scripts are plain Node programs. */
const node = {
  displayName: 'node',
  roots: ['<rootDir>/demo-school', '<rootDir>/scripts'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/scripts/jest/'],
  testEnvironment: 'node',
  transform: {'\\.[jt]sx?$': babel('web', {isServer: true})},
  moduleNameMapper: {'^@/(.*)$': '<rootDir>/src/$1'},
};

module.exports = {projects: [app, node], watchPlugins, testTimeout: 60000};
