module.exports = {
  displayName: 'journeys',
  testMatch: ['**/*.journey.ts'],
  testEnvironment: 'node',
  transform: {
    '\\.[jt]sx?$': [
      'babel-jest',
      {caller: {name: 'metro', bundler: 'metro', platform: 'web', isServer: true}},
    ],
  },
  moduleNameMapper: {'^@/(.*)$': '<rootDir>/../src/$1'},
  globalSetup: './support/setup.js',
  globalTeardown: './support/teardown.js',
  maxWorkers: '50%',
};
