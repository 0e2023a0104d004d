// npx jest --config e2e/phone/jest.config.js --selectProjects iOS --testNamePattern basket
const { testTimeout, ...unitTests } = require('../../jest.config');

/** Each system has its own side of many modules. */
const phone = (system) => ({
  ...unitTests,
  rootDir: process.cwd(),
  preset: `jest-expo/${system}`,
  setupFiles: [...unitTests.setupFiles, '<rootDir>/e2e/phone/system.ts'],
  setupFilesAfterEnv: ['<rootDir>/e2e/phone/dialogs.tsx', ...unitTests.setupFilesAfterEnv],
  testMatch: ['<rootDir>/e2e/phone/*.test.tsx'],
  testPathIgnorePatterns: [],
  transform: {
    // The app's own code as a build has it; the preset sees to the libraries.
    '^(?!.*/node_modules/).*\\.[jt]sx?$': [
      'babel-jest',
      {
        caller: { name: 'metro', bundler: 'jest', platform: system, supportsReactCompiler: true },
        plugins: ['./e2e/phone/importAtOnce'],
      },
    ],
  },
});

module.exports = {
  projects: [phone('ios'), phone('android')],
  // A journey goes through many screens, and a small machine does everything else beside it.
  testTimeout: 20 * testTimeout,
  // The app goes on reading when its last journey is over.
  forceExit: true,
};
