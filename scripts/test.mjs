import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import os from 'node:os';
import path from 'node:path';
// As a whole: older Nodes lack `parseEnv`, and would stop here before they hear which one is needed.
import util from 'node:util';

import { browser, exportApp, install, root, run } from './prepare.mjs';

install();
const results = path.join(root, 'dist', 'results');
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });

// `npm test -- matches` runs only the tests with this in their path, and shows them as they run.
const part = process.argv[2];
const inPart = part
  ? String(execFileSync('git', ['ls-files', '-co', '--exclude-standard', '*.test.ts*'], { cwd: root }))
      .split('\n')
      .filter((file) => file.includes(part))
  : [];
const UNITS = /^(?!e2e)/;
const IN_BROWSER = /^e2e\/[^/]+$/;
const ON_PHONES = /^e2e\/phone/;
const hasAny = (place) => !part || inPart.some((file) => place.test(file));

const chromium = hasAny(IN_BROWSER) ? browser() : undefined;

const total = { passed: 0, failed: 0 };
const report = (name, passed, failed, output) => {
  total.passed += passed;
  total.failed += failed;
  console.log(`${failed ? '✗' : '✓'} ${name}${failed ? `\n${output}` : ''}`);
};

async function check(name, program, args) {
  const { code, output } = await run(program, args, { quiet: true });
  report(name, code ? 0 : 1, code ? 1 : 0, output);
}

/** A build that the journeys use; each of their browsers sends "club.test" to a club of its own. */
async function build(name, folder, env) {
  const { code, output } = await exportApp(
    'web',
    folder,
    { API_URL: 'http://club.test', ...env },
    { quiet: true },
  );
  report(name, code ? 0 : 1, code ? 1 : 0, output);
  return code === 0;
}

async function tests(name, place, program, args, read) {
  if (!hasAny(place)) return;
  const file = path.join(results, `${name}.json`);
  const { code, output } = await run(program, [...args(file), ...inPart.filter((one) => place.test(one))], {
    quiet: !part,
    env: { CHROMIUM_PATH: chromium, PLAYWRIGHT_JSON_OUTPUT_NAME: file },
  });
  let counts = { passed: 0, failed: 0 };
  try {
    counts = read(JSON.parse(readFileSync(file, 'utf8')));
  } catch (error) {
    report(name, 0, 1, `${output}\n${error}`);
    return;
  }
  // A run can end badly without a failed test, for example when a file doesn't load.
  report(`${name}: ${counts.passed}`, counts.passed, Math.max(counts.failed, code ? 1 : 0), output);
}

const settings = util.parseEnv(readFileSync(path.join(root, '.env.example'), 'utf8'));
const phones = async () => {
  for (const platform of ['android', 'ios']) {
    const { code, output } = await exportApp(platform, `test-${platform}`, settings, { quiet: true });
    report(`bundle for ${platform}`, code ? 0 : 1, code ? 1 : 0, output);
  }
};

const jest = (name, place, ...args) =>
  tests(
    name,
    place,
    'jest',
    (file) => ['--json', `--outputFile=${file}`, `--silent=${!part}`, ...args, '--runTestsByPath'],
    (json) => ({ passed: json.numPassedTests, failed: json.numFailedTests }),
  );
// A single worker would keep what all tests have left behind.
const workers = Math.max(2, Math.ceil(os.availableParallelism() / 2));
const units = jest('unit tests', UNITS, `--maxWorkers=${workers}`);
const builds =
  hasAny(IN_BROWSER) &&
  build('production web build', 'test-web', {}).then(
    async (app) => (await build('gallery build', 'test-gallery', { APP_ROOT: 'gallery/app' })) && app,
  );
await Promise.all([
  ...(part ? [] : ['types', 'lint'].map((name) => check(name, '/usr/bin/env', ['npm', 'run', name]))),
  units,
  builds,
]);

/** What came through at the second try only, with its file. */
const flakyIn = ({ title, specs = [], suites = [] }) =>
  [
    ...specs.filter(({ tests }) => tests.some(({ status }) => status === 'flaky')).map((spec) => spec.title),
    ...suites.flatMap(flakyIn),
  ].map((name) => `${title} › ${name}`);
const flaky = [];

// A second try is for accidents. What needs it is named at the end: often enough it's a fault.
const journeys = () =>
  tests(
    'journeys in the browser',
    IN_BROWSER,
    'playwright',
    () => ['test', '--config=e2e/playwright.config.ts', '--retries=1'],
    (json) => {
      flaky.push(...json.suites.flatMap(flakyIn));
      return { passed: json.stats.expected + json.stats.flaky, failed: json.stats.unexpected };
    },
  );
const phoneJourneys = () =>
  jest('journeys on a phone', ON_PHONES, '--config=e2e/phone/jest.config.js', '--maxWorkers=2');
await Promise.all([!part && phones(), phoneJourneys(), (await builds) && journeys()]);

for (const name of flaky) console.log(`Flaky: e2e/${name}`);
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed || !total.passed ? 1 : 0;
