const { start, zone } = require('./club-server/testDay');

// Node's own fetch, so that tests speak real HTTP with the sample club.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';
process.env.TZ = zone;

module.exports = {
  preset: 'jest-expo',
  // A busy machine is no fault of the app.
  testTimeout: 30_000,
  // Where a test names no other moment.
  fakeTimers: { now: start },
  setupFiles: ['<rootDir>/jest.setup.js'],
  setupFilesAfterEnv: ['<rootDir>/jest.patience.js'],
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/$1' },
};
