import { defineConfig } from '@playwright/test';
import { availableParallelism } from 'node:os';

import { zone } from '../club-server/testDay';

// The club lives in the processes that run the journeys.
process.env.TZ = zone;

export default defineConfig({
  testDir: '.',
  testMatch: '**/*.test.ts',
  outputDir: '../test-results',
  fullyParallel: true,
  workers: Math.ceil(availableParallelism() * (process.env.CI ? 0.75 : 0.5)),
  // A busy machine is no fault of the app: what comes at all comes at once on a quiet one.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  reporter: [['line'], ['json']],
  globalSetup: './web-host.ts',
});
