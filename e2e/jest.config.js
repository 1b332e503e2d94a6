// Runs the journey files under e2e in Node, compiled by Babel for Metro's web platform, with a
// shared setup before and teardown after them.
module.exports = {
  rootDir: '..',
  roots: ['<rootDir>/e2e'],
  displayName: 'journeys',
  testMatch: ['**/*.journey.ts'],
  testEnvironment: 'node',
  transform: {
    '\\.[jt]sx?$': [
      'babel-jest',
      {caller: {name: 'metro', bundler: 'metro', platform: 'web', isServer: true}},
    ],
  },
  moduleNameMapper: {'^@/(.*)$': '<rootDir>/src/$1'},
  globalSetup: './e2e/support/setup.js',
  globalTeardown: './e2e/support/teardown.js',
  maxWorkers: '50%',
};
