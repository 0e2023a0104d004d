// What every command needs first. Plain Node: nothing may be installed yet.
import { spawn, spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { homedir } from 'node:os';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '..');
const read = (file) => JSON.parse(readFileSync(path.join(root, file), 'utf8'));
const packagesOf = (lockFile) => read(lockFile).packages;

const oldest = read('package.json').engines.node.replace('>=', '');
if (process.versions.node.localeCompare(oldest, 'en', { numeric: true }) < 0) {
  console.error(`The app needs Node ${oldest} or newer, and this is ${process.versions.node}.`);
  process.exit(1);
}

/** npm notes what it has installed. Packages for other systems are missing there, and that is right. */
function isInstalled() {
  const note = 'node_modules/.package-lock.json';
  if (!existsSync(path.join(root, note))) return false;
  const installed = packagesOf(note);
  return Object.entries(packagesOf('package-lock.json')).every(
    ([place, { version, optional }]) => !place || optional || installed[place]?.version === version,
  );
}

/** Installs the locked packages unless they are there. */
export function install() {
  if (isInstalled()) return;
  console.log('Installing packages…');
  const done = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  if (done.status !== 0) throw new Error('Packages could not be installed: see above.');
}

const isProgram = (file) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const ON_LINUX = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
  'microsoft-edge-stable',
];
const LINUX_FOLDERS = [
  '/usr/bin',
  '/usr/local/bin',
  '/snap/bin',
  '/opt/google/chrome',
  '/opt/microsoft/msedge',
];
const ON_MAC = ['Google Chrome', 'Chromium', 'Microsoft Edge'];

/** One that the machine has, on the PATH or where such browsers usually are. */
function findBrowser() {
  const folders = [...(process.env.PATH ?? '').split(path.delimiter).filter(Boolean), ...LINUX_FOLDERS];
  const applications = ['/Applications', path.join(homedir(), 'Applications')];
  return [
    ...folders.flatMap((folder) => ON_LINUX.map((name) => path.join(folder, name))),
    ...applications.flatMap((folder) => ON_MAC.map((name) => `${folder}/${name}.app/Contents/MacOS/${name}`)),
  ].find(isProgram);
}

/** Playwright's own, once it has been fetched. On a bare system it is there, but can't start. */
function playwrightsBrowser() {
  const { chromium } = createRequire(import.meta.url)('@playwright/test');
  const own = chromium.executablePath();
  return isProgram(own) && spawnSync(own, ['--version']).status === 0 ? own : undefined;
}

function fetchBrowser() {
  console.log('Fetching Chromium…');
  spawnSync(path.join(root, 'node_modules/.bin/playwright'), ['install', '--no-shell', 'chromium'], {
    // Where nothing comes for this long, nothing will.
    env: { ...process.env, PLAYWRIGHT_DOWNLOAD_CONNECTION_TIMEOUT: '3000' },
  });
  return playwrightsBrowser();
}

function installDebians() {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return undefined;
  console.log('Installing Chromium…');
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  for (const args of [
    ['update'],
    ['install', '-y', '--no-install-recommends', 'chromium', 'fonts-noto-core'],
  ]) {
    spawnSync('apt-get', ['-qq', ...args], { env, stdio: ['ignore', 'ignore', 'inherit'] });
  }
  return findBrowser();
}

/** The browser for journeys and measurements. */
export function browser() {
  const named = process.env.CHROMIUM_PATH;
  if (named && !isProgram(named)) throw new Error(`CHROMIUM_PATH names no program: ${named}`);
  const found = named || findBrowser() || playwrightsBrowser() || fetchBrowser() || installDebians();
  if (found) return found;
  throw new Error('No browser found. Install Chrome or Chromium, or name yours in CHROMIUM_PATH.');
}

/** Runs a program of the project's packages and gives its exit code and, when kept, its output. */
export function run(name, args, { env, quiet = false } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(path.resolve(root, 'node_modules/.bin', name), args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: ['ignore', quiet ? 'pipe' : 'inherit', quiet ? 'pipe' : 'inherit'],
    });
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('error', reject);
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}

/** Exports the app for one platform into a folder below dist/. With settings of its own it takes none from `.env`. */
export async function exportApp(platform, folder, env, options) {
  const target = `dist/${folder}`;
  const built = await run('expo', ['export', '--platform', platform, '--output-dir', target], {
    ...options,
    env: { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', ...(env && { EXPO_NO_DOTENV: '1' }), ...env },
  });
  // The gallery has a page like any other.
  if (platform !== 'web' || built.code || env?.APP_ROOT) return built;
  return run('tsx', ['scripts/page.ts', target], options);
}
