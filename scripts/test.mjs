import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';
// As a whole: older Nodes lack `parseEnv`, and would stop here before they hear which one is needed.
import util from 'node:util';

import { browser, exportApp, install, root, run } from './prepare.mjs';

install();
const chromium = browser();
const results = path.join(root, 'dist', 'results');
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });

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

async function tests(name, program, args, read) {
  const file = path.join(results, `${name}.json`);
  const { code, output } = await run(program, args(file), {
    quiet: true,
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

const jest = (name, ...args) =>
  tests(
    name,
    'jest',
    (file) => ['--json', `--outputFile=${file}`, '--silent', ...args],
    (json) => ({ passed: json.numPassedTests, failed: json.numFailedTests }),
  );
const units = jest('unit tests', '--maxWorkers=4');
const builds = build('production web build', 'test-web', {}).then(
  async (app) => (await build('gallery build', 'test-gallery', { APP_ROOT: 'gallery/app' })) && app,
);
await Promise.all([
  check('types on phones', 'tsc', ['--noEmit']),
  check('types in the browser', 'tsc', ['--noEmit', '-p', 'tsconfig.web.json']),
  check('lint', 'eslint', ['.', '--max-warnings=0', '--concurrency=2']),
  check('the house is in order', process.execPath, ['scripts/house.mjs']),
  check('format', 'prettier', ['--check', '--log-level=warn', '.']),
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
    'playwright',
    () => ['test', '--config=e2e/playwright.config.ts', '--retries=1'],
    (json) => {
      flaky.push(...json.suites.flatMap(flakyIn));
      return { passed: json.stats.expected + json.stats.flaky, failed: json.stats.unexpected };
    },
  );
const phoneJourneys = () =>
  jest('journeys on a phone', '--config=e2e/phone/jest.config.js', '--maxWorkers=2');
await Promise.all([phones(), phoneJourneys(), (await builds) && journeys()]);

for (const name of flaky) console.log(`Flaky: e2e/${name}`);
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
