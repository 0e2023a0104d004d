import { spawn } from 'node:child_process';
import path from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';

import { install, root } from './prepare.mjs';

install();
const { PORT = '8081', CLUB_PORT = '4010' } = process.env;
const [appAddress, clubAddress] = [PORT, CLUB_PORT].map((port) => `http://localhost:${port}`);
const read = (address) => fetch(address).then((answer) => answer.text());

for (const address of [appAddress, clubAddress]) {
  if ((await read(address).catch(() => undefined)) === undefined) continue;
  console.error(`Something answers at ${address} already. Beside it: PORT=8082 CLUB_PORT=4011 npm start`);
  process.exit(1);
}

const run = (program, args, env, keys) =>
  spawn(path.join(root, 'node_modules', '.bin', program), args, {
    cwd: root,
    env: { ...process.env, ...env },
    stdio: [keys, 'inherit', 'inherit'],
  });
const watched = ['watch', '--clear-screen=false', 'club-server/main.ts'];
const club = run('tsx', watched, { PORT: CLUB_PORT }, 'ignore');
const app = run(
  'expo',
  ['start', '--offline', '--port', PORT],
  { API_URL: process.env.API_URL ?? clubAddress },
  'inherit',
);

let running = true;
const stop = () => {
  running = false;
  club.kill();
  app.kill();
};
// A terminal tells the club, too, which would take a second word for impatience.
process.on('SIGINT', () => app.kill());
process.on('SIGTERM', stop);
for (const child of [club, app]) {
  child.on('exit', (code) => {
    stop();
    process.exitCode ||= code ?? 0;
  });
}

/** A page is built when it is asked for: whoever opened the first one now would see nothing for a minute. */
async function buildFirstPage() {
  let script;
  while (running && !script) {
    await pause(500);
    [, script] = /<script src="([^"]+)/.exec(await read(appAddress).catch(() => '')) ?? [];
  }
  if (running) console.log('The first page is being built, which can take a minute…');
  // If it fails, the bundler says why.
  await read(new URL(script, appAddress)).catch(() => undefined);
  if (running) console.log(`Open ${appAddress}`);
}
await buildFirstPage();
