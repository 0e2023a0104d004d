// What every command needs first. Plain Node: nothing may be installed yet.
import { spawn, spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '..');
const packagesOf = (lockFile) => JSON.parse(readFileSync(path.join(root, lockFile), 'utf8')).packages;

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

function findBrowser() {
  const named = process.env.CHROMIUM_PATH;
  if (named) {
    if (!isProgram(named)) throw new Error(`CHROMIUM_PATH names no program: ${named}`);
    return named;
  }
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const folders = (process.env.PATH ?? '').split(path.delimiter).filter(Boolean);
  return folders.flatMap((folder) => names.map((name) => path.join(folder, name))).find(isProgram);
}

/** The browser for journeys and measurements; Debian's is installed where we may. */
export function browser() {
  const found = findBrowser();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium…');
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    for (const args of [
      ['update'],
      ['install', '-y', '--no-install-recommends', 'chromium', 'fonts-noto-core'],
    ]) {
      spawnSync('apt-get', ['-qq', ...args], { env, stdio: ['ignore', 'ignore', 'inherit'] });
    }
    const installed = findBrowser();
    if (installed) return installed;
  }
  throw new Error(
    'No Chromium found. Install it with "sudo apt-get install chromium", or name yours in CHROMIUM_PATH.',
  );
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
