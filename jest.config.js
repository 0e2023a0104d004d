// Node's own fetch, so that tests speak real HTTP with the sample club.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';
// Away from UTC, so that a date that slips by a day shows.
process.env.TZ ??= 'Africa/Cairo';

module.exports = {
  preset: 'jest-expo',
  // A busy machine is no fault of the app.
  testTimeout: 30_000,
  setupFiles: ['<rootDir>/jest.setup.js'],
  setupFilesAfterEnv: ['<rootDir>/jest.patience.js'],
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/$1' },
};
